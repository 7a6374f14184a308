/*
 * Shows CardSkeleton on a page and in a card, with `dataFetching` set, since it draws nothing
 * otherwise.
 */
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { CardSkeleton } from '@/components/skeleton/CardSkeleton'

const samples: Samples = {
  name: 'CardSkeleton',
  states: allOnStage({ 整页: <CardSkeleton dataFetching />, 卡片里: <CardSkeleton dataFetching type="card" /> }, 280),
}
export default samples
