/*
 * Draws the button by which a recruiter reaches a talent, and carries out its press.
 * `getButtonType` turns the talent and the viewer into one type, which picks the label, the look
 * and the action; without a type there is no button. A press reads the facts of the list, records
 * the click, and then opens a message box, a chat, a fast contact or the member centre. The
 * allowance of chats and the dialog about it belong to the list, so its cards share them.
 */
import { observer } from 'mobx-react-lite'
import type { StyleProp, ViewStyle } from 'react-native'
import { Button } from '@/components/button/Button'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { parse_json_info2 } from '@/core/request/readReply'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping as track } from '@/core/tracking/ping'
import { openMessageBox, openTalentChat } from '@/page/recruit/contact/openTalentChat'
import type { CardPlace } from '@/page/recruit/contact/talentRecords'
import { openRecruiterPage } from '@/page/recruit/openRecruiterPage'
import { type ContactButtonType, getButtonType } from '@/page/recruit/talent/getButtonType'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

interface Props extends CardPlace {
  item: TalentItem
  cardScene?: string
  isV41?: boolean
  /** The list's own, unless the card goes another way. */
  communicateNowCommercializeSwitch?: number
  /** Where a chat that is known to have begun goes on without asking the server. */
  onContinueChat?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * A new type does not compile until it has a label here and an action in `press`.
 */
const labels: Record<ContactButtonType, string> = {
  send_message: '发消息',
  immediate_dc: '立即沟通',
  al_dc: '继续沟通',
  fast_contact: '极速联系',
  al_fc: '继续沟通',
  new_direct_chat: '立即沟通',
  al_new_dc: '继续沟通',
}

/**
 * `Number` accepts both 2 and '2'; an undefined switch becomes NaN and so counts as unpaid.
 */
const isPaidMode = (value: unknown) => Number(value) === 2
const usualFastSource = 'new_tab_excellent_card'

/** The way to a talent that the two have: a message, a chat that begins or goes on, or a fast contact. */
export const TalentContactButton = observer(function TalentContactButton({
  item,
  page,
  item_no,
  cardScene,
  isV41 = false,
  communicateNowCommercializeSwitch,
  onContinueChat,
  style,
}: Props) {
  const context = usePageContext()
  const list = useTalentList()
  // Reading the facts while drawing lets the observer follow the list's switches, so a
  // `disableDCChat` that arrives late draws the button anew.
  const viewer = { u: context.auth_info.u, disableDCChat: list.facts().disableDCChat }
  // The hooks stand above the early return because React needs them in the same order at each
  // render.
  const type = getButtonType(watchRecord(item), viewer)
  if (!type) return null
  const { uid } = item

  const press = () => {
    // Read again at the press, so that the current position and scene count rather than those of
    // the last drawing.
    const facts = list.facts()
    const { pingScene = '', pingData = {}, sid = '', fr, goFastFr = usualFastSource } = facts
    // An applicant is written to about the position that they want.
    const { jid = '', ejid = '' } = (item.jid ? item : facts.position) ?? {}
    const own = { u2: uid, page_no: page ?? '', type, from: 'job_talent_signal_card' }
    const common = (name: string, fields: object = {}) =>
      track(name, {
        u2: uid,
        page_no: page ?? '',
        fr,
        card_scene: cardScene,
        type,
        scene: pingScene,
        ...pingData,
        ...fields,
      })
    // `pingData` comes last here and wins over the fields, while in `common` the fields win. An
    // `eventName` in it replaces the name of each record sent this way; `action_type` then tells
    // them apart.
    const named = (name: string, fields: object) =>
      track(pingData.eventName || name, { ...own, ...fields, ...pingData })
    named('job_talent_signal_card_button_click', { action_type: 'button_click', sid })

    const sendMessage = () => {
      common('jobs_candidate_card_send_friend_msg')
      named('job_talent_signal_send_message', { action_type: 'im_send_message', page_no: page, page_position: item_no })
      openMessageBox(context, { id: uid, fr: 'job_excellent_list' })
    }
    /** Answers whether the seat has used up today's chats. */
    const isUsedUp = () => {
      // A list that has said nothing of its allowance lets the chat through. With `canSend` false
      // and an empty tip the dialog says 今日沟通次数已用完.
      const { canSend = true, limitTip } = list.allowance()
      if (!canSend) list.showChatLimit({ info: { content: { main: limitTip || '今日沟通次数已用完' }, footer: {} } })
      return !canSend
    }
    // The order matters: a chat known to have begun needs no allowance, and `al_dc` with none left
    // must reach the message box before `isUsedUp` would stop it. With allowance left, `al_dc`
    // goes through `openTalentChat` like a new chat.
    const chat = () => {
      if (item.has_direct_oppo && onContinueChat) return onContinueChat()
      // One that has begun goes on without another.
      if (type === 'al_dc' && list.allowance().canSend === false) {
        return openMessageBox(context, { id: uid, from: pingScene })
      }
      if (isUsedUp()) return
      // `chat` may replace the two fields before it, and `pingData` is spread again so that it
      // still has the last word.
      const onBegun = (chat: object) => {
        common('jobs_candidate_card_dc_chat')
        common(pingData.eventName || 'job_talent_signal_direct_chat_success', {
          action_type: 'direct_chat_success',
          from: 'job_talent_signal_card',
          ...chat,
          ...pingData,
        })
      }
      openTalentChat({ page: context, talent: item, ejid, fr: pingScene, showLimit: list.showChatLimit, onBegun })
    }
    const newChat = () => {
      common('recruiter_new_dc_btn_click', { fr: pingScene, type: 6 })
      // Only a chat that begins needs allowance; `al_new_dc` passes even when none is left. The
      // record above counts presses, including those stopped here.
      if (type === 'new_direct_chat' && isUsedUp()) return
      const query = { fr: pingScene, u2: uid, jid, isV41: Number(isV41) }
      openRecruiterPage('jobs/b/new_direct_chat', query, { title: '招聘立即沟通', flag: true })
    }
    const fastContact = async () => {
      common('jobs_candidate_card_fast_contact')
      named('job_talent_signal_card_button_click_fast_contact', { action_type: 'fast_contact', fr })
      // The button's own switch goes first, and `??` lets a 0 given there turn the paid mode off
      // in a list that says 2. The server is asked about membership in paid mode only.
      const isPaid = isPaidMode(communicateNowCommercializeSwitch ?? facts.communicateNowCommercializeSwitch)
      if (isPaid && (await needsMembership(ejid, goFastFr))) {
        return openRecruiterPage(
          'uh_memlist',
          { fr: facts.jumpMemberCenterFr, target_mem_id: 5 },
          { title: '会员中心' },
        )
      }
      const { disableDCChat, fastContactFromForDisableDCChat } = facts
      // With `goFastFr` 'fast' a paid contact sends from=fast and fr=fast. Unpaid, with
      // `pingScene` 'list' and direct chat not disabled, it sends from=list and still fr=fast.
      const from = isPaid ? goFastFr : (disableDCChat && fastContactFromForDisableDCChat) || pingScene
      openRecruiterPage('uh_chat', { u2: uid, from, fr: goFastFr, jid }, { title: '极速联系', flag: false })
    }
    const actions: Record<ContactButtonType, () => unknown> = {
      send_message: sendMessage,
      immediate_dc: chat,
      al_dc: chat,
      // A fast contact may have to wait for `needsMembership` before it knows which page to open.
      fast_contact: () => openAfterAsking('fast contact', fastContact),
      al_fc: () => openAfterAsking('fast contact', fastContact),
      new_direct_chat: newChat,
      al_new_dc: newChat,
    }
    actions[type]()
  }
  // Blue marks the two types that begin a direct chat; a fast contact is grey like the chats that
  // go on.
  const look =
    type === 'immediate_dc' || type === 'new_direct_chat' ? 'button_s_exact_blue_round' : 'button_s_exact_gray_round'
  return (
    <Button type={look} pressThrottle={500} onClick={press} style={style}>
      {labels[type]}
    </Button>
  )
})

/** Whether no free contact is left. Where that cannot be found out, the page itself says so. */
const needsMembership = (ejid: string, fr: string) =>
  showProgressWithDefaultTips(workbenchGet('sdk/jobs/can_free_fc', { ejid, fr }, { read: parse_json_info2 }))
    .then(readAs(record({ to_member_center: flag, data: record({ to_member_center: flag }) })))
    .then(({ to_member_center, data }) => Boolean(to_member_center ?? data?.to_member_center))
    .catch(() => false)
