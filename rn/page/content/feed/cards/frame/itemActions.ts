import { isCompanyLink } from '@/components/richText/openRichTextUrl'
import { getSrcBizScene } from '@/core/navigation/getSrcBizScene'
import type { PageContextValue } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { AdTrackEvent } from '@/page/ad/handleAdPing'
import type { CardActions } from '@/page/content/feed/cards/frame/CardActions'
import { pingAd, pingItemClick } from '@/page/content/feed/cards/frame/itemPings'
import { openItemShare } from '@/page/content/feed/cards/stores/openItemShare'
import { openComplainPage } from '@/page/post/actions/cardActions'
import { deleteFeed } from '@/page/post/actions/deleteFeed'
import { handleFeedLike } from '@/page/post/actions/handleFeedLike'
import { checkOnline } from '@/page/post/actions/isOnline'
import { isLikeOnItsWay } from '@/page/post/actions/likeSync'
import { longPressFeedCard } from '@/page/post/actions/longPressFeedCard'
import { openFeedDetail } from '@/page/post/actions/openFeedDetail'
import { actionBarOf } from '@/page/post/actions/shownLike'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'

interface CardEvents {
  click: string
  like: string
  comment: string
  share: string
  /** Of a reason why the card is not wanted. */
  unwill?: string
}

const feedEvents: CardEvents = {
  click: EVENT_NAMES.FEED_CLICK,
  like: EVENT_NAMES.FEED_LIKE,
  comment: EVENT_NAMES.FEED_COMMENT,
  share: EVENT_NAMES.FEED_SPREAD,
}

interface ItemCard {
  context: PageContextValue
  feed: FeedItem
  position: number
  extraFeedInfo?: ExtraFeedInfo
  /** Stand in every record that the card sends. */
  pingParams: object
  /** How the card's records are called, where they are not those of feeds. */
  events?: CardEvents
  /** Sends the app routes among the item's click records too. */
  appRoutes?: boolean
  /** Sends none of them: the card's own record is all that the server wants. */
  withoutItemPings?: boolean
  copyText?: string
  /** Opens the post, in the place of its own route. With the keyboard, the member begins to write a comment. */
  open?: (keyboard: 0 | 1) => void
  afterClickCard?: (clicked: { position: number; id: FeedItem['id']; type: 1 }) => void
}

interface ItemActions extends CardActions {
  /** Something else in the card was tapped: its header, a picture. */
  pingClick: (area: number, more?: object) => void
  openDetail: (query?: object) => void
  /** Answers, once the server has, whether the member likes the post now. */
  onClickLike: () => Promise<boolean | undefined> | undefined
}

/** The query with which a card opens its post. */
export const detailQuery = ({
  context,
  feed,
  extraFeedInfo = {},
}: Pick<ItemCard, 'context' | 'feed' | 'extraFeedInfo'>) => ({
  fr_category: extraFeedInfo.category,
  fr_tab: extraFeedInfo.tab,
  src_biz_scene: getSrcBizScene(context),
  source_request_id: feed.request_id,
  fr: extraFeedInfo.fr,
})

/** What taps on a card do that draws an item itself: each is recorded, then done. A post on its way refuses them. */
export function itemActions(card: ItemCard): ItemActions {
  const { context, feed, position, pingParams, events = feedEvents, appRoutes, afterClickCard } = card
  const { id } = feed

  const track = (event: string, more?: object) => trackEvent(event, { ...pingParams, ...more })
  const pingClick = (area: number, more?: object) =>
    // Other lists do not tell the parts of a card apart.
    track(events.click, events.click === EVENT_NAMES.FEED_CLICK ? { area, ...more } : more)
  const payClick = () => pingAd(feed, AdTrackEvent.click)

  const openDetail = (query?: object) =>
    openFeedDetail({ context, feedData: feed, queryParams: { ...detailQuery(card), ...query } })
  const open = card.open ?? (keyboard => openDetail({ comment_if_need: keyboard || undefined }))

  return {
    pingClick,
    openDetail,

    onPressCard() {
      if (!checkOnline(feed)) return
      pingClick(FeedClickArea.text)
      if (card.withoutItemPings) payClick()
      else pingItemClick(feed, { appRoutes })
      open(0)
      afterClickCard?.({ position, id, type: 1 })
    },

    onLongPressCard: () =>
      longPressFeedCard({
        context,
        feedData: feed,
        copyText: card.copyText,
        afterChoose: label => {
          if (label === '分享' && checkOnline(feed)) openItemShare(context, feed)
        },
      }),

    onClickLike() {
      if (!checkOnline(feed) || id === undefined || isLikeOnItsWay(id)) return
      track(events.like, { action: actionBarOf(feed).liked ? 'unlike' : 'like' })
      payClick()
      return handleFeedLike(feed)
    },

    onClickComment() {
      if (!checkOnline(feed)) return
      track(events.comment)
      payClick()
      open(1)
    },

    onClickShare() {
      if (!checkOnline(feed)) return
      track(events.share)
      payClick()
      openItemShare(context, feed)
    },

    onDelete() {
      deleteFeed({ context, feedData: feed })
      payClick()
    },

    onClickUnwillItem(unwill, toast) {
      if (events.unwill) trackEvent(events.unwill, { click: unwill.type, id, ...pingParams })
      if (unwill.type === report) {
        // The panel is still closing.
        setTimeout(() => openComplainPage(context.react_id, id), 50)
        return
      }
      FeedUnwill.dropItem({ feed, unwill, toast })
      pingAd(feed, AdTrackEvent.close)
    },

    onClickComplain: () => openComplainPage(context.react_id, id),

    onPressRichTextUrl(url) {
      pingClick(FeedClickArea.content_url, { rich_text_url: url })
      if (!isCompanyLink(url)) payClick()
    },
  }
}

/** The reason that reports the post. */
const report = -1
