/*
 * Draws the wall as two panes, the wishes and the ranking, under tabs that appear only where the
 * store says there is a ranking. Each pane is an observer of its own and reads its list from the
 * store, so a change in one list does not render the other. Taps go up through the callbacks;
 * nothing here changes the store directly.
 */
import { observer } from 'mobx-react-lite'
import { VerticalRollingView } from '@/components/carousel/VerticalRollingView'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { TabPane } from '@/components/tab/TabPane'
import { EmptyView } from '@/page/content/circle/wish/EmptyView'
import { MyWishStatusCard } from '@/page/content/circle/wish/MyWishStatusCard'
import { RankRow } from '@/page/content/circle/wish/RankRow'
import { Tabs } from '@/page/content/circle/wish/Tabs'
import { TabType } from '@/page/content/circle/wish/TabType'
import type { WishActivityStore } from '@/page/content/circle/wish/WishActivityStore'
import { WishCardListItem } from '@/page/content/circle/wish/WishCardListItem'
import type { MarqueeWish, RankEntry } from '@/page/content/circle/wish/wishRecords'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  store: WishActivityStore
  onTabChange: (tab: string) => void
  openWish: () => void
  /**
   * Without a card nothing is shared, since shareWish ignores an undefined wish.
   */
  openShare: (card?: Gossip) => void
}

/**
 * The line height of 36 equals the viewHeight given to the rolling view and the minHeight of the
 * strip. Change all three together, or the lines no longer fit the steps in which they roll.
 */
const { Marquee, MarqueeText, Entered } = makeParts(tokens => ({
  Marquee: view({ minHeight: 36, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  MarqueeText: text({ fontSize: 13, lineHeight: 36, color: tokens['common-secondary'] }),
  Entered: text({ marginBottom: 8, marginHorizontal: 16, fontSize: 12, color: tokens['common-tertiary'] }),
}))

/** The wishes of a circle and, where there is one, their ranking. */
export const WishCardListView = observer(function WishCardListView({ store, onTabChange, ...open }: Props) {
  // Read inside the observer, so that a change of any of the three draws the tabs and panes again.
  const { activeTab, isShowRank, isActive } = store
  return (
    <>
      {isShowRank ? <Tabs activeTab={activeTab} onTabChange={onTabChange} isInternActive={isActive} /> : null}
      <TabPane isActive={activeTab !== TabType.Ranking}>
        <Wishes store={store} />
      </TabPane>
      <TabPane isActive={activeTab === TabType.Ranking}>
        <Ranking store={store} {...open} />
      </TabPane>
    </>
  )
})

const Wishes = observer(function Wishes({ store }: Pick<Props, 'store'>) {
  const pages = store.wishes.of(store.list)
  // An empty list alone does not prove that there are no wishes: a page may bring no cards and
  // still say has_more. Then moreStatus is not 'empty', and the list stays mounted to load
  // further.
  const isComplete = pages.status === 'empty' || (pages.status === 'success' && pages.moreStatus === 'empty')
  // The length is checked as well, because the status stays 'success' when the last wish is
  // deleted after loading.
  if (isComplete && pages.list.length === 0) return <EmptyView />
  return (
    <PagedFlatList
      pages={pages}
      keyExtractor={keyOfWish}
      renderItem={renderWish}
      ListHeaderComponent={<WishMarquee wishes={store.marqueeData} />}
    />
  )
})

/**
 * Kept outside the components, so the list gets the same functions at each render.
 */
const keyOfWish = ({ id }: Gossip) => String(id)
const renderWish = ({ item }: { item: Gossip }) => <WishCardListItem card={item} />

/**
 * With no lines there is no strip at all, rather than an empty bar of 36 above the wishes.
 */
const WishMarquee = ({ wishes }: { wishes: readonly MarqueeWish[] }) =>
  wishes.length > 0 ? (
    <Marquee>
      <VerticalRollingView data={wishes} viewHeight={36} startNow renderLine={renderLine} onClick={nothing} />
    </Marquee>
  ) : null

const renderLine = ({ content }: MarqueeWish) => <MarqueeText numberOfLines={1}>{content}</MarqueeText>
const nothing = () => {}

const Ranking = observer(function Ranking({ store, ...open }: Omit<Props, 'onTabChange'>) {
  const { rankData, myRank, rankEnterTime, ranks } = store
  // The header waits for an answer. While the ranking loads, or after an error, the member's own
  // place is unknown, and the card would claim that nothing was published. An empty ranking does
  // count as an answer and keeps the card.
  const pages = ranks.of(rankData)
  return (
    <PagedFlatList
      pages={pages}
      keyExtractor={keyOfEntry}
      renderItem={renderEntry}
      emptyText="还没有人上榜"
      ListHeaderComponent={
        pages.status === 'success' || pages.status === 'empty' ? (
          <>
            <MyWishStatusCard myRank={myRank} rankData={rankData} {...open} />
            <Entered>截至 {rankEnterTime}</Entered>
          </>
        ) : null
      }
    />
  )
})

/**
 * The gid may be a number or a string, while a list key has to be a string.
 */
const keyOfEntry = ({ gid }: RankEntry) => String(gid)
const renderEntry = ({ item }: { item: RankEntry }) => <RankRow entry={item} />
