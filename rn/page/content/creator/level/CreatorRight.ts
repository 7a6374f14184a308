import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, number, text } from '@/core/record/values'

export const creatorRight = record(
  {
    id: number,
    name: text,
    /** From this level on, as a number: one that comes as a text counts at no level. */
    unlocked_level: asItCame<unknown>(),
    unlocked_icon: text,
    locked_icon: text,
    /** The member has opened it. */
    status: flag,
  },
  'id',
)

export interface CreatorRight extends Shaped<typeof creatorRight> {}
