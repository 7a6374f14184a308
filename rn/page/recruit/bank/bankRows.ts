/*
 * Flattens the talent bank into one ordered list of typed rows. Company accounts get the corporate
 * section first and the personal one last, while others get their own groups and then an offer. A
 * group's key includes its kind, so equal ids in the two sections stay apart.
 */
import type { TalentBank, TalentGroup } from '@/page/recruit/bank/bankApi'
import type { GroupKind } from '@/page/recruit/bank/talentGroups'

export type BankRow = { key: string } & (
  | { type: 'title' | 'group'; kind: GroupKind; group?: TalentGroup }
  | { type: 'more' | 'line' | 'offer' }
)

/** So many groups of the company stand there at first. */
const mostFolded = 3

interface Options {
  /** The company keeps talents together. */
  isEnterprise: boolean
  isUnfolded: boolean
}

export function bankRows(bank: TalentBank, { isEnterprise, isUnfolded }: Options): BankRow[] {
  const section = (kind: GroupKind, groups: readonly TalentGroup[]): BankRow[] => [
    { key: kind, type: 'title', kind },
    ...groups.map((group): BankRow => ({ key: `${kind} ${group.id}`, type: 'group', kind, group })),
  ]
  const { personal, corporate } = bank
  const own = section('personal', personal.rows ?? [])
  if (!isEnterprise) return [...own, { key: 'offer', type: 'offer' }]

  const groups = corporate.rows ?? []
  // Four groups while folded give three rows and "more"; exactly three give no "more", as nothing
  // would be hidden.
  const corporateLimit = groups.length > mostFolded && !isUnfolded
  return [
    ...section('corporate', corporateLimit ? groups.slice(0, mostFolded) : groups),
    ...(corporateLimit ? [{ key: 'more', type: 'more' } as const] : []),
    ...(groups.length > 0 ? [{ key: 'line', type: 'line' } as const] : []),
    ...own,
  ]
}
