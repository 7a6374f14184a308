/*
 * Makes the tabs answer to taps: a click is mapped to a change of activeIndex, the prop that
 * TopTabs takes its highlight from.
 */
import type { ComponentProps } from 'react'
import { alive } from '@/components/sample/alive'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { TopTabs } from '@/components/tab/TopTabs'

/**
 * Covers the cases of the dot: 5 shows one, 0 and a missing badge do not.
 */
const tabs = [
  { key: 'recommend', title: '推荐' },
  { key: 'friends', title: '好友动态', badge: 5 },
  { key: 'visitors', title: '访客', badge: 0 },
]
const states: Record<string, ComponentProps<typeof TopTabs>> = { 平常: { tabs, activeIndex: 0, onTabClick() {} } }

const samples: Samples = {
  ...samplesOf(
    alive(TopTabs, change => ({ onTabClick: (_key, activeIndex) => change({ activeIndex }) })),
    states,
  ),
  name: 'TopTabs',
  alsoCalled: ['TopTabBar'],
}
export default samples
