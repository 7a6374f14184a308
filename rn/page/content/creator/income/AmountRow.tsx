/*
 * Lays out one gain as a row, with the title and time on the left and the amount on the right. The
 * words take the free width, so a long title wraps and is cut after two lines instead of pushing
 * the amount out.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  title?: string
  /**
   * Left out or empty, it takes up no line.
   */
  time?: string
  /**
   * Finished text with its sign and unit, as in ¥12 or +3 张; nothing is formatted here.
   */
  amount: string
}

const { Row, Words, Title, Time, Amount } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
  Words: view({ flex: 1, marginRight: 12 }),
  Title: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Time: text({ marginTop: 4, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Amount: text({ fontSize: 17, fontWeight: 'bold', lineHeight: 24, color: tokens['common-primary'] }),
}))

/** What a creator has got, when and for what. */
export const AmountRow = ({ title, time, amount }: Props) => (
  <Row>
    <Words>
      <Title numberOfLines={2}>{title}</Title>
      {time ? <Time>{time}</Time> : null}
    </Words>
    <Amount>{amount}</Amount>
  </Row>
)
