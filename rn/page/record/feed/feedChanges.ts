import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { applyFeedChange, barAfter, type FeedChange } from '@/page/record/feed/FeedChange'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isFeedItem, isGossipItem, showsGossip } from '@/page/record/feed/feedIds'
import { getBlockKey, isGossip } from '@/page/record/feed/getCardType'
import type { PostBlock } from '@/page/record/feed/PostBlock'
import { postsIn } from '@/page/record/feed/postsIn'
import { isRemoved, type RemovedPosts } from '@/page/record/feed/removedPosts'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { applyGossipChange, type GossipChange } from '@/page/record/gossip/GossipChange'
import { type MenuSwitch, switchMenuEntry } from '@/page/record/gossip/switchMenuEntry'
import type { VoteBlock } from '@/page/record/gossip/VoteBlock'

// What other pages do to posts, put into the copies of a list. Each item changes in place: what watches it is drawn
// again, and nothing else is.

type Items = readonly FeedItem[]
type Id = number | string | undefined

export function changeFeed(items: Items, change: FeedChange) {
  for (const item of items) if (isSameId(item.id, change.fid)) applyFeedChange(item, change)
}

/** These have no like kinds to change. */
export function changeGossip(items: Items, change: GossipChange) {
  const { id, likes: praise_count, spreads: spread_count, cmts: comment_count, mylike: is_praised } = change
  for (const item of items) {
    if (!showsGossip(item, id)) continue
    const { action_bar } = item.common ?? {}
    if (action_bar) {
      const changed = barAfter(action_bar, { praise_count, spread_count, comment_count, is_praised })
      changeRecord(item, () => (item.common = { ...item.common, action_bar: changed }))
    }
    for (const post of gossipsIn(item)) applyGossipChange(post, change)
  }
}

/** The item itself, or the blocks that show the post in a feed. */
const gossipsIn = (item: FeedItem) =>
  [item.style35, item.style44, (isGossip(item) || !getBlockKey(item)) && item].filter(post => post) as Gossip[]

/** The member has done what the menu of a post offers, or taken it back. */
export function changeGossipMenu(items: Items, id: Id, name: MenuSwitch, isDone: boolean) {
  for (const item of items) {
    if (showsGossip(item, id)) for (const post of gossipsIn(item)) switchMenuEntry(post, name, isDone)
  }
}

/** Only the first copy takes a new vote. */
export function changeGossipVote(items: Items, { id, vote }: Pick<Gossip, 'id' | 'vote'>) {
  const item = vote && items.find(item => showsGossip(item, id))
  if (!item) return
  changeRecord(item, ({ style35, style44 }) => {
    if (style44) item.style44 = { ...style44, vote }
    if (style35) item.style35 = { ...style35, vote }
    if (item.is_my_gossip || item.egid || !(style44 || style35)) Object.assign(item, { vote })
  })
}

/** A poll as it is now, and what it belongs to. */
export interface VoteData {
  voteInfo?: { fid?: Id }
  voteResult?: VoteBlock
}

export function changeVote(items: Items, fid: Id, vote?: VoteBlock) {
  const item = vote && items.find(item => isSameId(item.id, fid) && pollsIn(item).length > 0)
  if (!item) return
  changeRecord(item, () => {
    for (const { key, post } of pollsIn(item)) Object.assign(item, { [key]: { ...post, vote } })
  })
}

/** The usual design takes a poll also when it came without one. */
const pollsIn = (item: FeedItem) => postsIn(item).filter(({ key, post }) => key === 'style1' || post.vote)

export function changeCollected(items: Items, fid: Id, is_collected: unknown) {
  for (const item of items) {
    if (isFeedItem(item, fid))
      changeRecord(item, () => (item.config = { ...item.config, is_collected: !!is_collected }))
  }
}

const lostComments = new WeakMap<FeedItem, Set<string>>()

interface CommentChange {
  fid?: Id
  cid?: Id
  type?: number
}

const deleted = 2

/** A deleted comment may be told twice. It is counted once, also where the card does not show it. */
export function changeComments(items: Items, { fid, cid, type }: CommentChange) {
  if (type !== deleted || cid === undefined) return
  for (const item of items) {
    const { common } = item
    if (!common?.comments || !isSameId(item.id, fid)) continue
    const lost = lostComments.get(item) ?? new Set()
    if (lost.has(String(cid))) continue
    lostComments.set(item, lost.add(String(cid)))
    const { lst = [], n = 0 } = common.comments
    const comments = { ...common.comments, lst: lst.filter(({ id }) => !isSameId(id, cid)), n: Math.max(0, n - 1) }
    changeRecord(item, () => (item.common = { ...common, comments }))
  }
}

/** The member follows a theme from now on, or no longer. */
export function changeTheme(items: Items, { tag_id, state }: { tag_id?: Id; state?: number }) {
  for (const item of items) {
    for (const { key, post } of postsIn(item)) {
      const { tag } = post
      if (!tag || !isSameId(tag.id, tag_id) || tag.is_follow === state) continue
      changeRecord(item, () => Object.assign(item, { [key]: { ...post, tag: { ...tag, is_follow: state } } }))
    }
  }
}

/** The member follows who wrote the post from now on, or no longer. */
export function showFollowed(item: FeedItem, is_cue?: number) {
  for (const { key, post } of postsIn(item)) {
    const { header } = post
    if (!header?.cue_button) continue
    const cue_button = { ...header.cue_button, is_cue }
    changeRecord(item, () => Object.assign(item, { [key]: { ...post, header: { ...header, cue_button } } }))
  }
}

/** The same for all posts of that author. */
export function changeAuthor(items: Items, { cue_id, followed }: { cue_id?: Id; followed?: number }) {
  const isTheirs = ({ post }: { post: PostBlock }) => isSameId(post.header?.avatar_card?.avatar?.author_uid, cue_id)
  for (const item of items) if (postsIn(item).some(isTheirs)) showFollowed(item, followed)
}

/** The list itself when it does not show the post. */
const without = (items: Items, isGone: (item: FeedItem) => boolean) =>
  items.some(isGone) ? items.filter(item => !isGone(item)) : items

export const withoutFeed = (items: Items, removed: RemovedPosts) => without(items, item => isRemoved(item, removed))
export const withoutGossip = (items: Items, id: Id) => without(items, item => isGossipItem(item, id))

export function changeCommentCount(feed: FeedItem, comment_cnt: number) {
  const { common } = feed
  if (!common?.action_bar) return
  const action_bar = { ...common.action_bar, comment_cnt }
  changeRecord(feed, () => (feed.common = { ...common, action_bar }))
}
