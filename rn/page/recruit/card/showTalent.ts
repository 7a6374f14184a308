/*
 * Reports an exposure by up to four ways: a server call, two records and the list's own
 * exposurePing. It keeps no memory of whom it has reported; TalentCardFrame sees to it that a
 * record comes here once.
 */
import { ping } from '@/core/tracking/ping'
import { type CardPlace, cardFields, pingWithSeat } from '@/page/recruit/contact/talentRecords'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentList } from '@/page/recruit/talent/TalentListContext'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

/** Somebody was seen for the first time: the server and the records learn of it, and mostly the list. */
export function showTalent(talent: TalentItem, list: TalentList, place: CardPlace = {}, tellsList = true) {
  const facts = list.facts()
  const { uid, is_job_hunting_dynamic } = talent
  const { pingData = {}, position = {}, initFrom, sid = '' } = facts
  // Nothing waits for this call, and a failure is swallowed so that it does not surface as an
  // unhandled rejection.
  workbenchGet('sdk/jobs/candidate_show', { candidate_uids: uid }).catch(() => {})
  pingWithSeat('jobs_candidate_card_show', {
    ...cardFields(talent, facts, place),
    ...(tellsList && { init_from: initFrom }),
  })
  // The list's pingData comes last and overrides the defaults above it.
  ping(pingData.eventName || 'new_tab_excellent_card_show', {
    action_type: 'card_show',
    u2: uid,
    jid: position.jid ?? '',
    ejid: position.ejid ?? '',
    page_no: place.page ?? '',
    page_position: place.item_no ?? '',
    isvistor: false,
    sid,
    from: 'new_tab_excellent_card',
    is_job_hunting_dynamic,
    ...pingData,
  })
  if (tellsList) facts.exposurePing?.(talent)
}
