/*
 * Picks the card that draws an item in lists whose cards work on stores. The table pairs block
 * keys with cards, some of them wrapped by withFeedItem or withItemData to fit in. An item is
 * matched by the blocks it carries: the first key that has both a card and a filled block decides,
 * and the card is then looked up by that key. An ad gets one more check, as its block may be there
 * without being drawable.
 */
import { AdEntryCard } from '@/page/content/feed/cards/ad/AdEntryCard'
import { CarouselFeedCard } from '@/page/content/feed/cards/content/CarouselFeedCard'
import { InterestTagCard } from '@/page/content/feed/cards/content/InterestTagCard'
import { MultiPostFeedCard } from '@/page/content/feed/cards/content/MultiPostFeedCard'
import { NoticeLineCard } from '@/page/content/feed/cards/content/NoticeLineCard'
import { PlainBlockCard } from '@/page/content/feed/cards/content/PlainBlockCard'
import { Style33Card } from '@/page/content/feed/cards/content/Style33Card'
import { Style34Card } from '@/page/content/feed/cards/content/Style34Card'
import { withItemData } from '@/page/content/feed/cards/content/withItemData'
import { withFeedItem } from '@/page/content/feed/cards/frame/withFeedItem'
import { GossipHostCard } from '@/page/content/feed/cards/gossip/GossipHostCard'
import { JobQaHostCard } from '@/page/content/feed/cards/gossip/JobQaHostCard'
import { isDrawnAd } from '@/page/content/feed/cards/maps/isDrawnAd'
import { PostCard } from '@/page/content/feed/cards/post/PostCard'
import { SocialHostCard } from '@/page/content/feed/cards/post/SocialHostCard'
import { FriendFeedCard } from '@/page/content/feed/cards/social/FriendFeedCard'
import { FriendNoticeCard } from '@/page/content/feed/cards/social/FriendNoticeCard'
import { MoodCard } from '@/page/content/feed/cards/social/MoodCard'
import { NewFriendFeedCard } from '@/page/content/feed/cards/social/NewFriendFeedCard'
import { NoticeCardV6 } from '@/page/content/feed/cards/social/NoticeCardV6'
import { RecFriendsCard } from '@/page/content/feed/cards/social/RecFriendsCard'
import { Style4Card } from '@/page/content/feed/cards/social/Style4Card'
import type { StoreCard } from '@/page/post/FeedCard'
import { type BlockKey, cardBlocks } from '@/page/record/feed/cardBlocks'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * Wrapped once for the seven keys that use it. React tells components apart by identity, so a
 * wrapper for each key would make a change between them a remount.
 */
const plainCard = withFeedItem(PlainBlockCard)

/** The cards of lists that hold card stores. */
const hostCards: Partial<Record<BlockKey, StoreCard>> = {
  style1: PostCard,
  style34: withFeedItem(Style34Card),
  style35: GossipHostCard,
  style44: GossipHostCard,
  style4: Style4Card,
  style46: SocialHostCard,
  style53: MoodCard,
  style56: NoticeCardV6,
  style57: FriendNoticeCard,
  style63: FriendFeedCard,
  style64: FriendNoticeCard,
  style72: PostCard,
  style79: PostCard,
  style80: NewFriendFeedCard,
  style60: PostCard,
  style62: PostCard,
  style75: PostCard,
  style25: withItemData(MultiPostFeedCard),
  style26: withItemData(CarouselFeedCard),
  style32: withItemData(InterestTagCard),
  style33: withItemData(Style33Card),
  style38: withItemData(NoticeLineCard),
  style49: JobQaHostCard,
  style61: plainCard,
  style65: plainCard,
  style66: plainCard,
  style73: withFeedItem(RecFriendsCard),
  style74: plainCard,
  style76: plainCard,
  style77: plainCard,
  style78: plainCard,
  newAdStyle: withFeedItem(AdEntryCard),
}

/**
 * Worked out once, when the module loads, so hostCards has to stand above it. The order is that of
 * cardBlocks, not of the table: if an item has both style1 and style34, the one listed earlier
 * there wins.
 */
const keys = (Object.keys(cardBlocks) as BlockKey[]).filter(key => hostCards[key])

/** The key of the block that is drawn: of several that have a card, the first one that counts. */
export function getHostKey(item?: FeedItem) {
  // Without an item the key is undefined, and so it is when none of its blocks has a card.
  const key = item && keys.find(key => item[key])
  return item?.newAdStyle && key === 'newAdStyle' && !isDrawnAd(item) ? undefined : key
}

/**
 * Goes through getHostKey, so the key and the card cannot disagree about an item.
 */
export function getHostCard(item?: FeedItem) {
  const key = getHostKey(item)
  return key && hostCards[key]
}
