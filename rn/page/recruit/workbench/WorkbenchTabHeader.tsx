/*
 * Shows the three tabs with their badges, the position in use and the filters of the chosen tab.
 * Its own state is only whether the position panel is open; the rest is read from the store. A
 * choice of tab, filter or position takes the same path: onChoose runs first, then the store
 * empties its list and loads again, and the observer redraws the header from the new state.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { ScrollTextTabs } from '@/components/tab/ScrollTextTabs'
import { useTheme } from '@/components/theme/useTheme'
import { ping } from '@/core/tracking/ping'
import { SwitchJobPanel } from '@/page/recruit/resume/SwitchJobPanel'
import { TAB, type TabKey } from '@/page/recruit/talent/applicantTabs'
import { ApplicantFilterBar } from '@/page/recruit/workbench/ApplicantFilterBar'
import type { WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'

const { Ground, Tabs, Names, Position, Name } = makeParts(tokens => ({
  Ground: view({ backgroundColor: tokens['bg-page'] }),
  Tabs: view({ flexDirection: 'row', alignItems: 'center', paddingRight: 12 }),
  Names: view({ flex: 1 }),
  Position: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2, maxWidth: 130, paddingVertical: 12 }),
  Name: text({ flexShrink: 1, fontSize: 13, color: tokens['common-secondary'] }),
}))

const names: Record<TabKey, string> = { [TAB.RECOMMEND]: '推荐', [TAB.APPLY]: '投递', [TAB.INTERACTIVE]: '可聊' }
/**
 * Sets the order on screen. The active index is looked up in the same array the tabs are built
 * from, so the two can't drift apart.
 */
const keys: readonly TabKey[] = [TAB.RECOMMEND, TAB.APPLY, TAB.INTERACTIVE]

interface Props {
  store: WorkbenchStore
  /** The list is to show them from their first row. */
  onChoose?: () => void
}

/** Which people are shown, and for which position. */
export const WorkbenchTabHeader = observer(function WorkbenchTabHeader({ store, onChoose }: Props) {
  const { tokens } = useTheme()
  const [isChoosing, setChoosing] = useState(false)
  const { selectTab, selectPosition, badgeData, applyResumeTotal, tips } = store
  // The store begins with an empty badge object, and a reply may leave out a field; without the
  // zeros the sum below would be NaN.
  const { applyCount = 0, can_chat_badge = 0, job_visitor_badge = 0 } = badgeData
  const badges: Record<TabKey, number> = {
    [TAB.RECOMMEND]: 0,
    [TAB.APPLY]: applyCount,
    [TAB.INTERACTIVE]: can_chat_badge + job_visitor_badge,
  }
  // A badge above 0 is written behind the name: 2 chats and 1 visitor give '可聊 3', while 0 leaves
  // the bare name.
  const tabs = keys.map(id => ({ id, name: badges[id] > 0 ? `${names[id]} ${badges[id]}` : names[id] }))
  // Stands after the hooks, which React needs to run in the same order on each render.
  if (!selectTab) return null
  return (
    <Ground>
      <Tabs>
        <Names>
          <ScrollTextTabs
            tabs={tabs}
            activeTabIndex={keys.indexOf(selectTab)}
            clickItem={({ id }) => {
              ping('job_index_recruiter.tab.all.click', { type: id, badge: badges[id] })
              // Called before the store changes, while the old rows are still there; the filter
              // and position handlers keep the same order.
              onChoose?.()
              store.selectTabClick(id)
            }}
          />
        </Names>
        <Position accessibilityRole="button" onPress={() => setChoosing(true)}>
          <Name numberOfLines={1}>{selectPosition?.name ?? '全部职位'}</Name>
          <IconPicture kind="down" size={12} color={tokens['common-secondary']} />
        </Position>
      </Tabs>
      <ApplicantFilterBar
        selectTab={selectTab}
        filter={store.filter}
        applyResumeTotal={applyResumeTotal}
        badgeData={badgeData}
        fetchData={params => {
          onChoose?.()
          store.fetchDataReloadData(params)
        }}
        highlightType={tips.highlightShow ? tips.highlightType : 0}
        onCloseHighlight={tips.handleCloseHighlightTip}
      />
      <SwitchJobPanel
        visible={isChoosing}
        selectPosition={selectPosition}
        onChoose={position => {
          // Choosing doesn't lower isChoosing here; only onClose does.
          onChoose?.()
          store.selectPositionClick(position)
        }}
        onClose={() => setChoosing(false)}
      />
    </Ground>
  )
})
