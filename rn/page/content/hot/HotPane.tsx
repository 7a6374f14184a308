import { type ComponentType, Suspense } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import type { HotPaneProps } from '@/page/content/hot/HotPaneProps'
import type { HotRankTab } from '@/page/content/hot/hotApi'
import HotMainList from '@/page/content/hot/main/HotMainList'

/** By the kind of the tab. One that is not known here stays blank. */
const panes: Partial<Record<string, ComponentType<HotPaneProps>>> = {
  main: HotMainList,
}

/** What a tab of the hot list holds. */
export function HotPane({ tab, ...props }: HotPaneProps & { tab: HotRankTab }) {
  const Pane = panes[tab.tab_name ?? '']
  return Pane ? (
    <Suspense fallback={<BlockLoader status="loading" loadingType="skeleton" />}>
      <Pane {...props} />
    </Suspense>
  ) : null
}
