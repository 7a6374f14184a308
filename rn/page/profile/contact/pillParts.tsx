/*
 * Holds the look of the buttons below a profile and the pressable that goes inside them. A pill is
 * a row that clips its content, so the pressed colour of a button follows the round ends. Several
 * buttons can lie in one pill, with a line between them, and share its width.
 */
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { KTTouchableHighlight } from '@/components/touch/KTTouchableHighlight'
import type { ThemeTokens } from '@/core/theme/Theme'
import { useTapOnce } from '@/core/util/useTapOnce'

/** What a pill lies on unless its owner says otherwise. */
export const pillGround = (tokens: ThemeTokens, isDark: boolean) => tokens[isDark ? 'tag-filter-bg' : 'bg-card']

/** What the buttons below a profile are made of. */
export const { Pill, PillIcon, PillText, PillLine } = makeParts((tokens, isDark) => ({
  Pill: view(
    {
      flexGrow: 1,
      flexShrink: 1,
      flexDirection: 'row',
      height: 48,
      borderRadius: 24,
      overflow: 'hidden',
      backgroundColor: pillGround(tokens, isDark),
    },
    { raised: { boxShadow: '0 2px 10px rgba(21, 22, 31, 0.1)' } },
  ),
  PillIcon: image({ width: 16, height: 16, marginRight: 5 }),
  PillText: text({ flexShrink: 1, fontSize: 14, fontWeight: '500', color: tokens['common-primary'] }),
  PillLine: view({ alignSelf: 'center', width: 1, height: 16, backgroundColor: tokens['common-border'] }),
}))

interface Props {
  /**
   * Without one the button is disabled and takes no press.
   */
  onClick?: () => void
  /** Without one the pill looks as before. */
  pressedColor?: string
  /**
   * Comes after `fill`, so it can override how the button shares the row.
   */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The part of a pill that can be pressed. */
export const PillButton = ({ onClick, pressedColor = 'transparent', style, children }: Props) => (
  <KTTouchableHighlight
    underlayColor={pressedColor}
    disabled={!onClick}
    onPress={useTapOnce(() => onClick?.())}
    style={[fill, style]}
  >
    <View style={content}>{children}</View>
  </KTTouchableHighlight>
)

/**
 * No basis is set, so buttons start from the width of their content and share what is left of the
 * row equally.
 */
const fill = { flexGrow: 1, flexShrink: 1 } as const
/**
 * Takes the whole height of the button and centres icon and text in it.
 */
const content = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 8,
} as const
