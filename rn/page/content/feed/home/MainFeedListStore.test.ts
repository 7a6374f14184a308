import { expect, test, vi } from 'vitest'
import { FeedActions } from '@/page/content/feed/actions/FeedActions'
import * as requests from '@/page/content/feed/actions/feedRequests'
import { MainFeedListStore } from '@/page/content/feed/home/MainFeedListStore'

const items = (...ids: number[]) => ids.map(id => ({ id, common: { action_bar: { like_cnt: 1 } } }))
const reply = (ids: number[], remain: number, page = 0) => ({ result: 'ok', feeds: items(...ids), remain, page })

const idsOf = ({ list }: MainFeedListStore) => list.map(({ id }) => id)

test('pages follow one another until none remain, and no post comes twice', async () => {
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const store = new MainFeedListStore()

  ask.mockResolvedValueOnce(reply([1, 2], 3))
  await store.initData('first_load')
  ask.mockResolvedValueOnce(reply([2, 3], 0, 1))
  await store.loadMoreData()
  expect(idsOf(store)).toEqual([1, 2, 3])
  expect(store.loadMoreStatus).toBe('empty')

  await store.loadMoreData()
  expect(ask).toHaveBeenCalledTimes(2)

  ask.mockResolvedValueOnce(reply([2, 1], 0))
  await store.initData('user_refresh')
  expect(idsOf(store)).toEqual([2, 1])
})

test('a failed refresh keeps the list; a failed next page can be asked again', async () => {
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const store = new MainFeedListStore()
  ask.mockResolvedValueOnce(reply([1], 1))
  await store.initData('first_load')

  ask.mockRejectedValueOnce({ msg: '服务繁忙' })
  await store.initData('user_refresh')
  expect(store).toMatchObject({ loaderStatus: 'error', loaderErrorMsg: '服务繁忙', list: [{ id: 1 }] })

  ask.mockRejectedValueOnce({ msg: '服务繁忙' })
  await store.loadMoreData()
  expect(store.loadMoreStatus).toBe('error')
  ask.mockResolvedValueOnce(reply([2], 0, 1))
  await store.loadMoreData()
  expect(idsOf(store)).toEqual([1, 2])
})

test('changes that other pages announce reach the list', async () => {
  vi.spyOn(requests, 'getFeedListApi').mockResolvedValueOnce(reply([1, 2], 0))
  const store = new MainFeedListStore()
  const stop = store.listen()
  await store.initData('first_load')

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
  const more = store.loadMoreData()
  ask.mockResolvedValueOnce(reply([5], 9))
  await store.initData('user_refresh')
  answer(reply([2], 8, 1))
  await more

  expect(store).toMatchObject({ list: [{ id: 5 }], page: 0, loadMoreStatus: 'success' })
})
