import { useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { Setting, type SettingOptions } from '@/core/form/Setting'
import { usePageContext } from '@/core/page/PageContext'

/**
 * A setting that is saved as soon as it is chosen. `value` is what the server has, undefined while nobody knows;
 * `wished` is what the member chose last. `known` is what the page's record says.
 */
export function useSetting<Value>(known: Value | undefined, options: SettingOptions<Value>) {
  const { react_id } = usePageContext()
  const [setting] = useState(() => new Setting(options, known, react_id))
  const state = useSyncExternalStore(setting.subscribe, setting.getState)
  useLayoutEffect(() => {
    setting.options = options
    setting.hear(known)
  })
  const { choose, retry } = setting
  return { ...state, choose, retry }
}
