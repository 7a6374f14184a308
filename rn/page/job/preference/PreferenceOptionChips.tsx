import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface ChipOption {
  id: number
  val?: string
}

interface Props {
  /** Of the chosen one. */
  value?: number
  options?: readonly ChipOption[]
  onChange: (id: number) => void
  style?: StyleProp<ViewStyle>
}

const { Row, Chip, Label } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Chip: touchable(
    {
      minHeight: 36,
      justifyContent: 'center',
      paddingVertical: 8,
      paddingHorizontal: 16,
      borderRadius: 18,
      backgroundColor: tokens['bg-card'],
    },
    { chosen: { backgroundColor: isDark ? tokens['common-blue-bg'] : 'rgba(25, 99, 255, 0.1)' } },
  ),
  Label: text(
    { fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    { chosen: { color: tokens['common-blue'] } },
  ),
}))

/** One of a few. */
export function PreferenceOptionChips({ value, options = [], onChange, style }: Props) {
  if (options.length === 0) return null
  return (
    <Row accessibilityRole="radiogroup" style={style}>
      {options.map(({ id, val }) => (
        <Chip
          key={id}
          chosen={id === value}
          accessibilityRole="radio"
          aria-checked={id === value}
          activeOpacity={0.8}
          onPress={() => onChange(id)}
        >
          <Label chosen={id === value}>{val}</Label>
        </Chip>
      ))}
    </Row>
  )
}
