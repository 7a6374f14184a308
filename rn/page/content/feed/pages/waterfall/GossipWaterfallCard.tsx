/*
 * Joins the drawn card of an anonymous post to its actions: opening the post, opening its author,
 * and liking. Each tap that gets past its checks is recorded before anything opens, with a
 * position that counts through both columns. The show record is a function on the component
 * itself, so that a list can send it without drawing a card.
 */
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { GossipWaterfallCardView } from '@/page/content/feed/cards/gossip/GossipWaterfallCardView'
import type { ColumnCard } from '@/page/content/feed/pages/waterfall/ColumnCard'
import { checkGossipIsOnline } from '@/page/content/gossip/actions/checkGossipIsOnline'
import { useGossipTaps } from '@/page/content/gossip/card/useGossipTaps'
import { openGossipAuthor } from '@/page/content/gossip/open/openGossipAuthor'
import { openGossipDetailV2 } from '@/page/content/gossip/open/openGossipDetail'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'
import { PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'

/** What the list tells of the column. */
export interface ColumnInfo extends ExtraFeedInfo {
  numColumns?: number
  /** 0 is the left column. */
  listIndex?: number
}

export interface ColumnCardProps {
  feedData: ColumnCard
  contentWidth: number
  imageHeight: number
  /** In its column. */
  position: number
  extraInfo?: ColumnInfo
}

/** Records count through both columns. */
const positionIn = (place: number, { numColumns, listIndex = 0 }: ColumnInfo = {}) =>
  numColumns === 2 ? place * 2 + listIndex : place

/**
 * Shared by click and show records, so both give a card the same position. The third card of the
 * right column has place 2 and listIndex 1, which makes 2 * 2 + 1 = 5.
 */
const pingFields = ({ id }: ColumnCard, place: number, info?: ColumnInfo) => ({
  feed_id: id,
  feed_type: 'gossip',
  position: positionIn(place, info),
})

function Card({ feedData: gossip, contentWidth, imageHeight, position, extraInfo }: ColumnCardProps) {
  const context = usePageContext()
  const { id: gid, egid, local_task_status } = gossip

  // The fields in more are spread last and so win over the common ones.
  const click = (area: number, event: string = EVENT_NAMES.FEED_CLICK, more?: object) =>
    trackEvent(event, { ...pingFields(gossip, position, extraInfo), tab: extraInfo?.tab, area, ...more })
  const { isTaken, handleLike } = useGossipTaps(gossip, {
    onLiked: liked => click(FeedClickArea.button, EVENT_NAMES.FEED_LIKE, { action: liked ? 'like' : 'unlike' }),
  })

  const openDetail = useTapOnce(() => {
    // Both checks come before the record, so a tap that opens nothing is not counted as a click.
    if (isTaken() || !checkGossipIsOnline(local_task_status, true)) return
    click(FeedClickArea.text)
    openGossipDetailV2({ context, gid, egid, data: gossip, fr: extraInfo?.fr })
  })
  const clickUser = useTapOnce(() => {
    // A failed post returns before checkGossipIsOnline is asked, so that call has no chance to
    // show its message.
    if (local_task_status === PublishTaskStatus.FAILED || !checkGossipIsOnline(local_task_status, true)) return
    click(FeedClickArea.header)
    const { profile_target } = gossip.author_info ?? {}
    // A profile named by the post goes before the anonymous one.
    if (profile_target) openSchema(context, profile_target)
    else openGossipAuthor(context, gossip)
  })
  return (
    <GossipWaterfallCardView
      gossip={gossip}
      contentWidth={contentWidth}
      imageHeight={imageHeight}
      onPress={openDetail}
      onPressUser={clickUser}
      onPressLike={handleLike}
    />
  )
}

/** An anonymous post in a list of two columns. */
export const GossipWaterfallCard = Object.assign(Card, {
  displayName: 'GossipWaterfallCard',
  pingFeedShow(gossip: ColumnCard, place: number, info?: ColumnInfo) {
    try {
      // The two column fields are already worked into the position, so they are kept out of the
      // record; the rest, such as tab, is sent along.
      const { numColumns, listIndex, ...extra } = info ?? {}
      trackEvent(EVENT_NAMES.FEED_REFRESH_SHOW, { ...pingFields(gossip, place, info), ...extra })
    } catch {
      // The list goes on without the record.
    }
  },
})
