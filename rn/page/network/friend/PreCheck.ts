import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, number, text } from '@/core/record/values'

export const preCheck = record({
  /** Only the number 0 refuses. */
  allow: asItCame<unknown>(),
  /** A request that takes from a special quota is confirmed first, with its text. */
  special_quota: record({ tip: text }),
  /** The card of the member who asks. */
  card: record({ id, status: number }),
  base_cnt: number,
  /** Why it is refused. */
  error_msg: text,
  /** The limit of the day is reached: 2 for who is not verified, 4 for who is. */
  limit_state: number,
  figure: number,
  /** This person cannot be asked at all. */
  forbidden: flag,
})

/** What the server says before a friend request goes out. */
export interface PreCheck extends Shaped<typeof preCheck> {}
