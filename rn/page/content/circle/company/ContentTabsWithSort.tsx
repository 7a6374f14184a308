/*
 * Joins a tab bar and a sort bar, and decides which tabs may be sorted. The tab bar draws the sort
 * bar through `renderSubTab`. A chosen order is only reported from here; it comes back from the
 * parent as `activeOrderBy`.
 */
import { type Ref, useCallback, useImperativeHandle, useRef } from 'react'
import { KitTabBar, type KitTabBarHandle } from '@/components/tab/KitTabBar'
import { sorts as companySorts } from '@/page/content/anonymous/list/sorts'
import { type Sort, SortsBar, type SortsBarHandle } from '@/page/content/circle/company/SortsBar'

interface Tab {
  id: number | string
  name?: string
  operation_type?: number
  publish_type?: number
}

export interface ContentTabsHandle {
  reset: () => void
  setTab: (index: number) => void
}

interface Props<Item extends Tab> {
  ref?: Ref<ContentTabsHandle>
  tabs: readonly Item[]
  activeTabIdx: number
  activeOrderBy?: string
  /** The orders to choose from: those of a company's circle, unless the circle knows fewer. */
  sorts?: readonly Sort[]
  handleTabChange?: (change: { tabIndex: number; tab: Item }) => void
  handleOrderChange?: (id: string, name: string) => void
}

/**
 * Compared strictly with `publish_type`: 4 rules sorting out, while 2 or a missing value does not.
 */
const unsorted: unknown[] = [1, 4, 5]
/**
 * One shared array, because `renderSort` and `SortsBar` both compare lists by identity.
 */
const none: readonly Sort[] = []

/** What has an order of its own cannot be given another. */
export const canBeSorted = ({ id, operation_type, publish_type }: Tab) =>
  Number(operation_type) !== 1 && id !== 'global_topic' && !unsorted.includes(publish_type)

/** The tabs of a circle, and under them the order of the open one. */
export function ContentTabsWithSort<Item extends Tab>({
  ref,
  tabs,
  activeTabIdx,
  activeOrderBy,
  sorts = companySorts,
  handleTabChange,
  handleOrderChange,
}: Props<Item>) {
  const bar = useRef<KitTabBarHandle>(null)
  const order = useRef<SortsBarHandle>(null)
  // Needs no dependencies, as the refs are read only when a method is called. Either bar may be
  // absent then, hence the `?.`.
  useImperativeHandle(
    ref,
    () => ({
      reset() {
        bar.current?.resetTabBar()
        order.current?.resetSortsBar()
      },
      setTab: index => bar.current?.setTab(index),
    }),
    [],
  )

  const active = tabs[activeTabIdx]
  const offered = activeOrderBy && active && canBeSorted(active) ? sorts : none
  // Lets `renderSort` call the newest handler without changing whenever the parent passes a new
  // function.
  const latest = useRef(handleOrderChange)
  latest.current = handleOrderChange
  const renderSort = useCallback(
    () => (
      <SortsBar
        ref={order}
        sorts={offered}
        activeOrderBy={activeOrderBy}
        onSortChange={(id, name) => latest.current?.(id, name)}
      />
    ),
    [offered, activeOrderBy],
  )
  // With fewer than two tabs the sort bar goes too. Hooks must stay above this line.
  if (tabs.length < 2) return null
  return (
    <KitTabBar
      ref={bar}
      tabs={tabs}
      defaultTabIdx={activeTabIdx}
      onTabChange={handleTabChange}
      renderSubTab={renderSort}
    />
  )
}
