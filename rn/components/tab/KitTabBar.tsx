import { type ComponentType, type Ref, useImperativeHandle, useState } from 'react'
import { ScrollableTabBar } from '@/components/tab/ScrollableTabBar'
import { useTabPlace } from '@/components/tab/useTabPlace'

interface Tab {
  id: string | number
  name?: string
}

export interface KitTabBarHandle {
  /** Selects a tab without a word to the caller. */
  setTab: (index: number) => void
  /** Goes back to the first. */
  resetTabBar: () => void
}

interface Props<Item extends Tab> {
  ref?: Ref<KitTabBarHandle>
  tabs: readonly Item[]
  defaultTabIdx?: number
  onTabChange?: (change: { tabIndex: number; tab: Item }) => void
  /** Drawn under the bar. */
  renderSubTab?: ComponentType
}

/** A tab bar that knows by itself which tab is active. */
export function KitTabBar<Item extends Tab>({ ref, tabs, defaultTabIdx = 0, onTabChange, ...bar }: Props<Item>) {
  const [activeTab, setTab] = useState(defaultTabIdx)
  const place = useTabPlace(activeTab)
  useImperativeHandle(ref, () => ({ setTab, resetTabBar: () => setTab(0) }), [])

  const goToPage = (tabIndex: number) => {
    const tab = tabs[tabIndex]
    if (!tab || tabIndex === activeTab) return
    setTab(tabIndex)
    onTabChange?.({ tabIndex, tab })
  }
  const SubTab = bar.renderSubTab
  return (
    <>
      <ScrollableTabBar
        tabs={tabs.map(({ name = '' }) => name)}
        activeTab={activeTab}
        goToPage={goToPage}
        scrollValue={place}
        tabsStyle={packed}
      />
      {SubTab ? <SubTab /> : null}
    </>
  )
}

const packed = { flexGrow: 0 }
