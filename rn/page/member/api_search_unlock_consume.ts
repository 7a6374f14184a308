import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

interface Unlock {
  /** Who is to be seen. */
  uid2: number | string
  /** Where the member asked for it. */
  fr: string
  [field: string]: unknown
}

const searchUnlockReply = record({
  /** 1 when the person was unlocked. */
  succ: number,
  trackable_token: text,
  /** Unlocks left after this one. Without it the caller counts down by itself. */
  equity_left: number,
})
export interface SearchUnlockReply extends Shaped<typeof searchUnlockReply> {}

/** Spends one of the member's unlocks on a person outside of the own network. */
export const api_search_unlock_consume = (unlock: Unlock): Promise<SearchUnlockReply> =>
  kt_get('/member/search_unlock/consume', unlock, { outlivesPage: true }).then(readAs(searchUnlockReply))
