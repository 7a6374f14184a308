/*
 * Draws a bar of pills for the parts of a list, with room for something beside it. Without parts
 * it draws nothing, the corner included.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PillScrollTabBar } from '@/components/tab/PillScrollTabBar'
import { isSameId } from '@/core/util/isSameId'
import { type ContentSubTab, titleOf } from '@/page/company/content/contentRequests'

interface Props<Tab extends ContentSubTab> {
  tabs: readonly Tab[]
  /**
   * Compared with isSameId. If no tab matches, the bar gets -1 as its active position.
   */
  current?: Tab['tab_id']
  onChoose: (tab: Tab) => void
  /** Stands beside them, as long as they are there. */
  corner?: ReactNode
}

const { Row, Bar } = makeParts(() => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Bar: view({ flex: 1 }),
}))

/** The parts of a list of posts. */
export const ContentTabs = <Tab extends ContentSubTab>({ tabs, current, onChoose, corner }: Props<Tab>) =>
  tabs.length > 0 ? (
    <Row>
      <Bar>
        <PillScrollTabBar
          tabs={tabs.map(titleOf)}
          activeTab={tabs.findIndex(({ tab_id }) => isSameId(tab_id, current))}
          goToPage={index => {
            // The bar answers with a position, the caller wants the tab: 1 in [a, b] gives b. A
            // position outside the list finds nothing and is dropped.
            const tab = tabs[index]
            if (tab) onChoose(tab)
          }}
        />
      </Bar>
      {corner}
    </Row>
  ) : null
