/*
 * Draws a line of text with a button to subscribe and, if wanted, a cross to close. The card holds
 * no state and does not hide itself: taps go to `onSubscribe` and `onClose`, and the owner takes
 * the card away.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'

interface Props {
  onSubscribe: (react_id: string) => void
  text?: string
  /**
   * The cross depends on this alone; passing `onClose` does not bring it up.
   */
  showClose?: boolean
  onClose?: () => void
}

/**
 * The button's radius of 13 is half its height of 26, which makes the ends round.
 */
const { Row, Invitation, Subscribe, SubscribeText, Close } = makeParts((tokens, isDark) => {
  const blue = isDark ? tokens['common-blue'] : '#1963FF'
  return {
    Row: view({
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingHorizontal: 16,
      paddingVertical: 8,
      backgroundColor: tokens['common-blue-bg'],
    }),
    Invitation: text({ flex: 1, fontSize: 12, lineHeight: 17, color: blue }),
    Subscribe: touchable({
      justifyContent: 'center',
      height: 26,
      paddingHorizontal: 12,
      borderRadius: 13,
      backgroundColor: tokens['common-main'],
    }),
    SubscribeText: text({ fontSize: 12, fontWeight: '600', color: tokens['common-text-white'] }),
    Close: touchable({}),
  }
})

/** Invites the member to be told of what is new. When it shows, and what a subscription is, its owner knows. */
export function SubscribeNoticeCard({
  onSubscribe,
  text = '订阅通知，第一时间获取热点动态',
  showClose = false,
  onClose,
}: Props) {
  // The id of the page around the card goes along with the tap, so the owner need not know where
  // the card stands.
  const { react_id } = usePageContext()
  // The cross is 12 wide, and `hitSlop` adds 10 on either side, so taps count over a width of 32.
  return (
    <Row>
      <Invitation>{text}</Invitation>
      <Subscribe pressThrottle={1000} onPress={() => onSubscribe(react_id)}>
        <SubscribeText>去订阅</SubscribeText>
      </Subscribe>
      {showClose ? (
        <Close accessibilityLabel="关闭" hitSlop={10} onPress={onClose}>
          <IconPicture kind="close" size={12} color="#999EAA" />
        </Close>
      ) : null}
    </Row>
  )
}
