import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, listOf, number, text } from '@/core/record/values'
import { ifAny } from '@/page/record/gossip/checkTrue'

const fields = record({
  url: text,
  turl: text,
  /** Where its file lies while the post is still being published. */
  path: text,
  /** The picture before the first play. */
  cover_url: text,
  title: text,
  /** Of the source, in pixels. */
  w: number,
  h: number,
  /** The proportions in which it is shown; they count before all else. */
  width: number,
  height: number,
  /** 0 fills the list's width; else `fixed` and `max` decide, in pixels. */
  mode: asItCame<unknown>(),
  fixed: number,
  max: number,
  /** In milliseconds. */
  duration: number,
  click_pings: listOf(text),
})

/** The video of a post, real-name or anonymous. */
export interface VideoRecord extends Shaped<typeof fields> {}

/** An empty one would take the place of the pictures. */
export const videoRecord: Shape<VideoRecord> = ifAny(fields)
