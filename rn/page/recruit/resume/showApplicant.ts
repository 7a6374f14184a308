/*
 * Reports that an applicant's card has come into view, and marks an unread application as viewed
 * on the server. The records of the card go out first, then the request, then the ping, and
 * nothing waits for the request.
 */
import { showTalent } from '@/page/recruit/card/showTalent'
import { type CardPlace, pingWithSeat } from '@/page/recruit/contact/talentRecords'
import { RC_STATUS_DEFAULT, VIEWED } from '@/page/recruit/recruiterConstants'
import { getNewCommonPingData } from '@/page/recruit/resume/getNewCommonPingData'
import { noteApplicant } from '@/page/recruit/resume/noteApplicant'
import { tabOf } from '@/page/recruit/resume/openApplicant'
import { processResume, type ResumeOptions } from '@/page/recruit/resume/processResume'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentList } from '@/page/recruit/talent/TalentListContext'

interface Shown extends CardPlace {
  fr: string
  subFr?: string
  source: ResumeOptions
}

/** A card was seen for the first time. An application that nobody had read counts as read from now on. */
export function showApplicant(talent: TalentItem, list: TalentList, { source, fr, subFr, ...place }: Shown) {
  // `place` holds what is left of `Shown` without `source`, `fr` and `subFr`.
  const card = { talent, list, fr, ...place }
  noteApplicant('resume_card_show', card)
  noteApplicant('profile_exposure', card, { exposure_channel: 'resume_handle' })
  showTalent(talent, list, place)
  // The promise can be left alone: for `VIEWED`, `processResume` turns a failure into `false`,
  // without a toast, and tells no lists.
  if (talent.rstatus === RC_STATUS_DEFAULT) processResume(talent, VIEWED, source)
  const fields = getNewCommonPingData(talent, { ...list.facts(), fr })
  // A missing list of colleagues and an empty one both count as `false`.
  const cmf_and_colleague = Boolean(talent.cmf_and_colleague_info?.user_cards?.length)
  pingWithSeat(`job_index_recruiter.${tabOf({ fr, subFr })}.card.show`, { ...fields, cmf_and_colleague })
}
