/*
 * Checks how GossipListStore folds outside news into what it shows: events of the publish queue,
 * updates of one post, likes from the picture viewer and removals. A test fills `list` through
 * `openStore`, sends the news in and reads the outcome from the store. The steps inside a test
 * build on one another, since each works on the rows that the earlier ones left.
 */
import { expect, test, vi } from 'vitest'
import { GossipListStore, type GossipUpdate } from '@/page/content/anonymous/list/GossipListStore'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

class Store extends GossipListStore {
  protected override askPage = async () => ({})
}

const post = (id: number, more: Partial<Gossip> = {}) => ({ id, egid: `e${id}`, uuid: `u${id}`, ...more }) as FeedItem
/**
 * A post on its way has no id yet, so its hash stands in: once `b` is online with id 5, its key
 * turns from 'b' to 5.
 */
const keysOf = ({ mergedFeeds }: Store) => mergedFeeds.map(({ id, hash }) => id ?? hash)

function openStore(...list: FeedItem[]) {
  const store = new Store()
  store.list = list
  const told = vi.fn()
  const publish = (action: string, feeds: object[], target = 'gossip') =>
    store.actionToWebviewHandler({ data: { tag: 'feed_publish_action_changed', action, target, feeds } }, told)
  return { store, told, publish }
}

test('own posts stand above the others, the oldest first, until they are online in the place of none', () => {
  const { store, told, publish } = openStore(post(1), post(2))
  publish('add', [{ hash: 'a', local_task_status: 2 }])
  publish('add', [{ hash: 'b', local_task_status: 2 }])
  publish('add', [{ hash: 'a', local_task_status: 2 }])
  // No pending row has this hash, so neither change touches the list, not even the one with status
  // 1, which would otherwise put post 8 on top.
  publish('change', [{ hash: 'unknown', local_task_status: 4 }])
  publish('change', [{ hash: 'unknown', id: 8, local_task_status: 1 }])
  publish('add', [{ hash: 'other' }], 'publish_feed_v5')
  publish('add', [])
  expect(keysOf(store)).toEqual(['a', 'b', 1, 2])
  // Of seven events, the foreign target and the empty `feeds` stop before `onPublish`. The
  // repeated add and both unknown changes still reach it, which makes five.
  expect(told).toHaveBeenCalledTimes(5)

  publish('change', [{ hash: 'a', local_task_status: 8, text: '被退回' }])
  expect(store.publishList).toMatchObject([{ hash: 'a', is_my_gossip: 1, text: '被退回' }, { hash: 'b' }])
  publish('change', [{ hash: 'b', id: 5, egid: 'e5', local_task_status: 1 }])
  // `b` left the queue when it went online, so this late status finds no pending row and changes
  // nothing.
  publish('change', [{ hash: 'b', local_task_status: 8 }])
  expect(keysOf(store)).toEqual(['a', 5, 1, 2])
  publish('delete', [{ hash: 'a' }])
  expect(keysOf(store)).toEqual([5, 1, 2])
  // The online post has kept its hash, by which the deletion finds it in `list` too.
  publish('delete', [{ hash: 'b' }])
  expect(keysOf(store)).toEqual([1, 2])
})

test('a post that comes as it was composed is shown as lists have it', () => {
  const { store, publish } = openStore()
  publish('add', [{ hash: 'a', post_data: { copy_text: '正文', pub_username: { display_name: '水獭' } } }], 'post_pub')
  expect(store.publishList).toMatchObject([{ hash: 'a', text: '正文', author_info: { name: '水獭' } }])
})

const vote = (id: number) => ({ id, options: [] })

