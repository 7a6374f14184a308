/*
 * Shows the chosen options as a row of chips that scrolls sideways, or a placeholder while there
 * are none. It keeps no choice of its own: a tap hands the option to onRemove, and the chip goes
 * once the caller passes a shorter choice.
 */
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { Removable } from '@/components/touch/Removable'

interface Props {
  /**
   * The order is the order on screen, and the last one is scrolled to. Values serve as React keys,
   * so no two options may share one.
   */
  choice: readonly Option[]
  placeholder: string
  /** Without it they are only looked at. */
  onRemove?: (option: Option) => void
}

/**
 * Area has the height of a chip, 28, so nothing below moves when the placeholder gives way to the
 * first chip.
 */
const { Area, Placeholder, Row, Chip, Name } = makeParts(tokens => ({
  Area: view({ justifyContent: 'center', height: 28, marginTop: 12 }),
  Placeholder: text({ paddingHorizontal: 16, fontSize: 14, color: tokens['common-tertiary'] }),
  Row: scrollView({ flexGrow: 0 }),
  Chip: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: tokens['tag-selected-bg'],
  }),
  Name: text({ fontSize: 13, color: tokens['common-blue'] }),
}))

const rowContent = { gap: 8, paddingHorizontal: 16 }

/** What has been chosen so far, the latest in sight. A tap takes it back. */
export function ChosenOptions({ choice, placeholder, onRemove }: Props) {
  const { tokens } = useTheme()
  const row = useRef<ScrollView>(null)
  // The hooks stay above this return, since they must run in the same order when choice turns from
  // empty to filled.
  if (choice.length === 0) {
    // An empty placeholder draws nothing at all, not even the margin of Area.
    return placeholder ? (
      <Area>
        <Placeholder numberOfLines={1}>{placeholder}</Placeholder>
      </Area>
    ) : null
  }
  // Scrolling waits for onContentSizeChange, when the new chip has been measured; any earlier, the
  // end would be the old one.
  return (
    <Area>
      <Row
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={rowContent}
        onContentSizeChange={() => row.current?.scrollToEnd()}
      >
        <Removable items={choice}>
          {choice.map(option => (
            <Chip
              key={option.value}
              disabled={!onRemove}
              accessibilityLabel={`取消选择${option.label}`}
              hitSlop={6}
              onPress={() => onRemove?.(option)}
            >
              <Name numberOfLines={1}>{option.label}</Name>
              {onRemove ? <IconPicture kind="close" size={8} color={tokens['common-blue']} /> : null}
            </Chip>
          ))}
        </Removable>
      </Row>
    </Area>
  )
}
