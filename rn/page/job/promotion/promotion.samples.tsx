import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { Empty, Loading, NoMore } from '@/page/job/promotion/headhunterListStates'
import { PromotionListHeader } from '@/page/job/promotion/PromotionListHeader'

export default [
  { name: 'headhunterListStates', states: allOnStage({ 空: <Empty />, 加载中: <Loading />, 到底: <NoMore /> }) },
  samplesOf(PromotionListHeader, {
    推广者: { recommendUser: '沈嘉禾', isPromoter: true },
    其他人: { recommendUser: '沈嘉禾', isPromoter: false },
  }),
] satisfies Samples[]
