import type { Person } from './people'

/** Where a member stands in their company's circle, if they are not simply in it. */
export type Standing = 'free' | 'review' | 'unverified' | 'former'

interface Membership {
  /** By the numbers of the companies, the present one first. */
  circles: readonly number[]
  /** Also in one that joins companies, by its own number. */
  combined?: number
  standing?: Standing
}

const members = new Map<number, Membership>([
  [1001, { circles: [302, 303], combined: 10000 }],
  [1002, { circles: [], standing: 'unverified' }],
  [1003, { circles: [301], combined: 10001, standing: 'free' }],
  [1004, { circles: [310, 302, 303, 304, 305, 306, 307], combined: 10000 }],
  [1018, { circles: [305], standing: 'review' }],
])

export const membershipOf = ({ id, company }: Person): Membership =>
  members.get(id) ?? { circles: company ? [company] : [] }
