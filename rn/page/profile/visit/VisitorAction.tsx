/*
 * Draws the right column of a visitor's card: a line with the time or the state of a friend
 * request, and at most one button. A hook gathers the handlers of the other hooks and picks the
 * first action whose condition holds, as a tuple; the component turns that into label, colours and
 * tap. A successful friend request changes the card in the store, and this observer then picks
 * anew.
 */
import { observer } from 'mobx-react-lite'
import { useTheme } from '@/components/theme/useTheme'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { formatVisitTime } from '@/page/profile/limit/visitTime'
import { useAcceptClick } from '@/page/profile/visit/useAcceptClick'
import { useAddFriend } from '@/page/profile/visit/useAddFriend'
import { useHandleCardPress } from '@/page/profile/visit/useHandleCardPress'
import { useInvisibleBtn } from '@/page/profile/visit/useInvisibleBtn'
import { useSendMessage } from '@/page/profile/visit/useSendMessage'
import { useSpeedContact } from '@/page/profile/visit/useSpeedContact'
import { useVisitorRules } from '@/page/profile/visit/useVisitorBlurState'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'
import {
  ActionButton,
  ActionButtonText,
  ActionContainer,
  COLORS,
  VisitTime,
  VisitTimeContainer,
} from '@/page/profile/visit/visitorParts'

/**
 * Leaving out the third item gives the filled button with white text; true gives the pale ground
 * with blue text.
 */
type Action = readonly [label: string, act: () => void, isQuiet?: boolean]

/** What the viewer can do about a visitor next. */
function useAction(isHidden: boolean): Action | undefined {
  const { card } = useVisitorContext()
  const { isVisitorUnlockLocked } = useVisitorRules()
  const { handleCardPress } = useHandleCardPress()
  const { isInvisibleBtn, buttonText, jumpToMember } = useInvisibleBtn()
  const { handleAccept } = useAcceptClick()
  const { handleAddFriend } = useAddFriend()
  const { handleSendMessage } = useSendMessage()
  const { showSpeedContact, isRecruitMem, handleSpeedContact, handleDirectChat } = useSpeedContact()

  // The order of these tests is the rule, and the first match wins. The hooks above run before it
  // because React needs the same hooks on each render. A locked visitor comes first, so neither
  // messages nor requests are offered before the unlock.
  if (isVisitorUnlockLocked) return ['解锁', handleCardPress]
  if (isHidden) return [buttonText || '看看是谁', () => jumpToMember('visit_history_see_who')]
  if (isInvisibleBtn) return [buttonText, () => jumpToMember('visit_history_invisible')]
  // This stands before the requests: a visitor at dist 1, or one already written to, gets the
  // message button even if a request is still marked on the card.
  if (card.card.dist === 1 || card.is_chat_before) return ['发消息', handleSendMessage, true]
  if (card.frHeWantMe) return ['通过', handleAccept]
  if (isRecruitMem) return ['立即沟通', handleDirectChat]
  if (!card.frMeWantHe) return ['加好友', handleAddFriend]
  // Reached when the viewer has already asked. With dist 2, nothing written, frMeWantHe true and
  // no speed contact the result is undefined, and the column shows the line without a button.
  return showSpeedContact ? ['极速联系', handleSpeedContact, true] : undefined
}

/** The right column: when it was, and a button. */
export const VisitorAction = observer(function VisitorAction({ isHidden }: { isHidden: boolean }) {
  const { isDark, tokens } = useTheme()
  const { card } = useVisitorContext()
  const [label, act, isQuiet] = useAction(isHidden) ?? []
  // Whoever taps again while an unlock is on its way asks nobody to be friends.
  const tap = useDeliberateTap(label, () => act?.())
  const blue = isDark ? tokens['common-blue'] : COLORS.buttonBlue
  const ground = isDark ? tokens['common-main'] : blue
  // Hidden visitors keep their visit time here, so a pending request does not show on a card that
  // is still covered.
  const isWaiting = !isHidden && card.frMeWantHe && card.card.dist !== 1
  return (
    <ActionContainer>
      <VisitTimeContainer>
        <VisitTime>{isWaiting ? '已申请好友' : formatVisitTime(card.visit_time)}</VisitTime>
      </VisitTimeContainer>
      {label ? (
        <ActionButton
          hitSlop={6}
          pressThrottle={1000}
          bgColor={isQuiet ? tokens['common-blue-bg'] : ground}
          onPress={event => {
            // The button lies inside the touchable card; the event is stopped so that the tap does
            // not count as one on the card as well.
            event.stopPropagation()
            tap()
          }}
        >
          <ActionButtonText textColor={isQuiet ? blue : '#fff'}>{label}</ActionButtonText>
        </ActionButton>
      ) : null}
    </ActionContainer>
  )
})
