/*
 * Shows FeedSkeleton without and with its tabs, on stages as high as their content.
 */
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { FeedSkeleton } from '@/components/skeleton/FeedSkeleton'

const samples: Samples = {
  name: 'FeedSkeleton',
  states: allOnStage({ 平常: <FeedSkeleton />, 带标签: <FeedSkeleton showTabs /> }),
}
export default samples
