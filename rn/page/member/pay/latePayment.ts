import { hearAll } from '@/core/events/broadcastOf'
import { forRun } from '@/core/storage/runMemory'
import { isPaying, weChatPaid } from '@/page/member/pay/nativePayAction'

/** So long a payment that seems to have failed may still arrive, in milliseconds. */
export const grace = 60_000

const waiting = forRun(() => ({ stop() {} }))

/**
 * The member came back without a word from WeChat. When that comes after all, and no newer payment is meant, it is told.
 * Answers how to stop listening.
 */
export function hearLatePayment(tell: () => void) {
  const state = waiting()
  state.stop()
  const stop = hearAll(
    weChatPaid.hear(() => {
      stop()
      if (!isPaying()) tell()
    }),
    () => clearTimeout(timer),
  )
  const timer = setTimeout(stop, grace)
  state.stop = stop
  return stop
}
