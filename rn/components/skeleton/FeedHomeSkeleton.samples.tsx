/*
 * Shows the feed and the post skeletons on stages of set height, which they fill and which cut off
 * the rest. At 480 the third feed card is cut.
 */
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { FeedHomeSkeleton } from '@/components/skeleton/FeedHomeSkeleton'
import { GossipDetailSkeleton } from '@/components/skeleton/GossipDetailSkeleton'

const samples: Samples[] = [
  { name: 'FeedHomeSkeleton', states: allOnStage({ 平常: <FeedHomeSkeleton /> }, 480) },
  { name: 'GossipDetailSkeleton', states: allOnStage({ 平常: <GossipDetailSkeleton status="loading" /> }, 560) },
]
export default samples
