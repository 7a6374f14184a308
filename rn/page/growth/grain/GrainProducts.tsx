/*
 * Draws the card of goods that grains can be exchanged for, a row for each with its title, price
 * and button. It keeps no state of its own: the balance and the sending flag come in as props and
 * decide whether a button is live and what it says. A tap spends nothing here; it hands the whole
 * product back through onExchange, and the caller asks and sends.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { GrainProduct } from '@/page/growth/grain/grainApi'

interface Props {
  products: readonly GrainProduct[]
  /** So many grains the member has. */
  balance: number
  isSending: boolean
  onExchange: (product: GrainProduct) => void
}

const { Card, Heading, Row, Words, Title, Price, None } = makeParts(tokens => ({
  Card: view({ gap: 14, margin: 16, padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  Heading: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Words: view({ flex: 1 }),
  Title: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Price: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  None: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** What grains can be exchanged for. */
export const GrainProducts = ({ products, balance, isSending, onExchange }: Props) => (
  <Card>
    <Heading accessibilityRole="header">兑换</Heading>
    {products.length === 0 ? <None>暂无可兑换的商品</None> : null}
    {products.map(product => {
      const { product_id, title, price = 0 } = product
      // A price equal to the balance is still enough: with 10 grains, 10 can be paid and 11
      // cannot. A product without a price counts as 0.
      const lacks = price > balance
      return (
        <Row key={product_id}>
          <Words>
            <Title>{title}</Title>
            {price ? <Price>{`${price} 栖粒`}</Price> : null}
          </Words>
          <Button
            type="button_s_exact_blue_round"
            disabled={lacks || isSending}
            onClick={() => !isSending && onExchange(product)}
          >
            {lacks ? '栖粒不足' : '兑换'}
          </Button>
        </Row>
      )
    })}
  </Card>
)
