/*
 * Builds title bar buttons as plain functions that return elements, so that they fit a bar's
 * `renderLeft` and `renderRight`. Both round buttons share one drawing and differ in margin and
 * defaults: the left one falls back to the back arrow and takes its name from its picture, the
 * right one draws nothing without a picture. The pair of icons is made in two steps, first from
 * its pictures and handlers, then from what the bar passes as it draws.
 */
import type { GestureResponderEvent, ImageSourcePropType, StyleProp, ViewStyle } from 'react-native'
import { BarSide } from '@/components/bar/BarFrame'
import { NAVI_BAR_V6_LEFT_BACK_ARROW_ICON_URL, NAVI_BAR_V6_LEFT_CLOSE_ICON_URL } from '@/components/bar/barPictures'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'

interface RoundButton {
  /**
   * Laid over the button's own margin, so a margin given here wins.
   */
  style?: StyleProp<ViewStyle>
  /** An address, or any other source of a picture. */
  icon?: string | ImageSourcePropType
  onPress?: () => void
  /** Names the picture for screen readers. */
  label?: string
}

/**
 * In dark mode the picture is tinted to stand out from the card ground; in light mode it keeps its
 * own colours on white.
 */
const { Circle, Sign } = makeParts((tokens, isDark) => ({
  Circle: touchable({
    ...{ width: 36, height: 36, borderRadius: 36, overflow: 'hidden' },
    backgroundColor: isDark ? tokens['bg-card'] : '#FFFFFF',
  }),
  Sign: image({ width: '100%', height: '100%', tintColor: isDark ? tokens['common-primary'] : undefined }),
}))

const roundButton = ({ style, icon, onPress, label }: RoundButton, margin: ViewStyle) => (
  <Circle style={[margin, style]} hitSlop={4} accessibilityLabel={label} onPress={onPress}>
    <Sign source={typeof icon === 'string' ? { uri: icon } : icon} />
  </Circle>
)

/** The round button at the left end of a title bar. */
export const getV6LeftButtonWithIconUrl = ({
  icon = NAVI_BAR_V6_LEFT_BACK_ARROW_ICON_URL,
  label = icon === NAVI_BAR_V6_LEFT_CLOSE_ICON_URL ? '关闭' : '返回',
  ...button
}: RoundButton = {}) => roundButton({ icon, label, ...button }, { marginLeft: 6 })

/** The same at the right end. */
export const getV6RightButtonWithIconUrl = (button: RoundButton) =>
  button.icon ? roundButton(button, { marginRight: 6 }) : null

interface TwoIcons {
  /**
   * Asked at each drawing with what the bar passes, so the picture may change along with it.
   */
  getIcon1: (shouldShowAll: boolean, opacity: number) => ImageSourcePropType
  getIcon2: (shouldShowAll: boolean, opacity: number) => ImageSourcePropType
  /**
   * Gets the bar's `openMenu` beside the event, so that a tap on the icon can open the menu.
   */
  onPress1?: (event: GestureResponderEvent, openMenu: () => void) => void
  onPress2?: (event: GestureResponderEvent, openMenu: () => void) => void
  /** Name the pictures for screen readers. */
  label1?: string
  label2?: string
}

/** Gives a title bar's `renderRight` that draws two icons. */
export const getRenderTwoIcons =
  ({ getIcon1, getIcon2, onPress1, onPress2, label1, label2 }: TwoIcons) =>
  (shouldShowAll: boolean, opacity: number, openMenu: () => void) => (
    <BarSide>
      <ImageIcon
        source={getIcon1(shouldShowAll, opacity)}
        label={label1}
        onPress={event => onPress1?.(event, openMenu)}
      />
      <ImageIcon
        source={getIcon2(shouldShowAll, opacity)}
        label={label2}
        onPress={event => onPress2?.(event, openMenu)}
      />
    </BarSide>
  )
