/*
 * Carries a phone invitation from the tap to the server and back to the control that was tapped.
 * `handleOnClick` asks through `handleInvitation` whether the lead can be invited, and ends in a
 * toast or in a card to confirm; `sendInvitation` is the step after that card. Both go through
 * `ask`, which sends news once the status says that the invitation is out, and the steps are
 * recorded under one title.
 */
import { isEmptyObject } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { ping } from '@/core/tracking/ping'
import { type InvitationInfo, invitationInfo } from '@/page/network/sale/Lead'
import { leadInvited } from '@/page/network/sale/leadNews'

const cardInfo = record({
  /** "toast" or "modal". */
  type: text,
  text,
  /** The last one goes on: it calls its number or, without one, sends the invitation. */
  buttons: listOf(record({ text, phone: text }, 'text')),
})
/** What the server asks before an invitation is sent. */
export interface CardInfo extends Shaped<typeof cardInfo> {}

const invitationReply = record({ ret: number, msg: text, update_info: invitationInfo, card_info: cardInfo })
interface InvitationReply extends Shaped<typeof invitationReply> {}

interface Call {
  target_type?: string
  icon_status?: number
  receiver_uid: number | string
  fr?: string
}

/**
 * `fields` are spread last and win over the call's own; `fr` travels in `more`.
 */
const pingCall = ({ target_type = '', icon_status, receiver_uid, ...more }: Call, fields: object = {}) =>
  ping('member_sale_phone_call', { target_type, icon_status, receiver_uid, ...more, ...fields })

/** The lead has still to agree. */
const isSent = 3

/**
 * Checks the status after either request, so an invitation that goes out on applying is told just
 * like one sent from the card. An unreadable reply becomes an empty one, while a failed request
 * rejects and is left to the caller.
 */
async function ask(name: string, receiver_uid: number | string, status: number, fr: string) {
  const path = `${AppConfig.node}sdk/member/sale_member/${name}`
  const reply = invitationReply(await kt_get(path, { receiver_uid, status, fr }, { outlivesPage: true })) ?? {}
  if (reply.update_info?.status === isSent) {
    pingCall({ target_type: 'send_invitation_success', icon_status: isSent, receiver_uid, fr })
    leadInvited.send({ uid: receiver_uid, ...reply.update_info })
  }
  return reply
}

/** Invites a lead to a phone call. */
export function sendInvitation(receiver_uid: number | string, icon_status: number, fr = '') {
  pingCall({ target_type: 'send_invitation', icon_status, receiver_uid, fr })
  return ask('send_invitation', receiver_uid, icon_status, fr)
}

/** Asks whether a lead can be invited. */
export const applyInvitation = (receiver_uid: number | string, status: number, fr = '') =>
  ask('apply_invitation', receiver_uid, status, fr)

/** The same for a tap. Answers a card where the member has to confirm something; all else is a toast. */
export async function handleInvitation(
  receiver_uid?: number | string,
  icon_status?: number,
  fr = '',
): Promise<Pick<InvitationReply, 'card_info' | 'update_info'>> {
  // 0 counts as missing for both the lead and the status, and then neither a record nor a request
  // is made.
  if (!receiver_uid || !icon_status) return {}
  pingCall({ target_type: 'apply_invitation', icon_status, receiver_uid, fr })
  const { ret, msg, update_info, card_info } = await applyInvitation(receiver_uid, icon_status, fr)
  const back = { target_type: 'apply_invitation_back', icon_status: update_info?.status, receiver_uid, fr }
  pingCall(back, { back_type: card_info?.type })

  const isRefused = ret !== 1
  // With `ret` 1, a "modal" with one button is handed back as a card; a "toast", or a card without
  // buttons, has its text shown instead. With any other `ret` the card is ignored and `msg` is
  // shown.
  if (!isRefused && card_info?.type !== 'toast' && card_info?.buttons?.length) return { card_info, update_info }
  toast((isRefused ? msg : card_info?.text) || '操作失败，请稍后重试')
  return { update_info }
}

interface Press {
  id?: number | string
  from?: string
  /** Further fields of the records. */
  pingback?: object
  invitation_info?: InvitationInfo
  setCardInfo?: (card: CardInfo) => void
  setInvitationInfo?: (info: InvitationInfo & { uid: number | string }) => void
  setShowModal?: (isShown: boolean) => void
}

/** What the call control of a lead does. */
export async function handleOnClick({
  id = 0,
  from = '',
  pingback = {},
  invitation_info = {},
  setCardInfo,
  setInvitationInfo,
  setShowModal,
}: Press) {
  // An id that is no number fails the comparison too, since NaN is not greater than 0.
  if (Object.keys(invitation_info).length === 0 || !(Number(id) > 0)) return
  const asked = loading('请求中...', handleInvitation(id, invitation_info.status, from))
  // A failure ends in the error handler, and without an answer the card and the status stay as
  // they were.
  const answer = await asked.catch(toast_error_handler)
  if (!answer) return
  const { card_info, update_info } = answer
  // The card is set before the sheet is opened, because the sheet takes its words and buttons from
  // it.
  if (card_info) setCardInfo?.(card_info)
  // An empty update is not passed on, as it would tell of a change without a status.
  if (update_info && !isEmptyObject(update_info)) setInvitationInfo?.({ uid: id, ...update_info })
  if (card_info?.type !== 'modal') return
  const shown = { target_type: 'modal_show', icon_status: update_info?.status, receiver_uid: id, fr: from }
  pingCall(shown, { back_type: card_info.type, ...pingback })
  setShowModal?.(true)
}
