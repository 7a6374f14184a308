import { mapValues } from 'es-toolkit'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, listOf, number, text } from '@/core/record/values'

/** A subscription's title by its id. */
const titleById: Shape<Record<string, string>> = value =>
  value && typeof value === 'object' && !Array.isArray(value)
    ? mapValues({ ...value } as Record<string, unknown>, title => text(title) ?? '')
    : undefined

/** What the list of subscriptions hands to the page of one. */
export const subscribeRoute = record({
  currentJob: titleById,
  /** All subscriptions, and the chips that are chosen at first. */
  jobs: record({ jobName: listOf(titleById), jobFilterList: listOf(filledText) }),
  /** "talentTrend" for the moves. */
  currentTabInfo: text,
  jdinfo: record({ ejid: text, tsid: id }),
  sid: text,
  paymentText: text,
  paymentStatus: number,
  paymentDisabled: flag,
  memberLevel: number,
  talentBankFeature: flag,
  showJdMatchTagsForTalentMatch: flag,
  /** Told for records: who is recommended here is contacted without the paid mode. */
  communicateNowCommercializeSwitch: asItCame<unknown>(),
  jumpMemberCenterFr: text,
  /** Links name the key alone. */
  ejid: text,
  tsid: id,
})
export interface SubscribeRoute extends Shaped<typeof subscribeRoute> {}
