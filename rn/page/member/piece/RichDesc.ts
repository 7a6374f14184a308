import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, listOf, text } from '@/core/record/values'

const words = record({ text, is_highlight: flag })
interface Run extends Shaped<typeof words> {}

/** A text, a record with one, or runs of which some are highlighted: `renderRichDesc` draws it. */
export type RichDesc = string | Run | readonly Run[]

/** A text stands for one that is not highlighted. */
const run: Shape<Run> = value => {
  const plain = text(value)
  return plain === undefined ? words(value) : { text: plain }
}

export const richRuns = listOf(run)

export const richDesc: Shape<RichDesc> = value => richRuns(value) ?? text(value) ?? words(value)
