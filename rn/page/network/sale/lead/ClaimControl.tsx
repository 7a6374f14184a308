/*
 * Offers to claim a lead, or to release one already claimed, as a picture with words or as a
 * button. `useClaim` supplies the press, the sending state and the question to confirm, and is
 * given `onFollowAction` as the work to do. Both looks share that press, so `btn_type` changes the
 * drawing and not the behaviour.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import type { ButtonType } from '@/components/button/ButtonType'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { Lead } from '@/page/network/sale/Lead'
import { FollowStateButton } from '@/page/network/sale/lead/FollowStateButton'
import { LeadPoolConfirmModal } from '@/page/network/sale/lead/LeadPoolConfirmModal'
import { useClaim } from '@/page/network/sale/lead/useClaim'
import { getFollowInfo, onFollowAction } from '@/page/network/sale/leadActions'

interface Props {
  contact: Lead
  from?: string
  mui_type?: ButtonType
  mui_style?: StyleProp<ViewStyle>
  /** "icon" draws a picture above the words, anything else a button. */
  btn_type?: string
}

const { Pictured, Words } = makeParts(tokens => ({
  Pictured: touchable({ alignItems: 'center', gap: 2, minWidth: 44 }),
  Words: text({ fontSize: 11, lineHeight: 15, color: tokens['common-secondary'] }),
}))

/** Claims the lead or releases it. */
export function ClaimControl({ contact, from, mui_type, mui_style, btn_type }: Props) {
  // A lead without the flag counts as not claimed.
  const is_follow = Boolean(contact.is_follow)
  // The inner `is_follow` is the one that `useClaim` passes in, and hides the outer one of the
  // same name.
  const { isSending, press, modal } = useClaim(contact, is_follow =>
    onFollowAction({ uid2: contact.id, is_follow, from }),
  )
  const { tokens } = useTheme()
  const { icon, title } = getFollowInfo({ is_follow })
  // The question is drawn beside either look while `modal` is set. The button shows that an answer
  // is on its way; the picture does not.
  return (
    <>
      {btn_type === 'icon' ? (
        <Pictured hitSlop={8} onPress={press}>
          <IconPicture kind={icon} size={20} color={tokens['common-blue']} />
          <Words>{title}</Words>
        </Pictured>
      ) : (
        <FollowStateButton
          is_follow={is_follow}
          title={title}
          mui_type={mui_type}
          mui_style={mui_style}
          sending={isSending}
          onClick={press}
        />
      )}
      {modal ? <LeadPoolConfirmModal {...modal} /> : null}
    </>
  )
}
