import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, number, text } from '@/core/record/values'
import { serverPaths } from '@/page/recruit/serverPaths'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const status = record({
  /** The tab has the face of the workbench. Not set: by the app's version. */
  newRecruitorStyle: flag,
  /** Nothing is published or subscribed to yet. */
  showJdPublishment: flag,
  /** Talent search is for recruiting members. */
  search_limited: flag,
  /** Subscriptions of the older kind can be taken over. */
  can_import_subscribe: flag,
  memberLevel: number,
  paymentText: text,
  paymentStatus: number,
  paymentDisabled: flag,
  talentBankFeature: flag,
  jumpMemberCenterFr: text,
})
/** What a recruiter has and lacks, as the server tells it to the recruiters' pages. */
export interface RecruiterStatus extends Shaped<typeof status> {}

export const fetchRecruiterStatus = async (): Promise<RecruiterStatus> =>
  readAs(record({ data: status }))(await workbenchGet(serverPaths.recruiterStatus)).data ?? {}
