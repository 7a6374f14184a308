/*
 * Shows the followed companies as a sideways row of pictures, with their number and the current
 * order above. All state lives in `UserConcernListStore`: the head opens or closes the choice of
 * order, a chip picks one, and both report through `changeOrder`. As an observer, the component is
 * drawn again when the observable state it has read changes.
 */
import { observer } from 'mobx-react-lite'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, scrollView, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { CardImage, UserConcernListStore } from '@/page/company/space/UserConcernListStore'

/** In which the companies can stand. */
export const orders = [
  { name: '最近关注', value: 'followed' },
  { name: '最近更新', value: 'updated' },
]

/**
 * A card takes 136 of the row, 128 for itself and 8 for the gap. The picture repeats the card's
 * width, so the two have to change together.
 */
const { Block, Head, Title, Order, OrderText, Row, Card, Picture, Name } = makeParts(tokens => ({
  Block: view({ paddingBottom: 16, backgroundColor: tokens['bg-card'] }),
  Head: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 16,
  }),
  Title: text({ fontSize: 15, fontWeight: '600', color: tokens['common-primary'] }),
  Order: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  OrderText: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Row: scrollView({ paddingHorizontal: 16 }),
  Card: touchable({ width: 128, marginRight: 8 }),
  Picture: netImage({ width: 128, height: 80, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Name: text({ marginTop: 6, fontSize: 12, lineHeight: 17, color: tokens['common-primary'] }),
}))

/**
 * Sits outside the component, so the chips receive the same style object at each drawing.
 */
const ordersPlace = { paddingHorizontal: 16, paddingBottom: 12 }

/** The companies that the member follows, as pictures, in the order of their choice. */
export const ConcernCards = observer(function ConcernCards({ store }: { store: UserConcernListStore }) {
  const page = usePageContext()
  const { tokens } = useTheme()
  // `idx` is a position in `orders`, not one of its `value` texts: 0 stands for 最近关注, 1 for 最近更新.
  // A missing `isShowOrder` counts as closed. `changeOrder` is called apart from the store, so it
  // must not rely on `this`.
  const { concernList, selectOrderIdx: idx, isShowOrder = false, changeOrder } = store
  // Leads to the company's space and names this list in `fr`. The opening is throttled, so quick
  // repeated taps do not each open a page.
  const open = ({ webcid }: CardImage) =>
    openSchemaThrottle(page, screenRoute('CompanyDetailPage', { webcid, fr: 'my_follow_company' }))
  // The button in the head flips `flag` and keeps `idx`, so opening the choice leaves the order
  // alone. A chip sends its own position with `flag` false: tapping the second one calls
  // `changeOrder` with 1 and closes the choice. An `idx` outside `orders` would leave the button
  // without a name but break nothing.
  return (
    <Block>
      <Head>
        <Title accessibilityRole="header">{`${concernList.length}家公司`}</Title>
        <Order
          hitSlop={10}
          accessibilityLabel="排序"
          aria-expanded={isShowOrder}
          onPress={() => changeOrder({ flag: !isShowOrder, idx })}
        >
          <OrderText>{orders[idx]?.name}</OrderText>
          <IconPicture kind="down" size={10} color={tokens['common-secondary']} />
        </Order>
      </Head>
      {isShowOrder ? (
        <ChoiceChips
          size="m"
          isSingle
          accessibilityLabel="排序"
          options={orders.map(({ name }, value) => ({ value, label: name }))}
          chosen={[idx]}
          onToggle={idx => changeOrder({ flag: false, idx })}
          style={ordersPlace}
        />
      ) : null}
      <Row horizontal showsHorizontalScrollIndicator={false}>
        {concernList.map(company => (
          <Card key={company.webcid} accessibilityRole="link" onPress={() => open(company)}>
            <Picture source={{ uri: company.url }} resizeMode="cover" />
            <Name numberOfLines={1}>{company.name}</Name>
          </Card>
        ))}
      </Row>
    </Block>
  )
})
