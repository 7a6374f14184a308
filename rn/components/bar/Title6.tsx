import type { StyleProp, ViewStyle } from 'react-native'
import { NAVI_BAR_V6_LEFT_CLOSE_ICON_URL } from '@/components/bar/barPictures'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarProps } from '@/components/bar/FadingTitleBarProps'
import { getV6LeftButtonWithIconUrl } from '@/components/bar/roundBarButton'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/** What is set beside these goes to the fading title bar, over what is set here. */
interface Props extends Omit<FadingTitleBarProps, 'style'> {
  style?: StyleProp<ViewStyle>
  leftUrl?: string
  /** None when it is empty. */
  rightText?: string
  onPressRight?: () => void
  /** In the place of closing the page, or of ending the step of a guide. */
  onPressLeft?: () => void
  /** Whose close it is, for tracking. */
  parentName?: string
}

const { Frame, Pill, PillText } = makeParts(tokens => ({
  Frame: view({ paddingBottom: 8 }),
  Pill: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 28,
    marginRight: 6,
    borderRadius: 14,
    backgroundColor: tokens['bg-card'],
  }),
  PillText: text({ fontSize: 13, fontWeight: '500', color: tokens['common-primary'] }),
}))

/** The title bar of profile and guide pages, with a round button on the left and a text button on the right. */
export function Title6({
  style,
  leftUrl = NAVI_BAR_V6_LEFT_CLOSE_ICON_URL,
  rightText = '保存',
  onPressRight,
  onPressLeft,
  parentName,
  ...bar
}: Props) {
  const { isDark, tokens } = useTheme()
  const close = useGuideStepClose({ parentName })
  const leave = onPressLeft ?? (() => close({ closeByDone: false, from: 'Title6' }))
  return (
    <Frame style={style}>
      <FadingTitleBar
        transparentStatusBarBg
        fullMode
        scrollY={0}
        getTitleColor={() => (isDark ? tokens['common-primary'] : '#1C1E21')}
        renderLeft={() => getV6LeftButtonWithIconUrl({ icon: leftUrl, onPress: leave })}
        renderRight={() =>
          rightText ? (
            <Pill hitSlop={6} onPress={onPressRight}>
              <PillText numberOfLines={1}>{rightText}</PillText>
            </Pill>
          ) : null
        }
        {...bar}
      />
    </Frame>
  )
}
