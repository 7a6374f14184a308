/*
 * Draws a card for a product with its icon, name and description, and below them a row for each
 * thing to read. It keeps no state: all that is drawn comes from `data`, and without it there is
 * no card. A press on a row opens its target through the page's context.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { AiProduct } from '@/page/content/topic/detail/AiProduct'

const { Block, Product, Icon, Words, Name, Desc, Row, Mark, Title } = makeParts(tokens => ({
  Block: view({ padding: 16, backgroundColor: tokens['bg-card'] }),
  Product: view({ flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 4 }),
  Icon: netImage({ width: 40, height: 40, borderRadius: 8 }),
  Words: view({ flex: 1 }),
  Name: text({ fontSize: 15, fontWeight: 'bold', lineHeight: 21, color: tokens['common-primary'] }),
  Desc: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 }),
  Mark: text({
    overflow: 'hidden',
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 16,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
  Title: text({ flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/** The product that a topic is about, and what to read first. */
export function MustReadBlock({ data }: { data?: AiProduct }) {
  // Stands before the early return because hooks have to run in the same order on every render,
  // and `data` may come only later.
  const context = usePageContext()
  if (!data) return null
  // The default stands in for a missing list, so a product with nothing to read still gets its
  // card, only without rows.
  const { name, desc, icon, must_read = [] } = data
  // The title is the key of a row, so the titles of one product have to differ. A row without a
  // target stays readable but cannot be pressed.
  return (
    <Block>
      <Product>
        {icon ? <Icon source={{ uri: icon }} /> : null}
        <Words>
          <Name numberOfLines={1}>{name}</Name>
          {desc ? <Desc numberOfLines={2}>{desc}</Desc> : null}
        </Words>
      </Product>
      {must_read.map(({ title, target }) => (
        <Row
          key={title}
          accessibilityRole="link"
          disabled={!target}
          onPress={() => openSchemaThrottle(context, target)}
        >
          <Mark>必读</Mark>
          <Title numberOfLines={1}>{title}</Title>
        </Row>
      ))}
    </Block>
  )
}
