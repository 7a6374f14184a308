/*
 * Shows ArrowTabRow with presses that work: `alive` keeps the chosen value and hands it back as
 * `activeTabs`.
 */
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'
import { type ArrowTab, ArrowTabRow, type ArrowTabRowProps } from '@/components/tab/ArrowTabRow'
import { getResourceUri } from '@/core/share/getResourceUri'
import follow from '@/resource/kit/badge/follow.png'

const tabs = [
  { value: 'city', label: '北京' },
  { value: 'industry', name: '互联网与软件和信息技术服务' },
  { value: 'more', label: '筛选', active: true },
]
const withPicture = [{ value: 'alumni', label: '只看', icon: getResourceUri({ url: follow }) }, ...tabs]
/**
 * Fills the required prop; the answer below takes its place.
 */
const onTabClick = () => {}

export default samplesOf(
  alive<ArrowTabRowProps<ArrowTab>>(ArrowTabRow, change => ({
    // Each press replaces the last choice, but "more" stays active by its own flag.
    onTabClick: ({ value }) => change({ activeTabs: [value] }),
  })),
  {
    平常: { tabs, onTabClick },
    自带图标: { tabs: withPicture, onTabClick },
    没有箭头: { tabs, onTabClick, arrowIcon: false },
  },
)
