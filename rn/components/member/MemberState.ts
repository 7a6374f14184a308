import { number } from '@/core/record/values'

/** A number, or its digits as older records give it. */
export type Numeric = number | string | null

/** What a person record tells of a membership. */
export interface MemberState {
  /** The member kind. */
  mem_id?: Numeric
  /** 1 while the membership lasts. */
  mem_st?: Numeric
}

/** The kind that a person is a member of now, or 0. */
export const activeMemberKind = (person?: MemberState | null) =>
  number(person?.mem_st) === 1 ? Math.max(number(person?.mem_id) ?? 0, 0) : 0
