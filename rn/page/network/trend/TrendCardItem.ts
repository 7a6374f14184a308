import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, idIfAny, listOf, number, text } from '@/core/record/values'

const detail = record({ icon: text, title: text, text, icon_list: listOf(text) })

/** A number, as some cards have it, or what several lines say. */
const middle: Shape<string | Shaped<typeof detail>> = value => text(value) ?? detail(value)

export const trendCardItem = record({
  /** The kind, by which the layout is chosen. */
  type: text,
  url: text,
  /** Of the tile: its width by its height. */
  ratio: number,
  height: number,
  top: text,
  middle,
  bottom: record({ text }),

  from_tag_type: text,
  industry_text: text,
  text,
  banner_url: text,
  image: text,
  img: text,
  bg_url: text,
  hide_footer_tag: number,
  banner_height: number,
  viewport_height: number,
  resize_mode: text,

  /** Those of the radar may stand for a person, who may be locked. */
  uid: idIfAny,
  lock: flag,
})

/** A piece of news about people of one kind. Each layout reads its own fields. */
export interface TrendCardItem extends Shaped<typeof trendCardItem> {}

/** The lines of a card that has no bare number. */
export const linesOf = ({ middle }: TrendCardItem) => (typeof middle === 'object' ? middle : {})
