/*
 * Shows ScrollTextTabs with nine tabs, wrapped so that a press really moves the active one.
 */
import type { ComponentProps } from 'react'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'
import { ScrollTextTabs } from '@/components/tab/ScrollTextTabs'

const tabs = ['推荐', '产品', '运营', '设计', '市场', '人力资源', '财务', '法务', '行政'].map((name, id) => ({
  id,
  name,
}))
const states: Record<string, ComponentProps<typeof ScrollTextTabs>> = {
  平常: { tabs, activeTabIndex: 0, clickItem() {} },
}

/**
 * The bar only reports a press. `alive` passes the reported index back as `activeTabIndex`; the
 * empty `clickItem` above just fills a required property.
 */
export default samplesOf(
  alive(ScrollTextTabs, change => ({ clickItem: (_tab, activeTabIndex) => change({ activeTabIndex }) })),
  states,
)
