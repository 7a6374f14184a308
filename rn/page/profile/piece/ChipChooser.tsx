import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  dataSource?: readonly { name: string; checked?: boolean }[]
  onSelect?: (name: string, checked: boolean) => void
  /** Leads to all that can be chosen. */
  onChoose?: () => void
  style?: StyleProp<ViewStyle>
}

const { Box, Chip, ChipText, More, MoreText } = makeParts((tokens, isDark) => {
  const ink = isDark ? tokens['common-primary'] : '#383A4C'
  const pill = {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    marginBottom: 16,
    borderRadius: 18,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#fff',
  } as const
  return {
    Box: view({
      flexDirection: 'row',
      flexWrap: 'wrap',
      // Three rows.
      maxHeight: 156,
      marginTop: 58,
      marginHorizontal: 20,
      overflow: 'hidden',
    }),
    Chip: touchable(
      { ...pill, marginRight: 12, paddingHorizontal: 16 },
      { checked: { backgroundColor: isDark ? tokens['common-blue-bg'] : 'rgba(0, 82, 255, 0.08)' } },
    ),
    ChipText: text({ fontSize: 14, color: ink }, { checked: { fontWeight: 'bold', color: tokens['common-blue'] } }),
    More: touchable({ ...pill, width: 76 }),
    MoreText: text({ marginLeft: 4, fontSize: 12, color: ink }),
  }
})

/** The first rows of chips to choose from, and the way to more. */
export function ChipChooser({ dataSource = [], onSelect, onChoose, style }: Props) {
  const { isDark, tokens } = useTheme()
  return (
    <Box style={style}>
      {dataSource.map(({ name, checked = false }) => (
        <Chip key={name} checked={checked} aria-selected={checked} onPress={() => onSelect?.(name, !checked)}>
          <ChipText checked={checked}>{name}</ChipText>
        </Chip>
      ))}
      <More onPress={onChoose}>
        <IconPicture kind="plus" size={16} color={isDark ? tokens['common-primary'] : '#383A4C'} />
        <MoreText>更多</MoreText>
      </More>
    </Box>
  )
}
