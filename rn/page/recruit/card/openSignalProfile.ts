/*
 * Handles the tap on a signal card inside openAfterAsking. The order matters: the tap is recorded
 * with its seat, then the list may take over through onDirectChatClick, and only if it does not
 * are the second record sent and the profile opened.
 */
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { ping } from '@/core/tracking/ping'
import { chatFields } from '@/page/recruit/contact/openTalentProfile'
import { type CardPlace, cardFields, pingWithSeat } from '@/page/recruit/contact/talentRecords'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentList } from '@/page/recruit/talent/TalentListContext'

interface Opened extends CardPlace {
  auth_info: Pick<AuthInfo, 'u'>
  talent: TalentItem
  list: TalentList
  isDynamic: boolean
}

/** The profile of who has given a signal, unless the list takes over. The tap is recorded in any case. */
export const openSignalProfile = (opened: Opened) =>
  openAfterAsking('talent', async () => {
    const { talent, list, page = '', isDynamic } = opened
    const facts = list.facts()
    pingWithSeat('jobs_candidate_card_click', cardFields(talent, facts, opened))
    // A truthy answer means that the list has dealt with the tap; a list without this handler
    // gives undefined and goes on.
    if (await facts.onDirectChatClick?.(0)) return
    const { position, pingData = {}, communicateNowCommercializeSwitch, goFastFr = '' } = facts
    const { uid, trackable_token } = talent
    // pingData is spread last, so the list can replace any default, such as from.
    ping(pingData.eventName || 'job_talent_signal_card_click', {
      action_type: 'open_profile',
      u2: uid,
      page_no: page,
      from: 'talent_signal_card',
      ...pingData,
    })
    const isPaid = Number(communicateNowCommercializeSwitch) === 2
    // The trackable_token travels in one place only: beside the uid for a move in the bank,
    // otherwise in the query with the jid. Spreading false adds nothing.
    open_contact_detail({
      uid,
      from: isPaid ? goFastFr : '',
      communicateNowCommercializeSwitch,
      ...(isDynamic && { trackable_token }),
      query: {
        ...(!isDynamic && { trackable_token, jid: position?.jid, show_enterprise_call: true }),
        ...chatFields(opened, isPaid),
      },
    })
  })