// The rows walk through the branches of `updateList`. A whole post replaces the old fields except
// those tied to the card, such as `uuid` and `request_id`; where both sides have a vote, only the
// vote is taken and the new text is dropped.
test.each<[string, shown: Partial<Gossip>, update: GossipUpdate, after: object]>([
  [
    'the whole post',
    { text: '旧', request_id: 'r', exposed: true } as Gossip,
    { id: 1, text: '新', tag: 'Notification_GossipUpdated' },
    { text: '新', uuid: 'u1', request_id: 'r', exposed: true, tag: undefined },
  ],
  ['a vote alone', { text: '旧', vote: vote(1) }, { id: 1, text: '新', vote: vote(2) }, { text: '旧', vote: vote(2) }],
  [
    'an object that was added',
    { scoring_subject: { scoring_objects: [{ id: 7 }] } },
    { id: 1, scoring_object: { subject_gid: 1 } },
    { scoring_subject: { scoring_objects: [{ id: 7 }, { subject_gid: 1 }] } },
  ],
  [
    'an object that is there already',
    { scoring_subject: { scoring_objects: [{ id: 7 }, { id: 8 }] } },
    { id: 1, scoring_object: { id: '7' } },
    { scoring_subject: { scoring_objects: [{ id: 7 }, { id: 8 }] } },
  ],
  [
    'the score of an object',
    { scoring_subject: { scoring_objects: [{ id: 7, scoring_object: { interact_uv: 3 } }] } },
    { subjectId: '1', objectId: '7', my_score: 4, final_score: 4.5 },
    { scoring_subject: { scoring_objects: [{ id: 7, scoring_object: { my_score: 4, final_score: 4.5 } }] } },
  ],
  [
    'a score without an object',
    { scoring_subject: { scoring_objects: [{ id: 7 }] } },
    { subjectId: 1, my_score: 4 },
    { scoring_subject: { scoring_objects: [{ id: 7 }] } },
  ],
])('news of %s', (_, shown, update, after) => {
  // It shares id 1 with the post and comes first, so a search by id alone would change this one
  // instead.
  const named = { id: 1, style1: { text: '实名' } }
  const { store } = openStore(named, post(1, shown))
  store.updateList(update)
  expect(store.list[1]).toMatchObject(after)
  expect(store.list[0]).toEqual({ id: 1, style1: { text: '实名' } })
})

test('a hash of 0 is none: posts that all have it are not one another', () => {
  const posts = [1, 2].map(id => feedItem({ id, egid: 'e', text: '旧', hash: 0 }) as FeedItem)
  const { store } = openStore(...posts)
  // If 0 counted as a hash, the search would stop at post 1, and the text meant for post 2 would
  // land there.
  store.actionToWebviewHandler({ data: { tag: 'Notification_GossipUpdated', id: 2, text: '新', hash: 0 } })
  expect(store.list).toMatchObject([{ text: '旧' }, { text: '新' }])
})

test('a like in the picture viewer leaves what it does not name', () => {
  const { store } = openStore(post(1, { vote: vote(1), delete_gossip_vote_status: 2 }))
  const { list } = store
  store.actionToImgPreviewChange({ type: '2', id: 1, is_praised: 1, praise_count: 9 })
  expect(store.list[0]).toMatchObject({ likes: 9, mylike: 1, vote: vote(1), delete_gossip_vote_status: 2 })
  // Another one would be gone through by whoever draws it.
  expect(store.list).toBe(list)
})

test('what is removed leaves both lists; a number in the place of a kind of card or of an ad takes nothing along', () => {
  const typed = (id: number) => post(id, { card_type: 1 })
  const { store, publish } = openStore({ card_type: 'kol_card' } as object, typed(1), typed(2), post(3), {
    id: 4,
    newAdStyle: { ad_id: 1 },
  })
  publish('add', [{ hash: 'a' }])
  store.removeGossip({ gid: 1 })
  store.removeGossip({})
  // Gid 1 takes post 1 but neither post 2, whose `card_type` is 1, nor the ad, whose `ad_id` is 1.
  // The empty target matches nothing, even rows without an id.
  expect(keysOf(store)).toEqual(['a', undefined, 2, 3, 4])
  store.removeGossip({ card_type: 'kol_card' })
  store.removeGossip({ id: 1 })
  // Post 1 is gone by now, so id 1 takes the ad through its `ad_id`.
  expect(keysOf(store)).toEqual(['a', 2, 3])
})
