import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, number, text } from '@/core/record/values'

export const publishBar = record({
  /** Traffic packs that the member can use now. */
  spread_pack: number,
  show_red_point: flag,
  /** Where a first post is rewarded. */
  target: text,
})

/** What stands above a creator's own content. */
export interface PublishBar extends Shaped<typeof publishBar> {}
