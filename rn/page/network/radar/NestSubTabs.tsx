/*
 * Lays out the pills of a second tab level in a row, with an optional industry text beside them
 * that may take up to 40% of the width. The parent holds the choice.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { PillScrollTabBar } from '@/components/tab/PillScrollTabBar'
import type { RadarSubTab } from '@/page/network/radar/radarTabKinds'

interface Props {
  tabs: readonly RadarSubTab[]
  active_index: number
  /** Of all the people below. */
  industry_text?: string
  /**
   * Gets a place in `tabs`. A tab without text still yields an empty pill, so places in the bar
   * and in `tabs` agree.
   */
  onChange: (index: number) => void
}

const { Row, Pills, Industry } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Pills: view({ flex: 1 }),
  Industry: text({ maxWidth: '40%', marginHorizontal: 12, fontSize: 12, color: tokens['common-secondary'] }),
}))

/** The second level of a tab. */
export const NestSubTabs = ({ tabs, active_index, industry_text, onChange }: Props) => (
  <Row>
    <Pills>
      <PillScrollTabBar tabs={tabs.map(({ text = '' }) => text)} activeTab={active_index} goToPage={onChange} />
    </Pills>
    {industry_text ? <Industry numberOfLines={1}>{industry_text}</Industry> : null}
  </Row>
)
