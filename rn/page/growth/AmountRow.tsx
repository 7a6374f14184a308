import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { recordTime } from '@/page/growth/recordTime'

interface Props {
  title?: string
  crtime?: number | string
  amount?: number
}

const { Row, Words, Title, Time, Amount } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Words: view({ flex: 1 }),
  Title: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Time: text({ marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Amount: text(
    { fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] },
    { earned: { color: tokens['common-green'] } },
  ),
}))

/** What has come or gone, such as grains. */
export const AmountRow = ({ title, crtime, amount = 0 }: Props) => (
  <Row>
    <Words>
      <Title>{title}</Title>
      <Time>{recordTime(crtime)}</Time>
    </Words>
    <Amount earned={amount > 0}>{amount > 0 ? `+${amount}` : String(amount)}</Amount>
  </Row>
)
