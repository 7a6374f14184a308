import { worldPart } from './worldPart'

/** How a member looks for work without the own company knowing. */
export interface SafeHunting {
  isOn: boolean
  /** It ends then, unless the member says again that it should go on. */
  endsAt?: number
  /** Companies that never see the member, beside the own one. */
  shielded: number
  /** Whether the own company may see the member. */
  isSeenByOwn?: boolean
  antiHarassment: number
  /** The page shows the preference below its card. */
  isPreferenceOpen: boolean
  /** The member has been told what is kept secret. */
  isGuided: boolean
}

const off: SafeHunting = { isOn: false, shielded: 0, antiHarassment: 0, isPreferenceOpen: false, isGuided: false }

const threeDays = 3 * 24 * 60 * 60 * 1000

const byMember = worldPart(
  ({ start }) =>
    new Map<number, SafeHunting>([
      [1003, { ...off, isOn: true, shielded: 2, isSeenByOwn: true, antiHarassment: 1, isGuided: true }],
      [1004, { ...off, isOn: true, shielded: 3, isPreferenceOpen: true, isGuided: true }],
      [1018, { ...off, isOn: true, endsAt: start + threeDays, isGuided: true }],
    ]),
)

export function safeHunting(world: Parameters<typeof byMember>[0], member: number) {
  const known = byMember(world).get(member) ?? { ...off }
  byMember(world).set(member, known)
  return known
}
