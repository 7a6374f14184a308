/*
 * Shows how far the phone invitation of a lead has come, and takes it further. A press asks the
 * server, whose answer may fill `card` and open the sheet; going on from there either calls the
 * number on the card or sends the invitation. New states are not kept here but sent as
 * `invitationChanged`, and the words on the button come from the lead's own `invitation_info`.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { KeltoNative } from '@/core/host/KeltoNative'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { ConfirmSheet } from '@/page/member/piece/ConfirmSheet'
import { type CardInfo, handleOnClick, sendInvitation } from '@/page/network/sale/invitation'
import type { Lead } from '@/page/network/sale/Lead'
import { getCallInfo } from '@/page/network/sale/leadActions'
import { invitationChanged } from '@/page/network/sale/leadNews'

interface Props {
  contact: Lead
  from?: string
  pingback?: object
}

const { Place, Words } = makeParts(tokens => ({
  Place: view({ alignItems: 'center', gap: 4, width: 80 }),
  Words: text({ fontSize: 10, lineHeight: 14, textAlign: 'center', color: tokens['common-tertiary'] }),
}))

/** To invite, and to call who has agreed. */
const canBeCalled = [1, 5]

/** Asks the lead for a phone call, and says how far that has come. */
export function CallControl({ contact, from, pingback }: Props) {
  const { id = 0, invitation_info } = contact
  const [card, setCardInfo] = useState<CardInfo>({})
  const [isShown, setShowModal] = useState(false)
  const { send: press } = useSending(() =>
    handleOnClick({
      ...{ id, from, pingback, invitation_info, setCardInfo, setShowModal },
      setInvitationInfo: invitationChanged.send,
    }),
  )
  // Unlike the first press, this one has its reply to read itself: success shows the card's text
  // if there is one and may stay silent, a refusal shows at least the standard words.
  const { send: invite } = useSending(async () => {
    const sent = sendInvitation(id, invitation_info?.status ?? 0, from)
    const { ret, msg, update_info, card_info } = await loading('请求中...', sent)
    if (update_info) invitationChanged.send({ uid: id, ...update_info })
    const words = ret === 1 ? card_info?.text : msg || '操作失败，请稍后重试'
    if (words) toast(words)
  })

  const { status = 0, title, desc } = getCallInfo(invitation_info ?? {})
  // Has to stand below the hooks, which must run in the same order on each render.
  if (!title) return null

  const { text, buttons = [] } = card
  // With two buttons the first becomes the cancel text and the last goes on. A single button is
  // the one that goes on, and the cancel text is empty.
  const last = buttons.at(-1)
  const goOn = () => {
    // Once the sheet is closed, a late press on its button neither calls nor invites.
    if (!isShown) return
    setShowModal(false)
    if (last?.phone) KeltoNative.call_phone?.(last.phone)
    else invite()
  }
  return (
    <Place>
      <Button
        type={canBeCalled.includes(status) ? 'button_xs_fixed_blue_round' : 'button_xs_fixed_gray_round'}
        onClick={press}
      >
        {title}
      </Button>
      <Words>{desc}</Words>
      {last ? (
        <ConfirmSheet
          is_show={isShown}
          title={text}
          button_length={Math.min(buttons.length, 2)}
          cancel_text={buttons.length > 1 ? buttons[0]?.text : ''}
          ok_text={last.text}
          clickOK={goOn}
          changeIsShow={setShowModal}
        />
      ) : null}
    </Place>
  )
}
