import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { KitTabBar } from '@/components/tab/KitTabBar'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'

interface Props {
  ai_summary: GlobalTopicHeaderData['ai_summary']
  sortType: string
  onChange: (sortType: string) => void
}

const { Bar } = makeParts(tokens => ({ Bar: view({ backgroundColor: tokens['bg-card'] }) }))

const orders = [
  { id: 'hot', name: '热门' },
  { id: 'new', name: '最新' },
]

/** In the place of the posts: what they say in short. */
export const summaryTab = 'AI'

/** The orders of a topic's posts. */
export function OrderTabs({ ai_summary, sortType, onChange }: Props) {
  const tabs = ai_summary?.length ? [...orders, { id: summaryTab, name: 'AI总结' }] : orders
  const chosen = tabs.findIndex(({ id }) => id === sortType)
  return (
    <Bar>
      <KitTabBar
        // The bar knows by itself which tab is open, and that one may be gone.
        key={tabs.length}
        tabs={tabs}
        defaultTabIdx={Math.max(0, chosen)}
        onTabChange={({ tab }) => onChange(tab.id)}
      />
    </Bar>
  )
}
