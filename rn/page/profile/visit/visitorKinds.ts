/*
 * Describes the kinds of visits that the server groups visitors into, and reads their counts. A
 * kind names its own count fields, so the readers build the field name from its type.
 */
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { text } from '@/core/record/values'

export const VisitorTypes = {
  REPEATED_VISITS: 'repeated_visits',
  WHO_VISIT_ME: 'who_visit_me',
  COLLEAGUE_VISITS: 'colleague_visits',
} as const

export type VisitorType = (typeof VisitorTypes)[keyof typeof VisitorTypes]

export const visitKind = record({ type: text, title: text }, 'type')
/** Visitors of one kind. Their counts stand in fields named after the kind, such as `who_visit_me_new_count`. */
export interface VisitKind extends Shaped<typeof visitKind> {}

/**
 * Narrows an unknown value to one of the three listed types, by exact match.
 */
export const isVisitorType = (value: unknown): value is VisitorType =>
  Object.values<unknown>(VisitorTypes).includes(value)

export const hasMinimumItems = (list: readonly unknown[], count: number) => list.length >= count

/** The kinds stand in three cards. */
export const asCardIndex = (index: number) => (index === 0 || index === 1 || index === 2 ? index : undefined)

const countIn = (kind: VisitKind, field: string) => {
  // For who_visit_me and _new_count this reads who_visit_me_new_count. The shape doesn't declare
  // such fields, hence the cast. A missing count, or one sent as text, gives 0.
  const count = (kind as unknown as Record<string, unknown>)[kind.type + field]
  return typeof count === 'number' ? count : 0
}
export const getItemCount = (kind: VisitKind) => countIn(kind, '_count')
export const getItemNewCount = (kind: VisitKind) => countIn(kind, '_new_count')

export const buildNavigationSource = (type: string) => `network_circle_${type}`
