import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'

/** What makes a post a wish. */
export const wishCard = record({
  /** What members have given to it. */
  injected_value: number,
  /** The picture behind its text. */
  cover: text,
})

export interface WishCard extends Shaped<typeof wishCard> {}
