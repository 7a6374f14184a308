import { observer } from 'mobx-react-lite'
import { type ComponentType, createRef, type RefObject, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { TabPane } from '@/components/tab/TabPane'
import { TabLabel } from '@/page/content/feed/list/tabs/TabLabel'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'

interface Tab {
  id: number | string
  /** Says which list serves it; 0 if it has none. */
  label?: number | string
}

interface GivenToAll {
  pageConfig?: unknown
  toPageName?: string
  changeTabCallback?: (...change: never[]) => void
}

/** What the list of a tab gets. */
export interface TabListProps extends GivenToAll {
  listRef: RefObject<unknown>
  /** With the tab as `column` and `label`. */
  extraFeedInfo: ExtraFeedInfo
}

interface Props extends GivenToAll {
  rootStore: {
    tabs: readonly Tab[]
    activeTabIndex: number
    /** Lists of other tabs are dropped. */
    destroyList?: boolean
  }
  /** By label. */
  listMap: Record<string, ComponentType<TabListProps>>
  extraFeedInfo?: ExtraFeedInfo
}

const { Panes } = makeParts(tokens => ({ Panes: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

const labelOf = ({ label = 0 }: Tab) => String(label)
const [topics, games] = [TabLabel.TopicLabel, TabLabel.AdGamesLabel].map(String)

/** Lists stay unless they are told to go. Topics always do, games never. */
const isDropped = (label: string, destroyList = false) => (destroyList && label !== topics) || label === games

/** A pane for each tab, with the list that serves its kind. */
export const TabListPanes = observer(function TabListPanes({
  rootStore,
  listMap,
  extraFeedInfo,
  toPageName = '',
  ...given
}: Props) {
  const { tabs, activeTabIndex, destroyList } = rootStore
  const [listRefs] = useState(() => new Map<number, RefObject<unknown>>())
  const refOf = (index: number) => {
    const ref = listRefs.get(index) ?? createRef()
    listRefs.set(index, ref)
    return ref
  }

  return (
    <Panes>
      {tabs.map((tab, index) => {
        const label = labelOf(tab)
        const List = listMap[label]
        return (
          <TabPane
            key={tab.id}
            isActive={index === activeTabIndex}
            destroyInactiveTabPane={isDropped(label, destroyList)}
          >
            {List ? (
              <List
                {...given}
                listRef={refOf(index)}
                toPageName={toPageName}
                extraFeedInfo={{ ...extraFeedInfo, column: tab.id, label: tab.label }}
              />
            ) : null}
          </TabPane>
        )
      })}
    </Panes>
  )
})
