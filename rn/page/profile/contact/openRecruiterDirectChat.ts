import { getReqFieldsCompatibility } from '@/core/config/routeFields'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import type { PageContextValue } from '@/core/page/PageContext'
import { contact_detail_new_ping } from '@/page/profile/contact_detail_new_ping'
import type { ProfileBasicData } from '@/page/profile/data/ProfileBasicData'

interface Chat {
  basicData?: Pick<ProfileBasicData, 'card'>
  context: Pick<PageContextValue, 'req'>
  /** The two say that the viewer has written to the member already: just now, or before. */
  newDirectChatRecent?: boolean
  continueChat?: boolean
}

const newChat = 'new_direct_chat'

/** Lets a recruiter write to a talent: in the chat that there is, or on the page for a first message. */
export function openRecruiterDirectChat({ newDirectChatRecent, basicData, context: { req }, continueChat }: Chat) {
  const { jid, uh_jid, directChatFr, from, newDirectChatType, newDCRecent } = getReqFieldsCompatibility(req, [
    'jid',
    'uh_jid',
    'directChatFr',
    'from',
    'newDirectChatType',
    'newDCRecent',
  ])
  const id = basicData?.card?.id
  const fr = `${directChatFr || from || 'ContactDetail'}_profile`
  const isKnown =
    continueChat ||
    (newDirectChatType && newDirectChatType !== newChat) ||
    newDirectChatRecent ||
    Number(newDCRecent ?? 0) !== 0

  contact_detail_new_ping({ event_name: 'recruiter_new_dc_btn_click', fr, type: isKnown ? 7 : 6 })
  if (isKnown) KeltoNative.chat?.(undefined, String(id ?? ''), false, undefined, false)
  else
    openNodePage('jobs/b/new_direct_chat', { fr, u2: id, jid: jid || uh_jid || undefined }, { title: '招聘立即沟通' })
}
