import { use, useEffect } from 'react'
import { BackHandler } from 'react-native'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** The back button does this, and not what it did before. A page that lies above has it to itself. */
export function useBackButton(goBack: () => void) {
  const { appState } = use(PageStateContext)
  const hear = useEffectEvent(goBack)

  useEffect(() => {
    if (appState !== 'running') return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      hear()
      return true
    })
    return () => listener.remove()
  }, [appState])
}
