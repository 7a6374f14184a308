/*
 * Draws the two tabs above the wishes and the ranking, and marks the active one with bold text and
 * a bar. It keeps no state: the parent passes activeTab and learns of a press through onTabChange.
 * The second tab's label depends on whether the campaign still runs.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { TabType } from '@/page/content/circle/wish/TabType'

interface Props {
  activeTab: string
  /**
   * Called on each press, also when the tab pressed is already active.
   */
  onTabChange: (tab: string) => void
  /** The campaign runs: places can still change. */
  isInternActive: boolean
}

/**
 * Bar is positioned absolutely, so it takes no room and the label does not move when a tab becomes
 * active.
 */
const { Row, Tab, Label, Bar } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', gap: 32, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Tab: touchable({ alignItems: 'center', height: 44, justifyContent: 'center' }),
  Label: text(
    { fontSize: 16, color: isDark ? tokens['common-secondary'] : '#6E727A' },
    { active: { fontWeight: 'bold', color: isDark ? tokens['common-primary'] : '#15161F' } },
  ),
  Bar: view({
    position: 'absolute',
    bottom: 4,
    width: 20,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: tokens['common-primary'],
  }),
}))

/**
 * labelAfterwards is used once the campaign is over: the ranking then reads as the list of
 * winners. The keys stay the same, so the chosen tab survives the change.
 */
const tabs = [
  { key: TabType.Wish, label: '愿望', labelAfterwards: '愿望' },
  { key: TabType.Ranking, label: '排行榜', labelAfterwards: '获奖名单' },
]

export function Tabs({ activeTab, onTabChange, isInternActive }: Props) {
  return (
    <Row accessibilityRole="tablist">
      {tabs.map(({ key, label, labelAfterwards }) => {
        // A key that matches neither tab leaves both unmarked.
        const active = key === activeTab
        const name = isInternActive ? label : labelAfterwards
        return (
          <Tab key={key} accessibilityRole="tab" aria-selected={active} onPress={() => onTabChange(key)}>
            <Label active={active}>{name}</Label>
            {active ? <Bar /> : null}
          </Tab>
        )
      })}
    </Row>
  )
}

export default Tabs
