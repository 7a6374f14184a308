/*
 * Shows ListCardSkeleton alone, on a stage whose height is left to the card.
 */
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { ListCardSkeleton } from '@/components/skeleton/ListCardSkeleton'

const samples: Samples = { name: 'ListCardSkeleton', states: allOnStage({ 平常: <ListCardSkeleton /> }) }
export default samples
