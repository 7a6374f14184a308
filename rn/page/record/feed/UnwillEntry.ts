import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { pings } from '@/page/record/feed/pings'

const fields = record({
  text,
  /** The server's code of the reason; -1 reports the post. */
  type: number,
  extra: text,
  /** A group opens its own entries instead of being a choice. */
  sub_items: (value: unknown): UnwillEntry[] | undefined => entries(value),
  /** Who may see an anonymous post in its circle from then on. */
  state: id,
  icon: text,
  desc: text,
  /** Thanks for a choice within the group. */
  toast: text,
  click_pings: pings,
  click_sub_back_pings: pings,
})

/** Why a member does not want to see a post. */
export interface UnwillEntry extends Shaped<typeof fields> {}

export const unwillEntry: Shape<UnwillEntry> = fields
const entries = listOf(unwillEntry)

export const unwillOffer = record({ items: entries, show_pings: pings })
export interface UnwillOffer extends Shaped<typeof unwillOffer> {}
