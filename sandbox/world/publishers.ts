import type { JobParams } from '@/page/recruit/publish/data/jobParams'
import { worldPart } from './worldPart'

/** What the form meets whom it is opened by. */
export interface Publisher {
  /** The code with which publishing is refused beforehand. */
  refused?: number
  /** Positions wait for a membership. */
  limited?: true
  /** Has gold positions left. */
  gold?: true
  /** The next position costs nothing, or comes with an offer. */
  free?: true
  offer?: true
  /** A position is recommended. */
  recommended?: true
}

/** By member. All others just publish, once they are verified. */
export const publishers = worldPart(
  () =>
    new Map<number, Publisher>([
      [1002, { refused: 4010 }],
      [1025, { recommended: true }],
      [1004, { gold: true }],
      [1013, { free: true }],
      [1018, { limited: true }],
      [1023, { offer: true }],
      [1033, { refused: 4070 }],
      [1035, { refused: 4099 }],
      [1001, { refused: 4066 }],
    ]),
)

/** What was filled in for each position, by its number. Those of the sample were filled in before there was a form. */
export const filledForms = worldPart(() => new Map<number, JobParams>())

/** The own words that a recruiter praises positions with. */
export const ownHighlightsOf = worldPart(() => new Map<number, readonly string[]>([[1003, ['午休两小时', '有猫']]]))
