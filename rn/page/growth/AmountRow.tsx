/*
 * Lays out one entry of a record of amounts: title and time on the left, which take the free
 * width, and the signed amount on the right.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { EntryRow } from '@/page/growth/EntryRow'
import { recordTime } from '@/page/growth/recordTime'

interface Props {
  title?: string
  crtime?: number | string
  /**
   * 5 is shown as +5 in green, -5 as -5 and 0 as 0, both in the plain colour. A missing amount
   * counts as 0.
   */
  amount?: number
}

const { Words, Title, Time, Amount } = makeParts(tokens => ({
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
  <EntryRow>
    <Words>
      <Title>{title}</Title>
      <Time>{recordTime(crtime)}</Time>
    </Words>
    <Amount earned={amount > 0}>{amount > 0 ? `+${amount}` : String(amount)}</Amount>
  </EntryRow>
)
