/*
 * Feeds messages to a `FeedListBase` and checks which posts of its list change or leave. Most
 * tests call the handler directly with a payload; the last one goes through the real broadcasts,
 * which arrive later and have to be waited for. The sample list holds posts that share a number
 * without being the same post, and copies of one post in different forms, so that matching by
 * number alone would fail.
 */
import { expect, test, vi } from 'vitest'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { FeedActions } from '@/page/post/actions/FeedActions'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

/**
 * Made anew for each test, since messages change the posts in place. The first two are copies of
 * post 1; the next two are anonymous post 15 in two forms; the fifth is an ordinary post that also
 * has the number 15. The ad is known by `ad_id` 3 only, and the last one by `hash` 99 only.
 */
const items = () =>
  [
    {
      id: 1,
      uuid: 'a',
      style1: { vote: { id: 5 } },
      common: { action_bar: { like_cnt: 3, comment_cnt: 2 }, attitude: { selected_like_type: 4 } },
    },
    { id: 1, uuid: 'b', style1: {}, common: { action_bar: { like_cnt: 3 } } },
    { id: 'gossip_15', style44: { id: 15, likes: 1 }, common: { action_bar: {}, attitude: { selected_like_type: 4 } } },
    { id: 15, egid: 'e15', likes: 1 },
    { id: 15, style1: {}, common: { action_bar: { like_cnt: 9 } } },
    { newAdStyle: { ad_id: 3 } },
    { hash: 99, style1: {} },
  ].map(item => feedItem(item) as FeedItem)

function listOf(list = items()) {
  return Object.assign(new FeedListBase(), { list })
}

const payload = (tag: string, fields: object) => ({ data: { tag, ...fields } })

test('counts reach every copy of a post; what a sender leaves out stays', () => {
  const store = listOf()
  // The text `'1'` has to match the number 1. The message has no comment count, so the 2 stays; it
  // tells of a like without its kind, so the old kind 4 is cleared.
  store.actionToWebviewHandler(payload('feed_action_changed', { fid: '1', praise_count: 4, is_praised: 1 }))
  expect(store.list.slice(0, 2).map(({ common }) => common?.action_bar)).toMatchObject([
    { like_cnt: 4, liked: 1, comment_cnt: 2 },
    { like_cnt: 4, liked: 1 },
  ])
  expect(store.list[0]?.common?.attitude?.selected_like_type).toBeUndefined()
})

test('an anonymous post is found in all its forms, and a post of the same number is another', () => {
  const store = listOf()
  // Here the kind of the like stays, unlike with `feed_action_changed`. The ordinary post 15 keeps
  // its 9 likes.
  const change = { id: 15, likes: 2, mylike: 1 }
  store.actionToWebviewHandler(payload('gossip_action_changed', change))
  expect(store.list[2]).toMatchObject({
    style44: { likes: 2, mylike: 1 },
    common: { action_bar: { like_cnt: 2, liked: 1 }, attitude: { selected_like_type: 4 } },
  })
  expect(store.list[3]).toMatchObject({ likes: 2, mylike: 1 })
  expect(store.list[4]?.common?.action_bar?.like_cnt).toBe(9)

  // The vote goes into the `style44` block; the form without a block must not gain a `vote` field.
  store.actionToWebviewHandler(payload('Notification_GossipUpdated', { id: '15', vote: { id: 7 } }))
  expect(store.list[2]?.style44?.vote).toEqual({ id: 7 })
  expect(store.list[3]).not.toHaveProperty('vote')
})

test.each([
  ['follow', 109, 110, (status: number) => payload('gossip_followed', { id: '15', status })],
  ['show', 107, 108, (show: number) => ({ action: 'show_gossip_in_profile', data: { gid: 15, show } })],
])(
  'a menu that offers to %s a post offers the opposite once that is done, on whichever page',
  (_, before, after, tell) => {
    // All three posts are built from this one menu, yet post 16 has to go on offering `before`:
    // changing the menu of one post must not reach another's.
    const unwill_v2 = { items: [{ text: '内容互动', sub_items: [{ type: before }] }] }
    const posts = [
      { id: 15, egid: 'e15', unwill_v2 },
      { id: 'gossip_15', style44: { id: 15, unwill_v2 } },
      { id: 16, egid: 'e16', unwill_v2 },
    ]
    const store = listOf(posts.map(item => feedItem(item) as FeedItem))
    // Takes the first `type` number found in each post, wherever the menu sits in that form.
    const offered = () => store.list.map(item => JSON.stringify(item).match(/"type":(\d+)/)?.[1]).map(Number)
    // Being told twice must not switch the menu back. For following, the offers are 110, 110, 109
    // after each of the first two messages and 109 three times after the last.
    for (const isDone of [1, 1, 0]) {
      store.actionToWebviewHandler(tell(isDone))
      const expected = isDone ? after : before
      expect(offered()).toEqual([expected, expected, before])
    }
  },
)

test('old news that come late do not undo newer ones', () => {
  const store = listOf()
  const tell = (sent_at: number, likes: number, is_collected: number) => {
    store.actionToWebviewHandler(payload('gossip_action_changed', { id: 15, likes, sent_at }))
    store.actionToWebviewHandler(payload('feed_collect', { fid: 1, is_collected, sent_at }))
  }
  // The message sent at 20 arrives first, so the one sent at 10 is ignored for both posts: likes
  // stay at 2 and collecting stays off.
  tell(20, 2, 0)
  tell(10, 3, 1)
  expect(store.list[2]).toMatchObject({ style44: { likes: 2 }, common: { action_bar: { like_cnt: 2 } } })
  expect(store.list[0]?.config?.is_collected).toBe(false)
})

