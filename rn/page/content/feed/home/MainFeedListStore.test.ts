/*
 * Tests the store of the home feed without drawing it. The request for a page is replaced by a
 * spy, and a test queues the answers before it calls the load that uses them up; then it reads the
 * list, the page and the states. The last two tests also start a host, because they read back the
 * first page that is kept for the next start.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { MainFeedListStore } from '@/page/content/feed/home/MainFeedListStore'
import { getCacheData } from '@/page/content/feed/home/mainFeedCache'
import { FeedActions } from '@/page/post/actions/FeedActions'
import * as requests from '@/page/post/actions/feedRequests'
import { broadcastFeedRemoved } from '@/page/post/actions/scriptEvents'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const items = (...ids: number[]) => ids.map(id => ({ id, common: { action_bar: { like_cnt: 1 } } }))
/**
 * A remain of 0 ends the list; the page is the first one unless told otherwise.
 */
const reply = (ids: number[], remain: number, page = 0) => ({ result: 'ok', feeds: items(...ids), remain, page })

const idsOf = ({ list }: MainFeedListStore) => list.map(({ id }) => id)

test('pages follow one another until none remain, and no post comes twice', async () => {
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const store = new MainFeedListStore()

  ask.mockResolvedValueOnce(reply([1, 2], 3))
  await store.initData('first_load')
  ask.mockResolvedValueOnce(reply([2, 3], 0, 1))
  await store.loadMoreData()
  // Post 2 came with both pages and stands once, at its first place.
  expect(idsOf(store)).toEqual([1, 2, 3])
  expect(store.loadMoreStatus).toBe('empty')

  await store.loadMoreData()
  // With none remaining the third load asks nothing, so the count stays at two.
  expect(ask).toHaveBeenCalledTimes(2)

  ask.mockResolvedValueOnce(reply([2, 1], 0))
  await store.initData('user_refresh')
  // A refresh replaces the list: the new order holds and post 3 is gone.
  expect(idsOf(store)).toEqual([2, 1])
})

test('a failed refresh keeps the list; a failed next page can be asked again', async () => {
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const store = new MainFeedListStore()
  ask.mockResolvedValueOnce(reply([1], 1))
  await store.initData('first_load')

  // The rejection is a plain object, and its msg is what the store shows as the error.
  ask.mockRejectedValueOnce({ msg: '服务繁忙' })
  await store.initData('user_refresh')
  expect(store).toMatchObject({ loaderStatus: 'error', loaderErrorMsg: '服务繁忙', list: [{ id: 1 }] })

  ask.mockRejectedValueOnce({ msg: '服务繁忙' })
  await store.loadMoreData()
  expect(store.loadMoreStatus).toBe('error')
  ask.mockResolvedValueOnce(reply([2], 0, 1))
  // The error state does not block the next try, and no reset is needed in between.
  await store.loadMoreData()
  expect(idsOf(store)).toEqual([1, 2])
})

test('a refresh that brings nothing after a failed first load says that there is nothing', async () => {
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const store = new MainFeedListStore()
  ask.mockRejectedValueOnce({ msg: '服务繁忙' })
  await store.initData('first_load')
  ask.mockResolvedValueOnce(reply([], 0))
  await store.refreshData('user_refresh')
  // The message of the failed load must give way to the one for an empty list.
  expect(store).toMatchObject({ loaderStatus: 'empty', loaderErrorMsg: '没有数据' })
})

test('changes that other pages announce reach the list', async () => {
  vi.spyOn(requests, 'getFeedListApi').mockResolvedValueOnce(reply([1, 2], 0))
  const store = new MainFeedListStore()
  const stop = store.listen()
  await store.initData('first_load')

  // The ids are announced as texts while the items have numbers, so '1' must find post 1.
  FeedActions.broadcastFeedActionChanged({ fid: '1', liked: 1, like_cnt: 2 })
  FeedActions.sendFeedDeleteBroadcast({ fid: '2' })

  await expect.poll(() => idsOf(store)).toEqual([1])
  expect(store.list[0]?.common?.action_bar).toMatchObject({ liked: 1, like_cnt: 2 })
  stop()
})

test('a refresh while the next page is on its way begins the list anew', async () => {
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const store = new MainFeedListStore()
  ask.mockResolvedValueOnce(reply([1], 9))
  await store.initData('first_load')

  let answer = (_: ReturnType<typeof reply>) => {}
  ask.mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
  // Not awaited, so this page is still on its way when the refresh runs.
  const more = store.loadMoreData()
  ask.mockResolvedValueOnce(reply([5], 9))
  await store.initData('user_refresh')
  // The late page belongs to the list that was replaced. Post 2 must not join post 5, nor may the
  // page move on to 1.
  answer(reply([2], 8, 1))
  await more

  expect(store).toMatchObject({ list: [{ id: 5 }], page: 0, loadMoreStatus: 'success' })
})

