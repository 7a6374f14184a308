import { useEffect, useRef, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import type { QuestionStore } from '@/page/content/gossip/card/question/QuestionStore'

const pause = 500

/** Follows the question, or no longer does. Another tap counts half a second after the answer. */
export function useConcern(dataStore: QuestionStore, scene?: string) {
  const context = usePageContext()
  const [concernStatus, setStatus] = useState<'idle' | 'fetching'>('idle')
  const isFetching = useRef(false)
  const concernTimeout = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(concernTimeout.current), [])

  const rest = () => {
    isFetching.current = false
    setStatus('idle')
  }
  const clickConcern = async () => {
    if (isFetching.current) return
    isFetching.current = true
    setStatus('fetching')
    const { data, styleData } = dataStore
    const question = { topic_id: data.id ?? styleData.id, is_sub: styleData.is_my_concern }
    // The store tells the member why it failed.
    await dataStore.submitConcern({ context, ...question, fr: scene }).catch(() => {})
    concernTimeout.current = setTimeout(rest, pause)
  }
  return { concernStatus, clickConcern }
}
