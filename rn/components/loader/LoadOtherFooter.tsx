/*
 * Ends a list with one of three things: a spinner, a line saying there is no more, or a button
 * that asks for another list. `loading` outranks the offer, and the offer outranks `hasMore`.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { StatusLoader } from '@/components/loader/StatusLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'

interface Props {
  style?: StyleProp<ViewStyle>
  loading?: boolean
  /**
   * Counts only while `canLoadOther` is off. It then shows the spinner in place of the closing
   * words, even if `loading` is false.
   */
  hasMore?: boolean
  /** Whether another list may follow this one. */
  canLoadOther?: boolean
  noMoreText?: string
  loadOtherText?: string
  loadOther?: () => void
}

const { Footer, Other, Line, Arrow } = makeParts(tokens => ({
  Footer: view({
    flexDirection: 'row',
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    height: isIOS() ? 60 : 80,
  }),
  Other: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: '100%' }),
  Line: text({ fontSize: 12, color: tokens['common-secondary'] }),
  Arrow: view({ marginLeft: 4 }),
}))

const imageStyle = { width: 17, height: 17 }

/** The end of a list after which one of another kind may be asked for. */
export function LoadOtherFooter({
  style,
  loading,
  hasMore,
  canLoadOther,
  noMoreText = '暂无更多',
  loadOtherText = '查看更多沟通记录',
  loadOther,
}: Props) {
  const { tokens } = useTheme()
  // While `loading` is true the button is not drawn, so it cannot be pressed again. With
  // `canLoadOther` and `hasMore` both true and `loading` false, this is passed over and the offer
  // appears.
  if (loading || !canLoadOther) {
    return (
      <Footer style={style}>
        {loading || hasMore ? <StatusLoader status="fetching" imageStyle={imageStyle} /> : <Line>{noMoreText}</Line>}
      </Footer>
    )
  }
  return (
    <Footer style={style}>
      <Other onPress={loadOther}>
        <Line>{loadOtherText}</Line>
        <Arrow>
          <IconPicture kind="down" size={12} color={tokens['common-secondary']} />
        </Arrow>
      </Other>
    </Footer>
  )
}
