/*
 * Shows the card with numbered rules, one of them bold, and with a rule that has no number and is
 * moved in by 8 instead.
 */
import type { Samples } from '@/components/sample/Samples'
import { Li, RulesCard } from '@/components/text/RulesCard'

const samples: Samples = {
  name: 'RulesCard',
  states: {
    带序号: (
      <RulesCard title="活动规则">
        <Li indicator={1}>每位会员每天可以抽一次，当天 24 点前有效。</Li>
        <Li indicator={2}>曝光卡会在 10 分钟内发到“我的权益”，用一张能让 3000 位同行看到你的主页，有效期 7 天。</Li>
        <Li indicator={3} fontWeight="600">
          发现刷号，奖励收回。
        </Li>
      </RulesCard>
    ),
    没有序号: (
      <RulesCard title="怎么算影响力">
        <Li left={8}>发动态、写评论、被人关注，都会加分。</Li>
      </RulesCard>
    ),
  },
}
export default samples
