import { worldPart } from '../worldPart'
import { ownPositions } from './ownPositions'
import { firstTalent } from './talents'

export interface Applicant {
  uid: number
  /** The position. */
  job: number
  /** 0 unread, 1 pending, 2 passed, 3 not suitable. */
  rstatus: number
  /** How they came, for who was sent by a colleague's page. */
  promoter?: number
}

const counts = new Map([[1003, 45]])
const states = [0, 1, 1, 1, 2, 1, 0, 1, 3]

/** Who applied to whom, the newest first. */
const byRecruiter = worldPart(() => new Map<number, Applicant[]>())

export function applicantsOf(world: Parameters<typeof byRecruiter>[0], member: number) {
  const known = byRecruiter(world).get(member)
  if (known) return known
  // Most positions get nobody.
  const wanted = ownPositions(world, member).slice(0, 5)
  const length = wanted.length > 0 ? (counts.get(member) ?? 6) : 0
  const applied = Array.from(
    { length },
    (_, index): Applicant => ({
      uid: firstTalent + index,
      job: wanted[index % wanted.length]?.id ?? 0,
      rstatus: states[index % states.length] ?? 1,
      promoter: index % 10 === 7 ? 1005 : undefined,
    }),
  )
  byRecruiter(world).set(member, applied)
  return applied
}
