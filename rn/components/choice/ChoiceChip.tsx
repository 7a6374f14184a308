import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

export interface ChipLook {
  /** One takes the place of the other. */
  isSingle?: boolean
  /** 36 high, or 30, or 28. */
  size?: 'l' | 'm' | 's'
  /** Lies on the ground of a page, not on that of a card. */
  onPage?: boolean
  /** Long words are cut there. Else all of them can be read. */
  numberOfLines?: number
}

interface Props extends ChipLook {
  /** Without one the chip shows its children alone. */
  label?: string
  isChosen?: boolean
  /** What a press does in the place of choosing, for those who hear it. */
  action?: string
  'aria-expanded'?: boolean
  /** Stands behind the word. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
  /** Without it the chip only tells. */
  onPress?: () => void
}

const { Chip, Label } = makeParts(tokens => ({
  Chip: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      maxWidth: '100%',
      minHeight: 36,
      paddingVertical: 8,
      paddingHorizontal: 14,
      borderRadius: 18,
      backgroundColor: tokens['tag-gray-bg'],
    },
    {
      m: { minHeight: 30, paddingVertical: 6, paddingHorizontal: 12, borderRadius: 15 },
      s: { minHeight: 28, paddingVertical: 6, paddingHorizontal: 12, borderRadius: 14 },
      onPage: { backgroundColor: tokens['bg-card'] },
      chosen: { backgroundColor: tokens['tag-selected-bg'] },
    },
  ),
  Label: text(
    { flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    {
      m: { fontSize: 13, lineHeight: 18 },
      s: { fontSize: 12, lineHeight: 16 },
      chosen: { color: tokens['common-blue'] },
    },
  ),
}))

/** A small rounded word that can be chosen. */
export function ChoiceChip({ label, isChosen = false, isSingle = false, action, onPress, children, ...look }: Props) {
  const { size = 'l', onPage, numberOfLines, style, labelStyle } = look
  const [m, s] = [size === 'm', size === 's']
  const isChoice = onPress && !action
  return (
    <Chip
      m={m}
      s={s}
      onPage={onPage}
      chosen={isChosen}
      style={style}
      activeOpacity={0.8}
      hitSlop={size === 'l' ? undefined : 4}
      disabled={!onPress}
      accessibilityRole={isChoice ? (isSingle ? 'radio' : 'checkbox') : onPress ? 'button' : 'none'}
      accessibilityLabel={action}
      aria-checked={isChoice ? isChosen : undefined}
      aria-expanded={look['aria-expanded']}
      onPress={onPress}
    >
      {label === undefined ? null : (
        <Label m={m} s={s} chosen={isChosen} numberOfLines={numberOfLines} style={labelStyle}>
          {label}
        </Label>
      )}
      {children}
    </Chip>
  )
}
