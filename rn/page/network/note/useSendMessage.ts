/*
 * Sends the text of the note page by one of three ways: attached to a friend request by its
 * `taskid`, inside a new request, or as a direct message. `send` checks the text, then picks the
 * way. A direct message that cannot go out falls back to the note, and one that succeeds is
 * followed by the request only where `is_attach_force` is set. The route supplies the ids, and
 * success ends in closing the page or in `isSent`.
 */
import { useRef, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { directChatSent } from '@/core/events/directChatSent'
import { useSending } from '@/core/form/useSending'
import { readJson } from '@/core/host/Json'
import { showProgressUntil } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { addFriend } from '@/page/network/addFriend'
import { combineRetainReq } from '@/page/network/friend/combineRetainReq'
import { fastContactSent } from '@/page/network/friendBroadcasts'
import { uhSendJumpMember } from '@/page/network/note/memberPages'
import { addNote, greetCandidate, keepNote, sendFastContact } from '@/page/network/note/noteRequests'
import type { DirectMessageFacts } from '@/page/network/note/useData'
import { tellAsked } from '@/page/network/relations'

const route = record({
  taskid: text,
  u2: text,
  acc: text,
  search_value: text,
  from: text,
  extra: text,
  high_guide_scene: text,
})

export const longestNote = 50

interface Note {
  message: string
  /** The note goes out as a direct message. */
  is_select: boolean
  from_profile_visit_member?: string
  is_attach_force: boolean
  dcChatPreInfo?: DirectMessageFacts
}

/** What the member reads once the note has gone out, on its own or within a friend request. */
interface Outcome {
  note?: string
  request?: string
}

const progressText = '发送中...'

/** Sends the note of the page, and closes it. While `isSent`, it stays open for an offer. */
export function useSendMessage({
  message,
  is_select,
  from_profile_visit_member,
  is_attach_force,
  dcChatPreInfo = {},
}: Note) {
  const { react_id, auth_info } = usePageContext()
  const { taskid, u2 = '', acc, search_value, from, extra, high_guide_scene } = useRoute(route)
  const [isSent, setSent] = useState(false)
  // A friend request that failed after it is tried again without it: it would cost a second ticket.
  const isWritten = useRef(false)

  async function attachNote(outcome = '附言已发送') {
    if (!taskid) return toast('发送失败')
    // A note that stands in for a direct message never asks for an offer, even in the right scene.
    const hasOffer = !is_select && high_guide_scene === 'addfr_attach_success_search'
    const [, { high_value_guide }] = await showProgressUntil(
      progressText,
      combineRetainReq(high_guide_scene, hasOffer, react_id, addNote(taskid, message)),
    )
    // The page stays open and no success toast appears; the caller learns of it through `isSent`.
    if (high_value_guide?.show === 1) return setSent(true)
    goBack(react_id)
    setTimeout(() => toast(outcome), 100)
  }

  async function askWithNote(outcome = '好友申请发送成功') {
    try {
      await addFriend({
        u2,
        lv: 1,
        auth_info,
        fconf: AppConfig,
        acc: acc || search_value,
        from,
        intent_msg: message,
        have_intent_msg: true,
        extra: readJson(extra, {}),
      })
    } catch {
      // The page stays open with the note, so the member can send again.
      return toast('发送失败')
    }
    toast(outcome)
    tellAsked(u2)
    keepNote(message)
    goBack(react_id)
  }

  // An outcome may name one wording or none; what is undefined falls to the default of the
  // function chosen.
  const sendNote = ({ note, request }: Outcome = {}) => (is_attach_force ? askWithNote(request) : attachNote(note))

  async function writeDirectly() {
    const { isRecruitMem, remainTicket = 0, consumeTicket = 0 } = dcChatPreInfo
    // With 1 ticket left and 2 needed nothing is sent directly, and the note goes alone. Equal
    // numbers pass, as do missing ones, since both then count as 0.
    if (isRecruitMem && remainTicket < consumeTicket) {
      const missing = '立即沟通余额不足，请联系管理员添加'
      return sendNote({ note: `附言发送成功；${missing}`, request: `好友申请已发送；${missing}` })
    }

    const directMessage = { u2, text: message, from_profile_visit_member }
    const {
      ret,
      error_code,
      error_msg = '',
    } = await showProgressUntil(
      progressText,
      isRecruitMem ? greetCandidate(directMessage, dcChatPreInfo, auth_info.u) : sendFastContact(directMessage),
    )
    if (ret === 1) {
      // Set before the request starts: if `askWithNote` then fails, the next tap skips
      // `writeDirectly` and repeats the request alone.
      isWritten.current = true
      if (isRecruitMem) directChatSent.send({ uid: u2 })
      else fastContactSent.send({ u2 })
      return is_attach_force ? sendNote() : goBack(react_id, 0, `发送${isRecruitMem ? '立即沟通' : '极速联系'}成功`)
    }
    if (isRecruitMem) {
      if (error_msg) toast(error_msg)
      // No `request` wording is given, so a forced request reports its default text. An empty
      // `error_msg` is filtered out, which leaves no dangling separator.
      return sendNote({ note: ['附言发送成功', error_msg].filter(Boolean).join('；') })
    }
    if (error_code !== 30101) return sendNote()
    uhSendJumpMember()
    return sendNote({
      note: '附言发送成功；极速联系因余额不足发送失败',
      request: '好友申请已发送，极速联系因券不足未发送',
    })
  }

  const { isSending, send } = useSending(() => {
    if (!message) return toast('附言不能为空')
    // 50 passes and 51 is refused. `length` counts UTF-16 units, so many an emoji takes two.
    if (message.length > longestNote) return toast(`输入的内容超出${longestNote}字符`)
    return is_select && !isWritten.current ? writeDirectly() : sendNote()
  })
  return { send, isSending, isSent }
}
