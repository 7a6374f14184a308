/*
 * Draws a round phone button for a talent and hands its tap to askForPhone. The look stands apart
 * from the decision: PhoneMark only turns a status into an icon and a tint, so PhoneOrConsultation
 * can use it with another tap, while PhoneButton reads the record, decides whether there is
 * anything to draw and gathers what the request needs.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { askForPhone, type PhoneVariant } from '@/page/recruit/contact/askForPhone'
import type { CardPlace } from '@/page/recruit/contact/talentRecords'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'
import { callIcon, isCallable } from '@/page/recruit/virtualPhone/callLook'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

interface Props extends CardPlace {
  item: TalentItem
  variant?: PhoneVariant
}

const { Round, Icon } = makeParts(tokens => ({
  Round: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Icon: image(
    { width: 16, height: 16, tintColor: tokens['common-primary'] },
    { isOff: { tintColor: tokens['common-disabled'] } },
  ),
}))

interface MarkProps {
  /**
   * May be undefined: PhoneOrConsultation draws the mark even where the record has no status yet.
   */
  status?: VirtualPhoneStatus
  onPress: () => void
}

export const PhoneMark = ({ status, onPress }: MarkProps) => (
  <Round accessibilityRole="button" accessibilityLabel="打电话" hitSlop={8} onPress={onPress}>
    <Icon source={callIcon(status)} isOff={!isCallable(status)} />
  </Round>
)

/** Asks for a talent's phone. It is there once the server has told how the talent can be phoned. */
export const PhoneButton = observer(function PhoneButton({ item, variant, ...place }: Props) {
  const context = usePageContext()
  const list = useTalentList()
  const { uid, virtualPhonebtnStatus: status } = watchRecord(item)
  // Stays below the hooks, since their order has to be the same on each render. The member's own
  // record gets no button.
  if (!status || isSameId(uid, context.auth_info.u)) return null
  // After item and variant are taken out, the rest of the props is the CardPlace, which goes on
  // whole.
  return <PhoneMark status={status} onPress={() => askForPhone({ context, talent: item, list, variant, ...place })} />
})