test('the list begins with the first page that has posts; after ten without any it is empty', async () => {
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const store = new MainFeedListStore()
  // The first load uses up two answers: page 0 is empty and page 1 brings post 3, so the store
  // ends on page 1. The third answer is for loadMoreData.
  ask
    .mockResolvedValueOnce(reply([], 9))
    .mockResolvedValueOnce(reply([3], 5, 1))
    .mockResolvedValueOnce(reply([4], 0, 2))
  await store.initData('first_load')
  expect(store).toMatchObject({ list: [{ id: 3 }], loaderStatus: 'success', page: 1 })
  await store.loadMoreData()
  expect(idsOf(store)).toEqual([3, 4])

  // Clears the calls counted so far, so that the ten below are those of the last load alone.
  ask.mockClear()
  ask.mockResolvedValue(reply([], 9))
  await store.initData('first_load')
  expect(store).toMatchObject({ loaderStatus: 'empty', loaderErrorMsg: '没有数据' })
  expect(ask).toHaveBeenCalledTimes(10)
})

/**
 * Makes a new object on each call, so that a mark set on one ad does not show up in another row or
 * in what is expected.
 */
const ad = () => ({ newAdStyle: { ad_id: 7 } })

// Each row has a name, the kept posts, the ad of the route and the list expected from them. The ad
// of the route goes on top, or takes the place of a kept ad that is first. An empty kept list is
// not taken at all, so there the ad does not appear either.
test.each<[string, object[], object | undefined, object[]]>([
  ['posts', [{ id: 1 }, { id: 1 }], undefined, [{ id: 1, is_cache: true }]],
  ['posts below the ad of the route', [{ id: 1 }], ad(), [{ ...ad(), zoom: true }, { id: 1 }]],
  ['an ad, which gives way to that of the route', [{ newAdStyle: {} }, { id: 1 }], ad(), [ad(), { id: 1 }]],
  ['nothing, whatever the route brings', [], ad(), []],
])('a kept list with %s', (_, feeds, routeAd, list) => {
  const store = new MainFeedListStore()
  store.initCacheData({ feeds, remain: 5 }, routeAd)
  expect(store.list).toHaveLength(list.length)
  // For an empty list this expects 0 and not 5, because initCacheData returns before it sets
  // anything.
  expect(store).toMatchObject({ list, page: 0, remain: feeds.length && 5 })
})

test('what a push said goes out with one first page, also when it came during a refresh', async () => {
  const ask = vi.spyOn(requests, 'getFeedListApi').mockResolvedValue(reply([1], 9))
  const store = new MainFeedListStore()
  // Not awaited: the push must arrive after this refresh has begun without it.
  const refreshed = store.refreshData('user_refresh')
  store.setPushParams({ fid: '7' })
  // The second call finds the list busy. The first one then sees that the push parameters have
  // changed and refreshes once more, which gives the one push_refresh expected below.
  await Promise.all([refreshed, store.refreshData('push_refresh', false)])
  ask.mockResolvedValueOnce(reply([2], 0, 1))
  await store.loadMoreData()

  const asked = ask.mock.calls.map(([{ reason, pushParams }]) => [reason, pushParams?.fid])
  expect(asked).toEqual([
    ['user_refresh', undefined],
    ['push_refresh', '7'],
    ['load_more', undefined],
  ])
  expect(store.hasPushParams).toBe(false)
})

test('the first page is kept as the server sent it, and follows what members do to its posts', async () => {
  const host = startHost()
  // Builds the reply afresh, so the comparison below is with objects that no list has touched. It
  // holds two posts, an ad without an id and an anonymous post.
  const sent = () => ({ ...reply([1, 2], 9), feeds: [...reply([1, 2], 9).feeds, ad(), { id: 3, egid: 'e3' }] })
  vi.spyOn(requests, 'getFeedListApi').mockResolvedValue(sent())
  const store = new MainFeedListStore()
  const stop = store.kept.follow()
  await store.initData('first_load')
  // Apart from the time, nothing may be added: marks that the shown list sets on its items must
  // not be kept.
  await expect.poll(getCacheData).toEqual({ ...sent(), cache_data_time: expect.any(Number) })

  host.raise('img_preview_action_changed', { type: 1, id: 1, is_praised: 1, praise_count: 2 })
  FeedActions.sendFeedDeleteBroadcast({ fid: '2' })
  // The ad has no id and is known by the object itself, so it must be the very item of the list.
  // Index 2 still holds it, as the store itself does not listen here and has not dropped post 2.
  broadcastFeedRemoved(store.list[2] as FeedItem)
  store.removeGossip({ gid: 3 })
  // The array must match in length too, so post 1 is the only one left, with its like.
  await expect.poll(getCacheData).toMatchObject({ feeds: [{ id: 1, common: { action_bar: { liked: 1 } } }] })
  stop()
})

test('an own post that was seen on its way is a new one at the next start', async () => {
  startHost()
  vi.spyOn(requests, 'getFeedListApi').mockResolvedValueOnce(reply([1], 0))
  const store = new MainFeedListStore()
  await store.initData('first_load')
  // Until it is online the post has no id, and the hash ties the task to its success.
  const post = { hash: 3, style1: {} }
  store.onPublishTaskAdd({ feeds: [{ ...post, local_task_status: 4, exposed: true }] })
  store.onPublishTaskSuccess([{ hash: 3, id: 9, local_task_status: 1 }])
  // Takes the first item of the list, so it must run while the own post is still on top.
  store.keepOwnPost()
  const { feeds } = await getCacheData()
  // The comparison is of the whole post: the id 9 has been added, and neither the task status nor
  // the exposed mark was kept.
  expect(feeds?.[0]).toEqual({ ...post, id: 9 })
})
