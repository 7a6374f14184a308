/*
 * Shows the wishes of a circle as pictures in a row that scrolls sideways. The link in the head
 * and the wishes open the same page and differ only in whether a `gid` goes along.
 */
import { use } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, touchable } from '@/components/parts/Part'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CardPlaceContext, type CircleCardProps } from '@/page/content/circle/item/CardPlace'
import { CircleCardFrame } from '@/page/content/circle/item/CircleCardFrame'
import { WishPicture } from '@/page/content/circle/wish/WishPicture'
import { internCircle } from '@/page/record/circle/CircleEntrance'
import { gossip } from '@/page/record/gossip/Gossip'

const shape = record({ title: text, cards: listOf(gossip) })

const { Row, Wish } = makeParts(() => ({
  Row: scrollView({}),
  Wish: touchable({ width: 240, marginRight: 8 }),
}))

/** A few of the wishes that hang in the circle. Each leads to the wall, and stands first there. */
export function WishAlbumCardCore({ feedData }: CircleCardProps) {
  const context = usePageContext()
  const { webcid } = use(CardPlaceContext)
  const { title = '大家的心愿', cards = [] } = shape(feedData) ?? {}
  // The intern circle is told by a flag, and its `webcid` is then not passed. Made text first, so
  // that a number compares equal too.
  const circle = String(webcid) === internCircle ? { isComboCircle: 1 } : { webcid }
  const open = useTapOnce((gid?: number | string) => openRNPage(context, 'WishCardListPage', { ...circle, gid }))
  // Without wishes the head and its link are left out as well.
  if (cards.length === 0) return null
  // The link calls `open()` without an argument; passed on directly, `open` would take what the
  // press hands over for a `gid`.
  return (
    <CircleCardFrame title={title} more="心愿墙" onMore={() => open()}>
      <Row horizontal showsHorizontalScrollIndicator={false}>
        {cards.map(({ id, text, wish_card_data }) => (
          <Wish key={String(id)} activeOpacity={0.8} onPress={() => open(id)}>
            <WishPicture cover={wish_card_data?.cover} content={text} />
          </Wish>
        ))}
      </Row>
    </CircleCardFrame>
  )
}