// The number is what remains of seven. `'1'` takes both copies and `gossip_15` both anonymous
// forms, leaving 5; 99 is matched by `hash`, leaving 6. `card_deleted` with 1 removes nothing,
// because those posts have a block, and a message without `fid` removes nothing either.
test.each([
  ['feed_deleted', { fid: '1' }, 5],
  ['feed_unwill_pannel', { fid: 'gossip_15' }, 5],
  ['feed_deleted', { fid: 99 }, 6],
  ['Notification_GossipDeleted', { id: 15 }, 5],
  // An ad that was closed among anonymous posts.
  ['Notification_GossipDeleted', { id: '3' }, 6],
  ['card_deleted', { id: 1 }, 7],
  ['feed_deleted', { uid: 3 }, 7],
  ['other', { fid: 1 }, 7],
])('%s with %j leaves %i items', (tag, fields, left) => {
  const store = listOf()
  const { list } = store
  store.actionToWebviewHandler(payload(tag, fields))
  expect(store.list).toHaveLength(left)
  // Nothing is drawn where the post is absent.
  expect(store.list === list).toBe(left === 7)
})

// Both entries have the number 21; only the one without a style block is a card in this sense.
test('a deleted card leaves, which has a number of its own and no block', () => {
  const store = listOf([{ id: 21 }, { id: 21, style1: {} }])
  store.actionToWebviewHandler(payload('card_deleted', { id: '21' }))
  expect(store.list).toEqual([{ id: 21, style1: {} }])
})

test('votes and collecting reach the post', () => {
  const ofFriend = { id: 2, style46: { vote: { id: 6 } } }
  const inOtherDesign = { id: 3, style8: { vote: { id: 7 } } }
  const store = listOf([...items(), ofFriend, inOtherDesign])
  for (const fid of ['1', '2', '3'])
    store.actionToWebviewHandler(payload('content_vote', { voteData: { voteInfo: { fid }, voteResult: { voted: 1 } } }))
  // Read from the objects that were handed in, so the vote must be written into them and not into
  // copies. It is found in `style46` and `style8` as well as in `style1`.
  expect([ofFriend.style46.vote, inOtherDesign.style8.vote]).toMatchObject([{ voted: 1 }, { voted: 1 }])
  // The text `'1'` is stored as the boolean `true`.
  store.actionToWebviewHandler(payload('feed_collect', { fid: 1, is_collected: '1' }))
  expect(store.list[0]).toMatchObject({ style1: { vote: { voted: 1 } }, config: { is_collected: true } })
})

test('the kind of a like outlasts a share that is told without it', async () => {
  const results = [{ type: 4, count: 2 }]
  const action_bar = { liked: 1, selected_like_type: 4, like_results: results }
  const post = { id: 1, common: { action_bar, attitude: { selected_like_type: 4, like_results: results } } }
  const store = listOf([post])
  // Says nothing about liking, so the kind 4 and its results have to stay. The broadcast below is
  // then built from the same post and must carry them along with the new share count.
  store.actionToWebviewHandler(payload('feed_action_changed', { fid: 1, spread_count: 3 }))
  const heard = vi.fn()
  feedActionChanged.hear(heard)
  FeedActions.sendFeedActionChangedBroadcast({ feed: post })
  await vi.waitFor(() => expect(heard).toHaveBeenCalled())
  expect(heard.mock.calls[0]?.[0]).toMatchObject({ spread_count: 3, selected_like_type: 4, like_results: results })
})

test('a theme that was followed and a comment that was deleted reach the post', () => {
  const comments = { lst: [{ id: 8 }], n: 2 }
  const post = feedItem({ id: 1, common: { comments }, style46: { text: '正文', tag: { id: 31 } } }) as FeedItem
  const store = listOf([post])
  // Sent twice below: the first removes comment 8 and lowers the count from 2 to 1, the second
  // finds no such comment and must leave the count at 1.
  const lost = payload('feed_comment_lv1_changed', { fid: 1, cid: 8, type: 2 })
  for (const change of [lost, lost, payload('feed_theme_followed', { tag_id: '31', state: 1 })])
    store.actionToWebviewHandler(change)
  expect(post).toMatchObject({
    common: { comments: { lst: [], n: 1 } },
    style46: { text: '正文', tag: { id: 31, is_follow: 1 } },
  })
})

test('the picture viewer names the kind by a number', () => {
  const store = listOf()
  // Leaves the ordinary post 1 at 3 likes, while type 2 below brings the anonymous post 15 to 8.
  store.actionToImgPreviewChange({ type: '1', id: 1, praise_count: 8 })
  store.actionToImgPreviewChange({ type: 2, id: 15, praise_count: 8 })
  expect([store.list[0]?.common?.action_bar?.like_cnt, store.list[3]]).toMatchObject([3, { likes: 8 }])
})

test('a list that listens hears until it stops', async () => {
  const store = listOf()
  const stop = store.listen()
  FeedActions.sendFeedDeleteBroadcast({ fid: 1 })
  // Both copies of post 1 leave, so seven become five.
  await vi.waitFor(() => expect(store.list).toHaveLength(5))
  stop()
  FeedActions.sendFeedDeleteBroadcast({ fid: 15 })
  // Broadcasts arrive later, so an immediate check would pass even if the list were still
  // listening. The pause gives a message time to arrive.
  await new Promise(resolve => setTimeout(resolve, 20))
  expect(store.list).toHaveLength(5)
})
