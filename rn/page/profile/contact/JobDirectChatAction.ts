/*
 * Decides what the button of a profile opened from a job does, reading the job and the invitation
 * from the page's request. JobDirectChatAction picks one of three ways: open the host's chat, open
 * the resume page, or begin a new talk. Beginning a talk asks beginJobTalk first, and only a
 * returned id leads to the success records, the caller's callback and the chat. Without the
 * profile data or the page context nothing happens.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readRoute } from '@/core/config/routeFields'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { asItCame, flag, number, text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { beginJobTalk, openHostChat } from '@/page/job/contact/openJobChat'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'

const route = record({
  ejid: text,
  from: text,
  uid2: text,
  is_invitation: flag,
  jobDetailDirectType: number,
  nfrs: text,
  is_active_invite: asItCame<unknown>(),
  inviteType: text,
  sid: text,
})

export interface JobDirectChat {
  basicData?: Pick<ProfileBasicData, 'card'>
  context?: Pick<PageContextValue, 'req'>
  /** A talk was begun from this page. */
  hasDirected?: boolean
  /**
   * Called after a talk was begun and before the chat opens. The caller has to pass hasDirected as
   * true from then on, or the next tap begins a talk again.
   */
  setHasDirectedCallback?: () => void
}

/** Begins a talk about the job from which the viewer came. */
export async function startJobDirectChat({ basicData, context, setHasDirectedCallback }: JobDirectChat) {
  if (!basicData || !context) return
  const { req } = context
  const { ejid, from: fr, uid2, is_invitation } = readRoute(req, route)
  contact_detail_new_ping({ event_name: 'init_direct_chat', req, is_invitation })
  try {
    const dc_id = await beginJobTalk({ ejid, fr, uid2 })
    // Without an id the function ends quietly: no success record, no callback, no chat. A thrown
    // error also skips these steps, but goes to toast_error_handler.
    if (dc_id === undefined) return
    contact_detail_new_ping({ event_name: 'init_direct_chat_success', req, dc_id })
    contact_detail_new_ping({ event_name: 'jobs_candidate_dc_chat_recruiter', req })
    setHasDirectedCallback?.()
    openHostChat(basicData.card?.id)
  } catch (error) {
    toast_error_handler(error)
  }
}

/** Where an invitation is answered with a resume. */
export function openInviteResumePage(context?: Pick<PageContextValue, 'req'>) {
  if (!context) return
  const { from, nfrs, ejid, is_active_invite, inviteType, sid } = readRoute(context.req, route)
  // The page receives the same source under two names, fr and from.
  const query = { fr: from, nfrs, ejid, from, is_active_invite, inviteType, sid }
  KeltoNative.open_web?.(appendParams(`${AppConfig.public_web}resume`, query), '', false, null)
}

/** The button of a profile that was opened from a job: the talk goes on, an invitation is answered, or a talk begins. */
export function JobDirectChatAction(chat: JobDirectChat) {
  const { basicData, context, hasDirected } = chat
  if (!basicData || !context) return
  const { jobDetailDirectType, is_invitation } = readRoute(context.req, route)
  // The order counts: with jobDetailDirectType 1 the chat opens even if is_invitation is set. With
  // type 2, no invitation and no earlier talk, the last line begins one.
  if (hasDirected || jobDetailDirectType === 1) return openHostChat(basicData.card?.id)
  if (is_invitation) return openInviteResumePage(context)
  return startJobDirectChat(chat)
}
