/*
 * Leads from a tap on a talent's card to the web résumé or to the contact detail, and records the
 * tap. `openTalentDetail` picks between the two, and `openTalentProfile` lets the list step in
 * first, then sends its records and hands over a query. What that query says about chatting comes
 * from `chatFields`, which derives it from the button type worked out for the card. Whatever
 * concerns the whole list is read from `list.facts()` at the moment of the tap.
 */
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { KeltoNative } from '@/core/host/KeltoNative'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openWebPage } from '@/core/navigation/openSchema'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { ping } from '@/core/tracking/ping'
import { type CardPlace, cardFields, pingWithSeat } from '@/page/recruit/contact/talentRecords'
import { getButtonType, hasChat } from '@/page/recruit/talent/getButtonType'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentList } from '@/page/recruit/talent/TalentListContext'

/** In what the cards differ. */
export interface ProfileVariant {
  /** The paid mode of immediate communication decides on the source and the profile's button. */
  followsPaidMode?: boolean
  /** Offers the phone service for companies. */
  showsEnterpriseCall?: boolean
  /** Further fields of the profile's query. */
  query?: object
}

interface Opened extends CardPlace {
  auth_info: Pick<AuthInfo, 'u'>
  talent: TalentItem
  list: TalentList
  variant?: ProfileVariant
}

const usualSource = 'new_tab_excellent_card'

/** What the profile needs to know of the chat that the card offers. */
export function chatFields({ auth_info, talent, list }: Opened, isPaid: boolean) {
  const { disableDCChat, pingScene: directChatFr, isUidHasFromNewDC } = list.facts()
  const type = getButtonType(talent, { u: auth_info.u, disableDCChat })
  if (type === 'new_direct_chat' || type === 'al_new_dc') {
    return { newDirectChatType: type, directChatFr, newDCRecent: Number(Boolean(isUidHasFromNewDC?.(talent.uid))) }
  }
  // Of the remaining types only `immediate_dc` and those with a chat add fields. Any other gives
  // an empty object, so the query carries nothing about chatting.
  if (type !== 'immediate_dc' && !hasChat(type)) return {}
  // The paid mode hides the button only while no chat exists: `immediate_dc` with `isPaid` gives 0
  // for the button and 0 for the chat, without `isPaid` 1 and 0. With a chat both are 1, paid or
  // not.
  return {
    showJobsDirectChatBtn: Number(!isPaid || hasChat(type)),
    jobsDirectChatBtn: hasChat(type) ? '继续沟通' : '立即沟通',
    hasJobsDirectChat: Number(hasChat(type)),
    directChatFr,
  }
}

/** A tap on a card: the talent's web résumé where there is one, else the profile. */
export function openTalentDetail(opened: Opened) {
  const { talent, list } = opened
  // Both are needed, an address and a host that can open web pages. If either is missing, the
  // profile takes the tap and sends its own records, which is why this returns before the ping
  // below.
  if (!talent.resume_target_url || !KeltoNative.open_web) return openTalentProfile(opened)
  pingWithSeat('jobs_candidate_card_click', cardFields(talent, list.facts(), opened))
  openWebPage(talent.resume_target_url, '简历详情', false)
}

/** The profile, unless the list takes over. */
export const openTalentProfile = (opened: Opened) =>
  openAfterAsking('talent', async () => {
    const { talent, list, page = '', variant = {} } = opened
    // Unless a variant says otherwise, the enterprise call is offered exactly where the paid mode
    // is not followed.
    const { followsPaidMode = false, showsEnterpriseCall = !followsPaidMode } = variant
    const facts = list.facts()
    // Has to come before the pings: a truthy answer ends the tap with neither a record nor a
    // profile. A list without this handler yields undefined and goes on.
    if (await facts.onDirectChatClick?.(0)) return
    const { position = {}, sid = '', pingData = {}, communicateNowCommercializeSwitch = 0, goFastFr } = facts
    const { uid, trackable_token } = talent
    const { ejid = '', jid = '' } = position

    // `pingData` is spread last, so a list can replace any field above it, `from` included.
    ping(pingData.eventName || 'new_tab_excellent_card_open_contact_detail', {
      action_type: 'open_profile',
      u2: uid,
      jid,
      ejid,
      page_no: page,
      isvistor: false,
      sid,
      from: usualSource,
      ...pingData,
    })
    pingWithSeat('jobs_candidate_card_click', cardFields(talent, facts, opened))

    // `Number` lets the switch arrive as 2 or as '2'. Cards that don't follow the paid mode are
    // never paid, whatever the switch says.
    const isPaid = followsPaidMode && Number(communicateNowCommercializeSwitch) === 2
    // Later spreads win: `variant.query` can override the chat fields, and these the ones before
    // them.
    open_contact_detail({
      uid,
      trackable_token,
      query: {
        ejid,
        from: isPaid ? (goFastFr ?? usualSource) : usualSource,
        isvistor: false,
        sid,
        ...(showsEnterpriseCall && { show_enterprise_call: true }),
        communicateNowCommercializeSwitch: followsPaidMode ? communicateNowCommercializeSwitch : 0,
        ...chatFields(opened, isPaid),
        ...variant.query,
      },
    })
  })
