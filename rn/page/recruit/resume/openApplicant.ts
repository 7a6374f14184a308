/*
 * Opens an applicant from a tapped card and records the tap. The web résumé is preferred and gets
 * the card's place and list in its address; without it the call goes to openTalentProfile. tabOf
 * supplies the tab name for both the address and the first record.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { openWebPage } from '@/core/navigation/openSchema'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { appendParams } from '@/core/util/urls'
import { openTalentProfile } from '@/page/recruit/contact/openTalentProfile'
import type { CardPlace } from '@/page/recruit/contact/talentRecords'
import { noteApplicant } from '@/page/recruit/resume/noteApplicant'
import { isShowCmfColleague, TAB } from '@/page/recruit/talent/applicantTabs'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentList } from '@/page/recruit/talent/TalentListContext'

interface Opened extends CardPlace {
  auth_info: Pick<AuthInfo, 'u'>
  talent: TalentItem
  list: TalentList
  fr: string
  subFr?: string
  size?: number
  /** The page counts who was looked at. */
  showRead?: boolean
}

/** Where a card stands, as the web résumé and the records call it. */
export const tabOf = ({ fr, subFr = '' }: Pick<Opened, 'fr' | 'subFr'>) => (fr === TAB.INTERACTIVE ? subFr : fr)

/** A tap on somebody's card: their web résumé, which goes on through the list, or else the profile. */
export function openApplicant(opened: Opened) {
  const { talent, list, fr, subFr, item_no, size, showRead = false } = opened
  // The web résumé needs both an address and a host that has open_web. This branch returns early,
  // so the two records below are not written for a profile.
  if (!talent.resume_target_url || !KeltoNative.open_web) {
    return openTalentProfile({ ...opened, variant: { followsPaidMode: true } })
  }
  const key = tabOf({ fr, subFr })
  // An empty key stays empty instead of becoming a bare prefix, as for the interactive tab without
  // a subFr.
  const tab = key && `job_index_recruiter_${key}`
  // index is the place that the caller gives the card, while item_index and page come from the
  // talent itself. Without a selected position project_id is 0, which stands for all.
  const query = {
    index: item_no,
    listType: true,
    is_active_invite: talent.is_active_invite ?? 0,
    resume_type: 'new',
    show_cmf_colleague: Number(isShowCmfColleague({ fr, subFr })),
    tab,
    item_index: talent.index,
    page: talent.page,
    size,
    slider: Number(showRead),
    project_id: list.facts().position?.id ?? 0,
  }
  openWebPage(appendParams(talent.resume_target_url, query), '简历详情', false)
  // Missing info or an empty list of user cards both give false.
  const cmf_and_colleague = Boolean(talent.cmf_and_colleague_info?.user_cards?.length)
  // The record takes the bare key, not the prefixed tab of the address.
  noteApplicant('resume_card_click', opened, { cmf_and_colleague, tab: key })
  noteApplicant('jobs_candidate_card_click', opened)
}
