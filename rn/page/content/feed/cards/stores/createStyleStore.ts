/*
 * Chooses the store that stands behind a feed card. The block key found on the item decides twice:
 * first whether that block is copied to `styleData`, then which store class is built. The copy
 * comes first, so a store can already read it while it is being constructed.
 */
import { AnonymousPostCardStore } from '@/page/content/feed/cards/stores/AnonymousPostCardStore'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FriendFeedCardStore } from '@/page/content/feed/cards/stores/FriendFeedCardStore'
import { JobQaCardStore } from '@/page/content/feed/cards/stores/JobQaCardStore'
import { PlainSocialCardStore } from '@/page/content/feed/cards/stores/PlainSocialCardStore'
import { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'
import { Style4CardStore } from '@/page/content/feed/cards/stores/Style4CardStore'
import type { BlockKey } from '@/page/record/feed/cardBlocks'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getBlockKey, isGossip } from '@/page/record/feed/getCardType'

/** The card store of an item, by the block that counts. */
export function createStyleStore(item: FeedItem): FeedCardStore {
  const key = getBlockKey(item)
  // Writes to the caller's own item. With the key `style56`, `item.styleData` becomes
  // `item.style56` before PlainSocialCardStore is made; `style53` is copied too, but ends in the
  // default case.
  if (key && social.includes(key)) item.styleData = item[key]
  return newStore(item, key)
}

/** Their cards read the block as `styleData`. */
const social: BlockKey[] = ['style53', 'style56', 'style57', 'style63', 'style64']

function newStore(item: FeedItem, key?: BlockKey) {
  switch (key) {
    case 'style1':
    case 'style46':
    case 'style34':
    case 'style72':
    case 'style79':
    case 'style80':
      return new PostCardStore<object>(item, key)
    case 'style35':
    case 'style44':
      return new AnonymousPostCardStore(item, key)
    case 'style4':
      return new Style4CardStore(item, key)
    case 'style49':
      return new JobQaCardStore(item, key)
    case 'style56':
      return new PlainSocialCardStore(item)
    case 'style63':
      return new FriendFeedCardStore(item)
    default:
      // Gossip counts only where no key was found. An item with an unlisted key gets a
      // FeedCardStore, gossip or not.
      return !key && isGossip(item) ? new AnonymousPostCardStore(item) : new FeedCardStore(item, key)
  }
}
