import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { text } from '@/core/record/values'

/** Whom somebody hires or looks for, as lists of people tell it. */
export const showcaseSummary = record({
  showcase_title: text,
  showcase_type: text,
  /** In the place of the kind's own tag. */
  tag_text: text,
})

export interface ShowcaseSummary extends Shaped<typeof showcaseSummary> {}
