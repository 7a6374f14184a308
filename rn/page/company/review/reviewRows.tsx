/*
 * Turns the state of a `CompanyReviewListStore` into the rows of one list and tells that list how
 * to key and draw them. Rows are either feed items, which the list draws through `reviewCards`, or
 * drawn rows, which bring their own element. `reviewRows` fixes the order: head, the member's
 * pending rating, reviews, the entry to the folded ones, and the folded ones.
 */
import type { ReactElement } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { buildPendingRatingRecord } from '@/page/company/review/buildPendingRatingRecord'
import type { CompanyReviewListStore } from '@/page/company/review/CompanyReviewListStore'
import { CompanyReviewCard } from '@/page/content/feed/CompanyReviewCard'
import { itemKeyOf } from '@/page/content/feed/list/ListEntry'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { CompanyRatingRow } from '@/page/post/CompanyRatingRow'
import { cardInset } from '@/page/post/cardInset'
import type { FeedCardMap, FeedCardProps } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** Something beside the reviews that draws itself. */
export interface DrawnRow {
  /**
   * Has to differ from `pending` and `folded`, which `reviewRows` uses for its own rows.
   */
  key: string
  draw: () => ReactElement
}

export type ReviewRow = FeedItem | DrawnRow

/** No reply can hold a function. */
const isDrawn = (row: ReviewRow): row is DrawnRow => typeof (row as DrawnRow).draw === 'function'

/**
 * Drawn rows bring their key along; feed items get the one that `itemKeyOf` gives.
 */
export const keyOfRow = (row: ReviewRow) => (isDrawn(row) ? row.key : itemKeyOf(row))
/** Reviews are drawn by the list, as in any feed. */
export const drawRow = ({ item }: { item: ReviewRow }) => (isDrawn(item) ? item.draw() : undefined)

const { Rated, Fold, FoldText } = makeParts(tokens => ({
  Rated: view({ paddingTop: cardInset, paddingHorizontal: cardInset, backgroundColor: tokens['bg-card'] }),
  Fold: touchable({ alignItems: 'center', justifyContent: 'center', height: 48, backgroundColor: tokens['bg-card'] }),
  FoldText: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/**
 * Taken from the main map, which the spread below copies and does not change. `RatedGossip` can
 * therefore draw this card without ending up in itself. The cast is needed because the map's type
 * allows the entry to be absent.
 */
const Anonymous = MainFeedCardMap.gossip as NonNullable<FeedCardMap['gossip']>
const atTop = { marginTop: 0 }

/** Cards of anonymous posts know no stars. */
function RatedGossip(props: FeedCardProps) {
  // A post without a rating, or with a total of 0, gets no star row and looks as in other feeds.
  const { company_review_detail: review } = props.feedData as Gossip
  return (
    <>
      {review?.total ? (
        <Rated>
          <CompanyRatingRow data={review} style={atTop} />
        </Rated>
      ) : null}
      <Anonymous {...props} />
    </>
  )
}

/**
 * Only `gossip` is exchanged; it has to come after the spread to win over the main entry.
 */
export const reviewCards: FeedCardMap = { ...MainFeedCardMap, gossip: RatedGossip }

/** All that a list of ratings shows under `head`. */
export function reviewRows(store: CompanyReviewListStore, head: readonly DrawnRow[]): ReviewRow[] {
  const { feeds, foldFeeds, foldCount, expanded, remain, loaderStatus } = store
  const pending = buildPendingRatingRecord(store.publishData)
  // Both conditions count: the last request has succeeded and nothing remains. With 12 folded
  // reviews and `remain` at 20 there is no entry yet; at 0 it appears below the last review, and
  // it goes once `expanded` is set.
  const isAtEnd = loaderStatus === 'success' && remain === 0
  return [
    ...head,
    ...(pending ? [{ key: 'pending', draw: () => <CompanyReviewCard card={cardOf(pending)} /> }] : []),
    ...feeds,
    ...(foldCount > 0 && isAtEnd && !expanded ? [{ key: 'folded', draw: () => <FoldedEntry store={store} /> }] : []),
    ...foldFeeds,
  ]
}

/** Lists of anonymous posts know its tags in another form. */
const cardOf = ({ header, text, company_review_detail }: NonNullable<ReturnType<typeof buildPendingRatingRecord>>) => ({
  header,
  text,
  company_review_detail,
})

/**
 * `onPressExpand` is handed over without its store, so it has to stay a function that works when
 * called on its own.
 */
const FoldedEntry = ({ store }: { store: CompanyReviewListStore }) => (
  <Fold onPress={store.onPressExpand}>
    <FoldText>{`展开 ${store.foldCount} 条折叠的点评`}</FoldText>
  </Fold>
)
