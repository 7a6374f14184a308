/*
 * Calls `usePushSubscribe` once and shares its result through a context, so that all components
 * below see the same subscription and act on it.
 */
import { createContext, type ReactNode, use } from 'react'
import { type PushSubscription, usePushSubscribe } from '@/page/content/notice/badge/usePushSubscribe'

/**
 * Without a default, a missing provider shows as undefined, and the hook can throw instead of
 * handing out a state that nobody keeps.
 */
const PushSubscribeContext = createContext<ReturnType<typeof usePushSubscribe> | undefined>(undefined)

interface Props extends Partial<PushSubscription> {
  children?: ReactNode
}

/** One subscription, for all that stands in it. */
export const PushSubscribeProvider = ({
  children,
  subscribe_key = '',
  category = '订阅消息',
  limit,
  cache_key,
}: Props) => (
  <PushSubscribeContext value={usePushSubscribe({ subscribe_key, category, limit, cache_key })}>
    {children}
  </PushSubscribeContext>
)

export function usePushSubscribeContext() {
  const subscription = use(PushSubscribeContext)
  if (!subscription) throw new Error('usePushSubscribeContext必须在PushSubscribeProvider内部使用')
  return subscription
}
