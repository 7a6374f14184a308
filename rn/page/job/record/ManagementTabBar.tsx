/*
 * Adds the sums and dots of the context to the tab names and leaves the drawing to TabBarV5. It
 * remembers which tabs were open, so that a dot stays gone after the member moves on.
 */
import { use, useState } from 'react'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { CountBadge } from '@/components/tag/CountBadge'
import { ApplyJobManagementContext } from '@/page/job/record/ApplyJobManagementContext'

const most = 999

/** Tells how much each tab holds. The mark of what is new there goes once the tab was open. */
export function ManagementTabBar({ tabs = [], activeTab = 0, ...bar }: TabBarProps) {
  const entrance = use(ApplyJobManagementContext)
  // The tab that is open at first counts as seen, so its dot isn't shown at all.
  const [seen, setSeen] = useState([activeTab])
  // Setting state during render makes React render again at once; the check before it keeps that
  // from repeating without end.
  if (!seen.includes(activeTab)) setSeen([...seen, activeTab])

  // Matched to the tabs by position: deliveries first, chats second, as ApplyJobManagement orders
  // them.
  const sums = [entrance.deliveryRecordSum, entrance.communicateSum]
  const dots = [entrance.deliveryRecordDot, entrance.communicateDot]
  // 12 gives '投递 12', 999 is still written out, 1200 gives '投递 999+', and 0 or a missing sum
  // leaves the name alone.
  const labelOf = (name: string, sum = 0) => (sum > 0 ? `${name} ${sum > most ? `${most}+` : sum}` : name)
  return (
    <TabBarV5
      {...bar}
      style={sides}
      activeTab={activeTab}
      tabs={tabs.map((name, index) => labelOf(name, sums[index]))}
      badges={tabs.map((name, index) =>
        dots[index] && !seen.includes(index) ? <CountBadge key={name} dot outerStyle={besideText} /> : null,
      )}
    />
  )
}

const sides = { paddingHorizontal: 20 }
const besideText = { marginLeft: 4, marginBottom: 12 }
