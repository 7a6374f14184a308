/*
 * Loads a mixed list of reviews and impressions page by page and keeps it in step with news from
 * elsewhere. Likes and deletions are written into the loaded list, while new or changed entries
 * make it load again. `isByMember` decides what is fetched, which news count and whether a visitor
 * is invited to write.
 */
import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useBroadcast } from '@/core/events/useBroadcast'
import type { Follow } from '@/core/list/Follow'
import { usePagedList } from '@/core/list/usePagedList'
import { usePageContext } from '@/core/page/PageContext'
import { changeById } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import type { Review } from '@/page/person/data/useFetchCommentList'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { ImpressionRow } from '@/page/profile/impression/ImpressionRow'
import { useImpressionNews } from '@/page/profile/impression/useImpressionNews'
import { AddReviewHint } from '@/page/profile/review/AddReviewHint'
import { eventNames, fetchOpinions, isImpression, type Opinion } from '@/page/profile/review/opinions'
import { ReviewRow } from '@/page/profile/review/ReviewRow'
import { commentLikeChanged, commentListChanged } from '@/page/profile/review/reviewBroadcasts'
import { useLikeNews } from '@/page/profile/review/useReviewNews'

const { Invitation } = makeParts(tokens => ({
  Invitation: view(
    { alignSelf: 'stretch', paddingTop: 8, backgroundColor: tokens['bg-card'] },
    { isAlone: { borderRadius: 8 } },
  ),
}))

/**
 * The prefix keeps an impression and a review with equal ids apart. An impression without a `uid`
 * is known by its text.
 */
const keyOf = (opinion: Opinion) =>
  isImpression(opinion) ? `impression ${opinion.uid ?? opinion.text}` : `review ${opinion.id}`

/** A friend may have written several. */
const rowKeyOf = (opinion: Opinion, index: number) =>
  `${isImpression(opinion) ? opinion.uid : opinion.src_user?.id}_${index}`

/**
 * Likes changed elsewhere are written into the loaded entries by id, without a request. What
 * `hear` returns is handed back, so that the list can stop listening.
 */
const followLikes: Follow<Opinion> = change =>
  commentLikeChanged.hear(({ evaluation_list = [] }) =>
    change(opinions => {
      const reviews = opinions as readonly Review[]
      for (const { id, mylike, likes } of evaluation_list) changeById(reviews, id, { mylike, likes })
    }),
  )

interface RowProps {
  opinion: Opinion
  isByMember: boolean
  last: boolean
  onLiked: (review: Review) => void
}

function OpinionListRow({ opinion, isByMember, last, onLiked }: RowProps) {
  const row = { event_name: eventNames[isByMember ? 'given' : 'received'], inCommentListPage: true, last }
  return isImpression(opinion) ? (
    <ImpressionRow impression={opinion} {...row} />
  ) : (
    <ReviewRow review={opinion} isByMember={isByMember} onLiked={onLiked} from="FriendCommentList" {...row} />
  )
}

const loadingFooter = { loadingText: '加载中', imageStyle: square(15) }

/** All reviews and impressions of a member, or the reviews that the member gave. */
export function OpinionList({ isByMember = false }: { isByMember?: boolean }) {
  const page = usePageContext()
  const { self_uid, dstu } = getUIDInfoFromContext(page)
  const opinions = usePagedList({
    fetcher: (cursor, isByMember: boolean) => fetchOpinions(page, cursor, isByMember),
    filter: isByMember,
    follow: followLikes,
  })
  const { changeList, refresh, refreshing, moreStatus } = opinions
  // Swaps in the liked review by id and leaves the other entries as the same objects. Impressions
  // are passed over, since their ids are of another kind.
  const onLiked = useCallback(
    (liked: Review) =>
      changeList(list => list.map(one => (!isImpression(one) && isSameId(one.id, liked.id) ? liked : one))),
    [changeList],
  )
  // Compared by identity in `renderItem`, so it must come from the very list that is shown. When
  // it changes, `renderItem` changes too and the former last row is drawn anew.
  const last = opinions.list.at(-1)
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<Opinion>) => (
      <OpinionListRow opinion={item} isByMember={isByMember} last={item === last} onLiked={onLiked} />
    ),
    [isByMember, last, onLiked],
  )
  const isLoading = refreshing || moreStatus === 'loading'
  // Guards what the member does by hand: pulling or scrolling during a load starts no second one.
  // The broadcasts below call `refresh` directly, because their news must not be dropped.
  const unlessLoading = (load: () => unknown) => () => {
    if (!isLoading) load()
  }

  useLikeNews()
  useBroadcast(commentListChanged, ({ uid, deletedCommentId }) => {
    // In the list of received reviews, news about another member are ignored. In the list of given
    // ones `uid` is no reason to skip, as those reviews belong to many profiles.
    if (uid && !isByMember && !isSameId(uid, dstu)) return
    // A deleted review is simply taken out. Any other change needs a new load, since the broadcast
    // does not bring the review itself.
    if (!deletedCommentId) refresh()
    else changeList(list => list.filter(one => isImpression(one) || !isSameId(one.id, deletedCommentId)))
  })
  // If the giver still has impressions here, their new content has to be loaded. If not, the
  // giver's row is removed and the reviews stay.
  useImpressionNews(({ giver, hasSome }) => {
    if (hasSome) refresh()
    else changeList(list => list.filter(one => !isImpression(one) || !isSameId(one.uid, giver)))
  })

  // Only visitors are invited, and only where received reviews are listed. Otherwise this is
  // `false`, and an empty list falls back to the plain text. With no entries the invitation stands
  // alone and gets round corners, else it follows the last row.
  const invitation = !isByMember && !isSameId(self_uid, dstu) && (
    <Invitation isAlone={opinions.list.length === 0}>
      <AddReviewHint />
    </Invitation>
  )
  return (
    <PagedFlatList
      pages={{ ...opinions, refresh: unlessLoading(refresh), fetchMore: unlessLoading(opinions.fetchMore) }}
      keyExtractor={keyOf}
      rowKey={rowKeyOf}
      renderItem={renderItem}
      emptyText={invitation || '还没有点评'}
      footerText={invitation}
      loadingFooter={loadingFooter}
    />
  )
}
