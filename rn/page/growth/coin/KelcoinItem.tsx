import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  style?: StyleProp<ViewStyle>
  /** So many coins. */
  value?: number | string
  /** The price as it is shown. */
  ccy?: string
  active?: boolean
  onPress?: () => void
}

const chosen = '#1963FF'

const { Tile, Line, Amount, Unit, Price } = makeParts((tokens, isDark) => {
  // The blue of the chosen one cannot be read on dark ground.
  const active = { color: isDark ? tokens['common-blue'] : chosen }
  return {
    Tile: touchable(
      {
        alignItems: 'center',
        justifyContent: 'center',
        height: 76,
        paddingHorizontal: 4,
        borderRadius: 8,
        // Keeps its place for the border of the chosen one.
        borderWidth: 1,
        borderStyle: 'solid',
        borderColor: 'transparent',
        backgroundColor: tokens['tag-gray-bg'],
      },
      { active: { borderColor: chosen } },
    ),
    Line: view({ flexDirection: 'row', alignItems: 'baseline', gap: 2 }),
    Amount: text(
      { flexShrink: 1, fontSize: 20, lineHeight: 28, fontWeight: '600', color: tokens['common-primary'] },
      { active },
    ),
    Unit: text({ fontSize: 12, lineHeight: 16, color: tokens['common-primary'] }, { active }),
    Price: text({ marginTop: 2, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  }
})

/** One pack of coins. */
export const KelcoinItem = ({ style, value = '', ccy = '', active = false, onPress }: Props) => (
  <Tile
    accessibilityRole="radio"
    accessibilityState={{ checked: active }}
    active={active}
    style={style}
    onPress={onPress}
  >
    <Line>
      <Amount active={active} numberOfLines={1}>
        {value}
      </Amount>
      <Unit active={active}>栖点</Unit>
    </Line>
    <Price numberOfLines={1}>{ccy}</Price>
  </Tile>
)
