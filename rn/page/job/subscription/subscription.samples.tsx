/*
 * Lists the parts of the subscription form and its success view in fixed states for the sample
 * stage. The states cover the optional props: a section with and without an add button or divider,
 * a tag with and without a way to remove it.
 */
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { ConditionTag } from '@/page/job/subscription/ConditionTag'
import { SubscribeSuccessView } from '@/page/job/subscription/SubscribeSuccessView'
import { SubscriptionFormSection } from '@/page/job/subscription/SubscriptionFormSection'

/**
 * Handlers are given because their presence draws a button; a tap has no effect.
 */
const nothing = () => {}

export default [
  samplesOf(SubscriptionFormSection, {
    平常: { title: '职位方向', extraHandler: nothing, children: <ConditionTag str="产品经理" closeHandle={nothing} /> },
    有分隔线: { title: '工作经验', hasSplit: true },
  }),
  samplesOf(
    ConditionTag,
    {
      平常: { str: '北京' },
      很长: { str: '负责企业服务方向的高级用户体验研究负责人（数据与增长）', closeHandle: nothing },
    },
    { inline: true },
  ),
  { name: 'SubscribeSuccessView', states: allOnStage({ 平常: <SubscribeSuccessView /> }) },
] satisfies Samples[]
