import type { FeedItem } from '@/page/record/feed/FeedItem'
import { gossipFeedId } from '@/page/record/feed/feedIds'

// A scene is the name that a list has in records, the `tab` of its `extraFeedInfo`.

const economyList = 'new_economy_list'
/** These count as one list. */
const economyScenes = ['new_economy', economyList]

/** What the member liked and commented on. */
export const SCENE_MY_LIKE_AND_CMT = 'my_like_and_cmt'

/** Here an item's number is that of an anonymous post. */
const gossipScenes = [
  'gossip_list',
  'gossip_main_list',
  'gossip_feed_list',
  'gossip_global_topic_list',
  'global_topic_list',
]

/** The name under which show records and view times are sent. */
export const reportedTab = (scene = '') => (economyScenes.includes(scene) ? economyList : scene)

/** The item as the next request tells the server that it was shown. */
export const asExposed = (feed: FeedItem, scene: string) =>
  gossipScenes.includes(scene) && feed.id !== undefined ? { ...feed, exposeId: gossipFeedId(feed.id) } : feed
