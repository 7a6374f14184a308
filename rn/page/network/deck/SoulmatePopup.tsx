/*
 * Tells the member either that a like was returned or that the day is over. Both cases share one
 * modal and differ in texts, faces and where the main button leads: to the chat with the match, or
 * to the editor of the member's own card.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useShownInFront } from '@/core/page/useShownInFront'
import type { Match } from '@/page/network/deck/useSoulmateDay'

interface Props {
  /** Whom the member has found, or the end of the day. */
  content?: Match | 'end'
  isOpen: boolean
  /** The member's own. */
  avatar?: string
  onClose: () => void
}

const { Body, Faces, Words } = makeParts(tokens => ({
  Body: view({ alignItems: 'center', gap: 16, paddingVertical: 20, paddingHorizontal: 32 }),
  Faces: view({ flexDirection: 'row', gap: 12 }),
  Words: text({ fontSize: 15, lineHeight: 22, textAlign: 'center', color: tokens['common-secondary'] }),
}))

export function SoulmatePopup({ content, isOpen, avatar, onClose }: Props) {
  const context = usePageContext()
  const visible = useShownInFront(isOpen)
  // Missing content, as before the first opening, is treated like the end of the day. On closing,
  // the owner keeps the content, so a match does not turn into the other text while the popup
  // fades.
  const match = content === 'end' ? undefined : content
  const texts = match
    ? { title: '你们互相喜欢', okText: '发消息', cancelText: '继续看看' }
    : { title: '今天的人都看完了', okText: '完善我的名片', cancelText: '明天再来' }

  const goOn = () => {
    // The chat opens only if the host offers `chat`, otherwise the tap just closes the popup. A
    // missing `mid` is passed as null.
    if (match) KeltoNative.chat?.(match.mid ?? null, String(match.card.uid), false, null, false)
    else openRNPage(context, 'EditSoulmateInfo')
  }
  return (
    <PopupModal {...texts} visible={visible} showTitleLine={false} onOk={goOn} closeAfterOk onClose={onClose}>
      <Body>
        {match ? (
          <Faces>
            <Avatar shape="round" size={72} uri={avatar} />
            <Avatar shape="round" size={72} uri={match.card.avatar} />
          </Faces>
        ) : null}
        <Words>
          {match ? `你和${match.card.name || '对方'}都喜欢了对方，打个招呼吧` : '多写一点自己，明天遇见更合拍的人'}
        </Words>
      </Body>
    </PopupModal>
  )
}
