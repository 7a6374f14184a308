import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

const { Page, Card, Row, Face, Lines, Line } = makeParts(tokens => ({
  Page: view({ flex: 1, gap: 8, overflow: 'hidden' }),
  Card: view({ padding: 16, gap: 12, backgroundColor: tokens['bg-card'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 10 }),
  Face: view({ width: 40, height: 40, borderRadius: 20, backgroundColor: tokens['common-border'] }),
  Lines: view({ flex: 1, gap: 8 }),
  Line: view({ height: 12, borderRadius: 6, backgroundColor: tokens['common-border'] }, { short: { width: '40%' } }),
}))

const cards = ['first', 'second', 'third', 'fourth', 'fifth']

/** The shape of a feed while its first page is on the way. */
export const FeedHomeSkeleton = () => (
  <Page accessibilityLabel="加载中">
    {cards.map(card => (
      <Card key={card}>
        <Row>
          <Face />
          <Lines>
            <Line short />
            <Line />
          </Lines>
        </Row>
        <Line />
        <Line />
        <Line short />
      </Card>
    ))}
  </Page>
)
