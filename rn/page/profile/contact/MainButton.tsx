/*
 * Draws one pill-shaped button with an optional icon or animation and an optional text. Colours
 * come from the props where given and from the theme otherwise. The final ground is worked out
 * first, because the colour shown while pressed depends on it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AnimationPlayer } from '@/components/motion/AnimationPlayer'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { Pill, PillButton, PillIcon, PillText, pillGround } from '@/page/profile/contact/pillParts'
import chat from '@/resource/kit/animation/chat.json'

interface Props {
  text?: string
  textColor?: string
  /** "lottie" plays the bar's animation once. */
  iconUrl?: string
  backgroundColor?: string
  onClick?: () => void
  marginLeft?: number
  style?: StyleProp<ViewStyle>
  hideShadow?: boolean
}

/** The ground of what the bar is there for. */
export const strong = '#383A4C'

/** A button of the bar below a profile. */
export function MainButton({
  text,
  textColor,
  iconUrl,
  backgroundColor,
  onClick,
  marginLeft,
  style,
  hideShadow = false,
}: Props) {
  const { tokens, isDark } = useTheme()
  const ink = textColor ?? tokens['common-primary']
  // Later entries win, so a backgroundColor in style replaces the one from the prop. An empty
  // backgroundColor falls back to the pill's ground.
  const look = StyleSheet.flatten([
    { backgroundColor: backgroundColor || pillGround(tokens, isDark), marginLeft },
    style,
  ])
  // The pressed colour is chosen by comparing strings with strong. The same colour spelled in
  // small letters, '#383a4c', would not match and would get the pale pressed colour on a dark
  // ground.
  return (
    <Pill raised={!hideShadow} style={look}>
      <PillButton
        onClick={onClick}
        pressedColor={look.backgroundColor === strong ? '#606170' : pillGround(tokens, isDark)}
      >
        {iconUrl === 'lottie' ? (
          <AnimationPlayer source={chat} autoPlay style={square(38)} />
        ) : iconUrl ? (
          <PillIcon source={{ uri: iconUrl }} tintColor={ink} />
        ) : null}
        {text ? (
          <PillText numberOfLines={1} style={{ color: ink }}>
            {text}
          </PillText>
        ) : null}
      </PillButton>
    </Pill>
  )
}
