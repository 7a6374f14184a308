/*
 * Draws a picture, the words of the tips and, where given, a button and a cross in one row. It
 * holds no state: HomeTips passes in the tips and what each tap does. Without words nothing is
 * drawn, even if there is a button.
 */
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { HotListTips } from '@/page/content/feed/home/homeRequests'
import hot from '@/resource/feed/mark/hot.png'

interface Props {
  info?: HotListTips
  /**
   * The button is drawn if the tips have one, whether or not this is given.
   */
  onPressBtn?: () => void
  /** Without it the member cannot close the bar. */
  onPressClose?: () => void
}

/**
 * The padding of Close widens the touch area of the 12 wide icon to 32, and the negative margin
 * takes the same room back, so the row does not grow.
 */
const { Bar, Sign, Words, Close } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Sign: image({ width: 20, height: 20 }),
  Words: text({ flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Close: touchable({ margin: -10, padding: 10 }),
}))

/** An offer above a feed. */
export function HotListTipsBar({ info: { text: words, button } = {}, onPressBtn, onPressClose }: Props) {
  // The hook stands before the early return, since hooks must run in the same order on each
  // render.
  const { tokens } = useTheme()
  if (!words) return null
  return (
    <Bar>
      <Sign source={hot} />
      <Words numberOfLines={2}>{words}</Words>
      {button ? (
        <Button type="button_s_exact_blue_round" onPress={onPressBtn}>
          {button.text || '开启'}
        </Button>
      ) : null}
      {onPressClose ? (
        <Close accessibilityLabel="关闭" onPress={onPressClose}>
          <IconPicture kind="close" size={12} color={tokens['common-tertiary']} />
        </Close>
      ) : null}
    </Bar>
  )
}
