import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { type AdRecord, adRecord } from '@/page/record/ad/AdRecord'

const banner = record({
  img: record({ turl: text, tx: number, ty: number }),
  /** In units of the banner's drawing, two to a unit of the screen. */
  img_padding_left: number,
  img_padding_right: number,
})

/** An ad that is one wide picture, as feeds send it. */
export interface StyleAdBlock extends AdRecord, Shaped<typeof banner> {}

export const styleAdBlock: Shape<StyleAdBlock> = value => banner(adRecord(value))

/** What holds one: an entry of `style_ads`, or an item of a feed. */
export interface StyleAdEntry {
  style_ad?: StyleAdBlock
}
