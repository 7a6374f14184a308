import type { Member } from './requestQuota'
import { worldPart } from './worldPart'

/** Why somebody cannot just be asked: too many were asked today, or it is not allowed at all. */
type Refusal =
  /** The arm of the experiment with the offer that follows; without one a notice follows. */
  { kind: 'limit'; arm: 0 | 1 | 2; figure?: number } | { kind: 'forbidden' }

/** By the person who is asked. */
export const refusals = worldPart(
  () =>
    new Map<number, Refusal>([
      [1126, { kind: 'limit', arm: 0 }],
      [1129, { kind: 'limit', arm: 1, figure: 3 }],
      [1131, { kind: 'limit', arm: 2 }],
      [1132, { kind: 'forbidden' }],
    ]),
)

/** The arm in which members were last refused: the offer is asked for without a word of whom they wanted. */
export const lastArm = worldPart(() => new Map<Member, number>())

/** Who has seen the offer after accepting a request: it comes once. */
export const offeredAfterAccept = worldPart(() => new Set<Member>())
