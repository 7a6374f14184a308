/*
 * Builds one record from a card, its talent and the facts of its list, and sends it with
 * pingWithSeat.
 */
import { type CardPlace, pingWithSeat } from '@/page/recruit/contact/talentRecords'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentList } from '@/page/recruit/talent/TalentListContext'

interface ApplicantCard extends CardPlace {
  talent: TalentItem
  list: TalentList
  /** The tab of the workbench. */
  fr: string
}

/** One record of what happens to an applicant's card. */
export function noteApplicant(
  event_name: string,
  { talent, list, fr, page, item_no }: ApplicantCard,
  fields: object = {},
) {
  // The facts are read at the time of the event, so the record carries the position that is
  // selected then.
  const { pingScene, position, sid = '' } = list.facts()
  // The caller's fields come last and replace a default of the same name.
  return pingWithSeat(event_name, {
    datetime: Date.now(),
    resume_type: 'new',
    scene: pingScene,
    u2: talent.uid,
    jid: position?.jid,
    sid,
    page_no: page ?? '',
    page_position: item_no ?? '',
    card_scene: fr,
    ...fields,
  })
}
