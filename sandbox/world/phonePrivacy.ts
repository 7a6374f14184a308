import { worldPart } from './worldPart'

/** Who may call a member, and how often. The own number stays hidden. */
export interface PhonePrivacy {
  /** 1 while calls come in by a number of the network's. */
  status: number
  caller_category?: number
  calls_limit?: number
  days_limit?: number
  suggest_contact_time?: number
}

/** By member. Who never chose anything is called by nobody. */
export const phonePrivacy = worldPart(
  () =>
    new Map<number, PhonePrivacy>([
      [1001, { status: 1, caller_category: 2, calls_limit: 3, days_limit: 1, suggest_contact_time: 1 }],
      [1004, { status: 1, caller_category: 1 }],
    ]),
)
