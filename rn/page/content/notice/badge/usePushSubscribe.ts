import { useEffect, useState } from 'react'
import { askHost } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { flag, number } from '@/core/record/values'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'

export interface PushSubscription {
  /** What is subscribed to, as the host knows it: "hot_posts_push_sub". */
  subscribe_key: string
  /** What the member reads it as. */
  category: string
  /** How often the member may put the invitation off before no page offers it again. Without it: always. */
  limit?: number
  /** Under which the host keeps the answer. Without it the answer lasts as long as the page. */
  cache_key?: string
}

const answer = record({ subscribed: flag, put_off: number })

/** Whether the member is subscribed, and whether to offer it: not on older hosts, nor before the stored answer is here. */
export function usePushSubscribe(subscription: PushSubscription) {
  const { subscribe_key, limit = Number.POSITIVE_INFINITY, cache_key } = subscription
  const { react_id } = usePageContext()
  const [given, setGiven] = useState<{ subscribed?: unknown; put_off?: number }>()
  const [isPutOff, setPutOff] = useState(false)

  useEffect(() => {
    const reading = cache_key ? getCacheData(cache_key) : Promise.resolve()
    // What the member has answered in the meantime is newer.
    reading.then(readAs(answer)).then(stored => setGiven(given => given ?? stored))
  }, [cache_key])

  const { subscribed, put_off = 0 } = given ?? {}
  const keep = (change: NonNullable<typeof given>) => {
    const next = { ...given, ...change }
    setGiven(next)
    if (cache_key) setCacheData(cache_key, next)
  }
  const canSubscribe = Boolean(KeltoNative.openSubscribeDialog)
  return {
    ...subscription,
    isSubscribed: Boolean(subscribed),
    isOffered: canSubscribe && given !== undefined && !subscribed && !isPutOff && put_off < limit,
    async subscribe() {
      const taken = await askHost(KeltoNative.openSubscribeDialog, react_id, subscribe_key)
      if (taken === 'true') keep({ subscribed: true })
    },
    putOff() {
      setPutOff(true)
      keep({ put_off: put_off + 1 })
    },
  }
}
