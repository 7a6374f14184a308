/*
 * Checks what a list shows of posts that are still in the publish queue. The first tests call the
 * store's handlers by hand; the last two mount `usePublishQueue`, so that events and the host's
 * answers reach the same handlers. Nearly all of them judge by `mergedFeeds`, where pending posts
 * come before `list`.
 */
import { startHost } from '@test/startHost'
import { writePost } from '@test/writePost'
import { renderHook } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { itemKeyOf } from '@/page/content/feed/list/ListEntry'
import { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import { usePublishQueue } from '@/page/content/feed/list/queue/usePublishQueue'
import { gossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { publishQueueChanged } from '@/page/content/publish/publishListeners'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'

class Store extends PublishTaskListStore {
  replies: FeedEnvelope[] = []
  load = () => this.loadFirst('')
  /**
   * Takes the replies in order and answers an empty envelope when none is left, so a test fills
   * `replies` before it loads.
   */
  protected override askPage = async () => this.replies.shift() ?? {}
}

/**
 * A post without a number yet goes by its hash. Once it is online it shows up under its `id`.
 */
const keysOf = ({ mergedFeeds }: Store) => mergedFeeds.map(({ id, hash }) => id ?? hash)

test('pending posts stand above the list, the newest first, each once', () => {
  const store = new Store()
  store.list = [{ id: 1 }]
  const scrollToOffset = vi.fn()
  store.onPublishTaskAdd({ feeds: [{ hash: 'a' }], scrollViewRef: { current: { scrollToOffset } } })
  store.onPublishTaskAdd({ feeds: [{ hash: 'b' }] })
  // 'a' is shown already, so `add` finds nothing fresh and returns before `showTop`. That is why a
  // single scroll is expected below, although two calls bring a view.
  store.onPublishTaskAdd({ feeds: [{ hash: 'a' }], scrollViewRef: { scrollToOffset } })
  expect(keysOf(store)).toEqual(['b', 'a', 1])
  expect(new Set(store.mergedFeeds.map(itemKeyOf)).size).toBe(3)
  expect(scrollToOffset.mock.calls).toEqual([[{ offset: 0, animated: true }]])

  store.onPublishTaskDelete([{ hash: 'b' }, { hash: 'x' }])
  expect(keysOf(store)).toEqual(['a', 1])
  store.deleteFeed({ fid: 'a' })
  expect(keysOf(store)).toEqual([1])
})

test('a newer record takes the place of its post, an older one does not', () => {
  const store = new Store()
  const sending = (publish_progress: number) => [{ hash: 'a', local_task_status: 4, publish_progress }]
  store.onPublishTaskAdd({ feeds: [...sending(40), { hash: 'b' }] })
  store.onPublishTaskChange(sending(40))
  store.onPublishTaskChange(sending(60))
  // A change never adds a post: 'x' is not pending, so nothing happens, and the empty list after
  // it ends at the missing first post.
  store.onPublishTaskChange([{ hash: 'x', local_task_status: 8 }])
  store.onPublishTaskChange([])
  // The changed record is put in the place of the old one, so 'a' stays ahead of 'b'.
  expect(store.publishFeedList).toEqual([...sending(60), { hash: 'b' }])
})

test('a post that went online moves to the top of the list, no later page repeats it, and an anonymous one with its number stays', async () => {
  const store = new Store()
  store.replies = [
    { feeds: [{ id: 1 }, { id: 5, egid: 'e' }], remain: 9 },
    { feeds: [{ id: 5 }, { id: 2 }], remain: 0 },
  ]
  await store.load()
  store.onPublishTaskAdd({ feeds: [{ hash: 'a', style1: { text: '正文', tag: { id: 3 } } }] })
  // This record has no tag, yet the tag of the pending post must survive.
  store.onPublishTaskSuccess([{ hash: 'a', id: 5, local_task_status: 1, style1: { text: '正文' } }])
  // Told again, now without content. The post is in `list` by then and is found there by its hash,
  // so its content is kept and it is not doubled.
  store.onPublishTaskSuccess([{ hash: 'a', id: 5, local_task_status: 1 }])
  expect(store.publishFeedList).toEqual([])
  expect(store.list).toMatchObject([
    { hash: 'a', id: 5, style1: { text: '正文', tag: { id: 3 } } },
    { id: 1 },
    { egid: 'e' },
  ])
  await store.loadMoreData()
  // The second 5 is the anonymous item of the first page. The 5 of the second page is left out
  // because the intake knows the post already, so that page adds only 2.
  expect(keysOf(store)).toEqual([5, 1, 5, 2])
})

test('a page shows what is in the queue already, follows it, and hears of removed posts', async () => {
  const host = startHost({ mood: 'failing' })
  const store = new Store()
  // Written before the hook mounts, so the post has to come from reading the queue.
  await writePost(host, { text: '正文', hash: '7', target: 'publish_feed_v5' })

  const { unmount } = renderHook(() => usePublishQueue({ store }))
  await expect.poll(() => store.mergedFeeds).toMatchObject([{ hash: '7', style1: { text: '正文' } }])
  await expect.poll(() => store.mergedFeeds[0]?.local_task_status).toBe(8)
  host.open('vornkelto://delete_publish_task?hash=7')
  await expect.poll(() => store.mergedFeeds).toEqual([])

  store.list = [{ id: 3, egid: 'e' }]
  // With `gid` alone, `removeGossip` uses it as the id, and the item with number 3 goes.
  gossipRemoved.send({ gid: 3 })
  expect(store.list).toEqual([])
  unmount()
})

test('what happens to a post while the host still reads its queue is not lost', async () => {
  const target = 'publish_feed_v5'
  const answers: (() => void)[] = []
  const feeds = ['failing', 'taken back'].map(hash => ({ hash, local_task_status: 4, style1: {} }))
  // Holds the host's answers back until the test releases them. Only the queue of `target` has
  // posts; other queues answer with none.
  Object.assign(NativeModules.KeltoNativeFeed as object, {
    getPublishTasks: (_container: string, _mask: number, asked: string, answer: (text: string) => void) =>
      answers.push(() => answer(JSON.stringify({ feeds: asked === target ? feeds : [] }))),
  })
  const store = new Store()
  const { unmount } = renderHook(() => usePublishQueue({ store }))
  const told = vi.fn()
  const stop = publishQueueChanged.hear(told)
  publishQueueChanged.send({ action: 'change', target, feeds: [{ hash: 'failing', local_task_status: 8, style1: {} }] })
  publishQueueChanged.send({ action: 'delete', target, feeds: [{ hash: 'taken back' }] })
  // Both events must have arrived before the host answers, or the gap is not tested.
  await expect.poll(() => told.mock.calls).toHaveLength(2)

  // The answers bring both posts with status 4. Then the hook applies the two events again: one
  // post turns to 8, the other goes.
  for (const answer of answers) answer()
  await expect.poll(() => store.mergedFeeds).toMatchObject([{ hash: 'failing', local_task_status: 8 }])
  stop()
  unmount()
})
