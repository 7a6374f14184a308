import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

const { Title, Line } = makeParts((tokens, isDark) => ({
  Title: text({ marginBottom: 4, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Line: text(
    { fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] },
    { onCard: isDark ? {} : { color: '#6E727A' } },
  ),
}))

/** What coins are for. On the ground of a page the lines are darker. */
export const CoinTips = ({ onCard }: { onCard?: boolean }) => (
  <>
    <Title>充值说明：</Title>
    <Line onCard={onCard}>·栖点可以用来购买栖栖提供的服务与产品，不支持退款和提现。</Line>
    <Line onCard={onCard}>·栖点有效期为永久有效。</Line>
  </>
)
