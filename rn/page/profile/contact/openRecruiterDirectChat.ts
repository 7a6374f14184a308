import { readRoute } from '@/core/config/routeFields'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'

const route = record({
  newDirectChatType: text,
  newDCRecent: number,
  jid: text,
  uh_jid: text,
  directChatFr: text,
  from: text,
})

interface Chat {
  basicData?: Pick<ProfileBasicData, 'card'>
  context: Pick<PageContextValue, 'req'>
  /** The two say that the viewer has written to the member already: just now, or before. */
  newDirectChatRecent?: boolean
  continueChat?: boolean
}

const newChat = 'new_direct_chat'

/** Whether the two have a chat already. */
export function hasRecruiterChat({ newDirectChatRecent, context: { req }, continueChat }: Omit<Chat, 'basicData'>) {
  const { newDirectChatType, newDCRecent } = readRoute(req, route)
  return Boolean(
    continueChat || newDirectChatRecent || (newDirectChatType && newDirectChatType !== newChat) || newDCRecent,
  )
}

/** Lets a recruiter write to a talent: in the chat that there is, or on the page for a first message. */
export function openRecruiterDirectChat({ basicData, ...chat }: Chat) {
  const { jid, uh_jid, directChatFr, from } = readRoute(chat.context.req, route)
  const id = basicData?.card?.id
  const fr = `${directChatFr || from || 'ContactDetail'}_profile`
  const isKnown = hasRecruiterChat(chat)

  contact_detail_new_ping({ event_name: 'recruiter_new_dc_btn_click', fr, type: isKnown ? 7 : 6 })
  if (isKnown) KeltoNative.chat?.(undefined, String(id ?? ''), false, undefined, false)
  else
    openNodePage('jobs/b/new_direct_chat', { fr, u2: id, jid: jid || uh_jid || undefined }, { title: '招聘立即沟通' })
}
