/*
 * Draws a wrapping box of chips followed by a button for more. It keeps no choice of its own:
 * checked comes in through dataSource, a tap reports the wanted state through onSelect, and the
 * chip changes only when the caller passes new data.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  /**
   * Names must be unique, since each is both the chip's key and all that onSelect learns of it.
   */
  dataSource?: readonly { name: string; checked?: boolean }[]
  /**
   * Gets the state to change to: tapping a chip that is checked passes false.
   */
  onSelect?: (name: string, checked: boolean) => void
  /** Leads to all that can be chosen. */
  onChoose?: () => void
  style?: StyleProp<ViewStyle>
}

const { Box, More, MoreText } = makeParts((tokens, isDark) => ({
  Box: view({
    flexDirection: 'row',
    flexWrap: 'wrap',
    // Three rows.
    maxHeight: 156,
    marginTop: 58,
    marginHorizontal: 20,
    overflow: 'hidden',
  }),
  More: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    height: 36,
    borderRadius: 18,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#fff',
  }),
  MoreText: text({ marginLeft: 4, fontSize: 12, color: isDark ? tokens['common-primary'] : '#383A4C' }),
}))

/**
 * The bottom margin counts towards the box's maxHeight: rows 36 high, like More, take 52 each with
 * it, and three make 156. Change these numbers together.
 */
const chip = { marginRight: 12, marginBottom: 16, paddingHorizontal: 16 }
const bold = { fontWeight: 'bold' } as const

/** The first rows of chips to choose from, and the way to more. */
export function ChipChooser({ dataSource = [], onSelect, onChoose, style }: Props) {
  // Read again here because IconPicture takes its colour as a prop; it must match that of
  // MoreText.
  const { isDark, tokens } = useTheme()
  return (
    <Box style={style}>
      {dataSource.map(({ name, checked = false }) => (
        <ChoiceChip
          key={name}
          onPage
          label={name}
          isChosen={checked}
          style={chip}
          labelStyle={checked && bold}
          onPress={() => onSelect?.(name, !checked)}
        />
      ))}
      <More onPress={onChoose}>
        <IconPicture kind="plus" size={16} color={isDark ? tokens['common-primary'] : '#383A4C'} />
        <MoreText>更多</MoreText>
      </More>
    </Box>
  )
}
