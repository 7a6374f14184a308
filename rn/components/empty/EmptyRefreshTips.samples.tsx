/*
 * Samples of the empty list with its usual tip and with the caller's own words in its place.
 */
import { EmptyRefreshTips } from '@/components/empty/EmptyRefreshTips'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'

const samples: Samples = {
  name: 'EmptyRefreshTips',
  alsoCalled: ['EmptyTipsView'],
  states: allOnStage(
    { 平常: <EmptyRefreshTips />, 自己的话: <EmptyRefreshTips emptyTips="榜单正在更新中，先看看其他的吧" /> },
    360,
  ),
}
export default samples
