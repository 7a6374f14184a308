/*
 * Draws a pill that acts as soon as the finger is down instead of when it is lifted. A press with
 * a finger reports twice, on touch and on release, while a screen reader reports just the release.
 * A ref shared by both handlers keeps this to one action in either case.
 */
import { type ReactNode, useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  /** "secondary" is plain, anything else blue. */
  type?: string
  icon?: IconKind
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Until then a touch may be the beginning of a scroll. */
const pressDelay = 130

const { Pill, Label } = makeParts(tokens => ({
  Pill: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      height: 32,
      paddingHorizontal: 16,
      borderRadius: 16,
    },
    { isPrimary: { backgroundColor: tokens['common-main'] } },
  ),
  Label: text(
    { fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] },
    { isPrimary: { fontWeight: '500', color: tokens['common-text-white'] } },
  ),
}))

/** Acts when the finger goes down. */
export function OperateButton({ type, icon, onPress, style, children }: Props) {
  const { tokens } = useTheme()
  // A button without a type is blue as well.
  const isPrimary = type !== 'secondary'
  // Screen readers press without a finger.
  const hasActed = useRef(false)
  const touch = () => {
    hasActed.current = true
    onPress?.()
  }
  const press = () => {
    // With a finger, `touch` has set the flag, so the release does nothing but clear it. With a
    // screen reader the flag is still false, and the action runs here.
    if (!hasActed.current) onPress?.()
    hasActed.current = false
  }
  return (
    <Pill isPrimary={isPrimary} hitSlop={6} delayPressIn={pressDelay} onPressIn={touch} onPress={press} style={style}>
      {icon ? (
        <IconPicture kind={icon} size={14} color={tokens[isPrimary ? 'common-text-white' : 'common-secondary']} />
      ) : null}
      <Label isPrimary={isPrimary} numberOfLines={1}>
        {children}
      </Label>
    </Pill>
  )
}
