import { StyleAdFeedCard } from '@/page/ad/StyleAdFeedCard'
import { AdEntryCard } from '@/page/content/feed/cards/ad/AdEntryCard'
import { AdPostCard } from '@/page/content/feed/cards/ad/AdPostCard'
import { PlainBlockCard } from '@/page/content/feed/cards/content/PlainBlockCard'
import { Style34Card } from '@/page/content/feed/cards/content/Style34Card'
import { withCardStore } from '@/page/content/feed/cards/frame/withCardStore'
import { GossipFeedCard } from '@/page/content/feed/cards/gossip/GossipFeedCard'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'
import { FriendFeedCard } from '@/page/content/feed/cards/social/FriendFeedCard'
import { FriendNoticeCard } from '@/page/content/feed/cards/social/FriendNoticeCard'
import { MoodCard } from '@/page/content/feed/cards/social/MoodCard'
import { NoticeCardV6 } from '@/page/content/feed/cards/social/NoticeCardV6'
import { RecFriendsCard } from '@/page/content/feed/cards/social/RecFriendsCard'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'
import type { FeedCardMap } from '@/page/post/FeedCard'

/** The cards of the home feed. */
export const MainFeedCardMap: FeedCardMap = {
  style1: FeedPostCard,
  style8: FeedPostCard,
  style1Ad: AdPostCard,
  style34: Style34Card,
  style44: GossipFeedCard,
  style60: FeedPostCard,
  style62: FeedPostCard,
  style75: FeedPostCard,
  gossip: GossipListCard,
  style81: FeedPostCard,
  style88: PlainBlockCard,
  style53: withCardStore(MoodCard),
  style56: withCardStore(NoticeCardV6),
  style57: withCardStore(FriendNoticeCard),
  style63: withCardStore(FriendFeedCard),
  style64: withCardStore(FriendNoticeCard),
  style73: RecFriendsCard,
  style78: PlainBlockCard,
  newAdStyle: AdEntryCard,
  style_ad: StyleAdFeedCard,
  style_circle: PlainBlockCard,
  style_major_circle: PlainBlockCard,
  style_job_apply: PlainBlockCard,
  style_quick_release: PlainBlockCard,
  style83: PlainBlockCard,
  style85: PlainBlockCard,
  style86: PlainBlockCard,
}
