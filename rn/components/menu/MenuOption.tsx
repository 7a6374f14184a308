/*
 * Draws one row of a menu and joins its press to the menu around it. The surrounding `PopupMenu`
 * supplies its closing function through `CloseMenu`, so options need no prop for it and may stand
 * at any depth among the children. Outside a menu the context's default does nothing, and a press
 * then only calls `onSelect`.
 */
import { createContext, type ReactNode, use } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text as textPart, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePress } from '@/components/touch/usePress'

interface Props {
  text?: string
  icon?: IconKind
  /** Marks the choice that is in force. */
  selected?: boolean
  /**
   * The press is switched off as well as greyed, so the menu stays open and `onSelect` is not
   * called.
   */
  disabled?: boolean
  onSelect?: () => void
  style?: StyleProp<ViewStyle>
  /** Drawn in the place of icon, text and mark. */
  children?: ReactNode
}

const { Row, Label } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12, height: 48, paddingHorizontal: 16 }),
  Label: textPart(
    { flexGrow: 1, flexShrink: 1, fontSize: 16, color: tokens['common-primary'] },
    { selected: { color: tokens['common-blue'] }, disabled: { color: tokens['common-disabled'] } },
  ),
}))

/** Closes the menu around. */
export const CloseMenu = createContext(() => {})

/** One choice of a `PopupMenu`. The menu closes before the choice is told. */
export function MenuOption({ text, icon, selected = false, disabled = false, onSelect, style, children }: Props) {
  const close = use(CloseMenu)
  const { tokens } = useTheme()
  // In a `PopupMenu`, `close` is only a state update, so the menu may still be on screen while
  // `onSelect` runs. Closing first means that an error thrown by `onSelect` does not leave it
  // open.
  const select = usePress(() => {
    close()
    onSelect?.()
  })
  // The pictures take their colour as a prop and cannot use the label's variants, so it is worked
  // out again here. Disabled goes before selected.
  const ink = tokens[disabled ? 'common-disabled' : selected ? 'common-blue' : 'common-primary']
  // Only null or undefined children fall back to the usual row; `false` leaves the option empty.
  // The height of 48 belongs to that row, so children of one's own must bring theirs. The caller's
  // `style` comes last and can cover the pressed ground.
  return (
    <Pressable
      accessibilityRole="menuitem"
      accessibilityState={{ disabled, selected }}
      disabled={disabled}
      onPress={select}
      style={({ pressed }) => [pressed && { backgroundColor: tokens['tag-gray-bg'] }, style]}
    >
      {children ?? (
        <Row>
          {icon ? <IconPicture kind={icon} size={20} color={ink} /> : null}
          <Label numberOfLines={1} selected={selected} disabled={disabled}>
            {text}
          </Label>
          {selected ? <IconPicture kind="tick" size={16} color={ink} /> : null}
        </Row>
      )}
    </Pressable>
  )
}
