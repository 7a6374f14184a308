import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  names: readonly [string, string]
  /** The place of the one in front. */
  active: number
  onChange: (place: number) => void
}

const { Container, Tab, Name } = makeParts((tokens, isDark) => ({
  Container: view({
    flexDirection: 'row',
    alignItems: 'flex-end',
    height: 56,
    marginBottom: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: isDark ? 'rgba(237, 205, 159, 0.12)' : '#fcf6ed',
  }),
  // The one in front stands out by as much as the other is lower.
  Tab: touchable(
    { flex: 1, alignItems: 'center', justifyContent: 'center', height: 48 },
    {
      active: {
        height: 56,
        borderTopLeftRadius: 12,
        borderTopRightRadius: 12,
        backgroundColor: tokens['bg-card'],
      },
    },
  ),
  Name: text(
    { fontSize: 15, fontWeight: '500', color: isDark ? tokens['common-secondary'] : memberColor.gold },
    { active: { fontWeight: '600', color: isDark ? memberColor.champagne : memberColor.brown } },
  ),
}))

/** The halves of a pay sheet. */
export const TwoTabs = ({ names, active, onChange }: Props) => (
  <Container accessibilityRole="tablist">
    {names.map((name, place) => (
      <Tab
        key={place === 0 ? 'left' : 'right'}
        accessibilityRole="tab"
        accessibilityState={{ selected: place === active }}
        active={place === active}
        onPress={() => place !== active && onChange(place)}
      >
        <Name active={place === active} numberOfLines={1}>
          {name}
        </Name>
      </Tab>
    ))}
  </Container>
)
