import { useEffect, useState } from 'react'
import { useSelector, useStore } from 'react-redux'
import { usePageContext } from '@/core/page/PageContext'
import { type AskingState, askingDetailActions } from '@/page/content/asking/askingDetailActions'
import type { AskingDetail } from '@/page/content/asking/askingReducers'

export const useAskingState = <Name extends keyof AskingDetail>(name: Name): AskingDetail[Name] =>
  useSelector(({ asking_detail }: AskingState) => asking_detail.get(name) as AskingDetail[Name])

/** Loads a question, and keeps it in step with other pages. Its parts read what they show from the page's store. */
export function useAskingDetail(asking_id: string) {
  const context = usePageContext()
  const store = useStore<AskingState>()
  const [actions] = useState(() => askingDetailActions(context, store, asking_id))
  useEffect(() => {
    actions.load()
    actions.initUsernames()
    const stop = actions.listen()
    return () => {
      stop()
      actions.drop()
    }
  }, [actions])
  return actions
}
