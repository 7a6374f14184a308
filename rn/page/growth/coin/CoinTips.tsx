/*
 * Prints two fixed terms of sale under a heading; the sale dialog and the recharge page both show
 * them below the buy button.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

const { Title, Line } = makeParts((tokens, isDark) => ({
  Title: text({ marginBottom: 4, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Line: text({ fontSize: 12, lineHeight: 18, color: isDark ? tokens['common-secondary'] : '#6E727A' }),
}))

/** What coins are for. */
export const CoinTips = () => (
  <>
    <Title>充值说明：</Title>
    <Line>·栖点可以用来购买栖栖提供的服务与产品，不支持退款和提现。</Line>
    <Line>·栖点有效期为永久有效。</Line>
  </>
)
