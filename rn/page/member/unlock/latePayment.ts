import { hearAll } from '@/core/events/broadcastOf'
import { forRun } from '@/core/storage/runMemory'
import { isPaying, weChatPaid } from '@/page/member/pay/nativePayAction'

/** So long a payment that seems to have failed may still arrive, in milliseconds. */
const grace = 60_000

const waiting = forRun(() => ({ stop() {} }))

/** The member came back without a word from WeChat. When that comes after all, and no newer payment is meant, it is told. */
export function hearLatePayment(tell: () => void) {
  const state = waiting()
  state.stop()
  const timer = setTimeout(() => state.stop(), grace)
  state.stop = hearAll(
    weChatPaid.hear(() => {
      state.stop()
      if (!isPaying()) tell()
    }),
    () => clearTimeout(timer),
  )
}
