/*
 * Draws the two tabs and reports a tap on the one that is not chosen. It keeps no state: the
 * parent passes the chosen tab in and must pass the new one after `onTabClicked`, or nothing
 * moves.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useIsNewLook } from '@/page/recruit/card/TalentCardFrame'

export type RecommendTab = 'talentList' | 'talentTrend'

interface Props {
  tab: RecommendTab
  onTabClicked: (tab: RecommendTab) => void
}

/**
 * The bar keeps its height of 2 without being active and merely lacks a colour, so the row does
 * not jump when the choice changes.
 */
const { Row, Tab, Label, Bar } = makeParts(tokens => ({
  Row: view(
    {
      flexDirection: 'row',
      gap: 24,
      paddingHorizontal: 16,
      paddingBottom: 8,
      backgroundColor: tokens['bg-card'],
    },
    { isNew: { backgroundColor: tokens['bg-page'] } },
  ),
  Tab: touchable({ alignItems: 'center', paddingTop: 12 }),
  Label: text(
    { fontSize: 15, fontWeight: '400', lineHeight: 22, color: tokens['common-secondary'] },
    { active: { fontWeight: '500', color: tokens['common-primary'] } },
  ),
  Bar: view({ width: 24, height: 2, marginTop: 8 }, { active: { backgroundColor: tokens['common-blue'] } }),
}))

/**
 * The order here is the order on the screen.
 */
const tabs: readonly { key: RecommendTab; label: string }[] = [
  { key: 'talentList', label: '推荐人才' },
  { key: 'talentTrend', label: '人才动态' },
]

/** All who are recommended, or those who have moved lately. */
export const RecommendTabs = ({ tab, onTabClicked }: Props) => (
  <Row accessibilityRole="tablist" isNew={useIsNewLook()}>
    {tabs.map(({ key, label }) => {
      const active = key === tab
      // A tap on the active tab ends at `active ||`, so it neither calls the parent nor loads the
      // list again.
      return (
        <Tab
          key={key}
          accessibilityRole="tab"
          aria-selected={active}
          hitSlop={8}
          onPress={() => active || onTabClicked(key)}
        >
          <Label active={active}>{label}</Label>
          <Bar active={active} />
        </Tab>
      )
    })}
  </Row>
)
