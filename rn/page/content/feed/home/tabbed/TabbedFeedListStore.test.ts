/*
 * Drives the store of the tabbed feed without drawing anything, and checks the order of its rows,
 * its loading states and what it tells the host. Requests for pages are answered from a queue in
 * ask, so each test sets out the replies in the order in which the store will ask. Posts reach the
 * list in two ways, from those pages and through the calls about publishing, and several tests
 * check that a post coming both ways stands there once.
 */
import { passTime } from '@test/clock'
import { startHost } from '@test/startHost'
import { beforeEach, expect, test, vi } from 'vitest'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import * as homeRequests from '@/page/content/feed/home/homeRequests'
import { itemOf } from '@/page/content/feed/home/tabbed/rows'
import { TabbedFeedListStore } from '@/page/content/feed/home/tabbed/TabbedFeedListStore'
import { countTasksCardShow, onVisitorCardPageDisappear } from '@/page/content/feed/home/tabbed/tasksCardShows'
import * as requests from '@/page/post/actions/feedRequests'

/**
 * The uid lies deep in the header because removal of a whole member's posts looks for it there.
 */
const post = (id: number, uid = 1) => ({
  id,
  style46: { text: `正文${id}`, header: { avatar_card: { avatar: { author_uid: uid } } } },
})
const reply = (ids: number[], remain = 9) => ({ feeds: ids.map(id => post(id)), remain })
/**
 * A post that is not online yet has no id, so its hash stands in.
 */
const idsOf = ({ mergedFeeds }: TabbedFeedListStore) => mergedFeeds.map(row => itemOf(row).id ?? itemOf(row).hash)

const ask = vi.fn<typeof requests.getFeedListApi>()

beforeEach(() => {
  // Also drops queued answers that a test did not use, which would otherwise reach the next one.
  ask.mockReset()
  vi.spyOn(requests, 'getFeedListApi').mockImplementation(ask)
})

async function openList(...ids: number[]) {
  const store = new TabbedFeedListStore()
  ask.mockResolvedValueOnce(reply(ids))
  await store.refreshData('first_load')
  // The first load is taken out of the count, so tests see the requests that follow it.
  ask.mockClear()
  return store
}

test('the search for a next page goes through ten empty ones; the second search in vain ends the list', async () => {
  const store = await openList(1)
  // Nine pages repeat post 1, which adds nothing, and the tenth brings post 2. The search goes on
  // through all of them within one call, which leaves page at 10.
  for (let page = 0; page < 9; page++) ask.mockResolvedValueOnce(reply([1]))
  ask.mockResolvedValueOnce(reply([2]))
  await store.loadMoreData()
  expect(idsOf(store)).toEqual([1, 2])
  expect(store).toMatchObject({ page: 10, loadMoreStatus: 'success' })

  // Now every page is empty although remain says 9. Two searches in vain take ten requests each,
  // which with the ten before makes 30.
  ask.mockResolvedValue(reply([], 9))
  await store.loadMoreData()
  expect(store.loadMoreStatus).toBe('success')
  await store.loadMoreData()
  expect(store.loadMoreStatus).toBe('empty')
  expect(ask).toHaveBeenCalledTimes(30)

  ask.mockRejectedValueOnce({ msg: '服务繁忙' })
  await store.loadMoreData()
  // The failure also sets the count of searches in vain back to 0.
  expect(store).toMatchObject({ loadMoreStatus: 'error', is_continue_empty: 0 })
})

test('what a search finds that a refresh has overtaken comes with the next one', async () => {
  const store = await openList(1)
  // Holds the answer back so that the refresh can finish first.
  let answer = (_: ReturnType<typeof reply>) => {}
  ask.mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
  const overtaken = store.loadMoreData()
  ask.mockResolvedValueOnce(reply([1]))
  await store.refreshData('user_refresh')
  answer(reply([2]))
  await overtaken

  // Post 2 is sent again here. It must be neither lost with the overtaken search nor shown twice.
  ask.mockResolvedValueOnce(reply([2]))
  await store.loadMoreData()
  expect(idsOf(store)).toEqual([1, 2])
})

test('what the member has just posted stands there once, also when the list brings it', async () => {
  const store = await openList(1)
  // Told twice, the post still makes one row, and the refresh that brings it as well adds no
  // second.
  for (let told = 0; told < 2; told++) store.appendMoodFeed({ feeds: [post(2)] })
  expect(idsOf(store)).toEqual([2, 1])
  ask.mockResolvedValueOnce(reply([2, 1]))
  await store.refreshData('user_refresh')
  expect(idsOf(store)).toEqual([2, 1])
})

test('a tab that is not in front asks for nothing', async () => {
  const store = await openList(1)
  store.setTabKey('friends')
  // Another tab is active than the store's own, and that alone stops the request.
  store.setRootStore({ activeTabKey: 'discover_list' })
  await store.loadMoreData()
  expect(ask).not.toHaveBeenCalled()
})

test('the top card: calls in a burst are dropped, and "none" is none', async () => {
  const load = vi.spyOn(homeRequests, 'getTopCardDataApi')
  load.mockResolvedValue({ result: 'ok', card_type: 'career', career_data: { title: '本周' } })
  const store = await openList(1)
  await store.fetchTopCardData()
  // The last call comes 1200 ms after the one that went through but 600 ms after the dropped one,
  // and is dropped as well.
  for (let call = 0; call < 2; call++) {
    passTime(600)
    await store.fetchTopCardData()
  }
  expect(load).toHaveBeenCalledTimes(1)
  expect(store.mergedFeedsWithCareerCard[0]).toMatchObject({ isTopCard: true, topCardData: { type: 'career' } })

  load.mockResolvedValue({ result: 'ok', card_type: 'none' })
  // This call gets through although the others have just been held back.
  await store.forceGetCareerData()
  expect(store.showTopCard).toBe(false)
})

test('the tasks are shown ten times, once for each time that their page is in front', async () => {
  const load = vi.spyOn(homeRequests, 'getTopCardDataApi').mockResolvedValue({ result: 'ok' })
  for (let show = 1; show < 10; show++) {
    // The second count without a disappearance in between adds nothing. Nine rounds therefore make
    // nine shows, and the tenth reports the limit.
    expect(await countTasksCardShow()).toBe(false)
    expect(await countTasksCardShow()).toBe(false)
    onVisitorCardPageDisappear()
  }
  expect(await countTasksCardShow()).toBe(true)
  // A new store sees the limit too, because the count does not belong to a store.
  await new TabbedFeedListStore().fetchTopCardData()
  expect(load).toHaveBeenLastCalledWith(true)
})

test('a post on its way takes the social design, may fail after it was online, and ends as a card in the list', async () => {
  const { overlays } = startHost()
  ask.mockResolvedValueOnce({ feeds: [] })
  const store = new TabbedFeedListStore()
  await store.initData('first_load')
  const task = (local_task_status: number, publish_progress = 0) => [
    { hash: 'a', local_task_status, publish_progress, style1: { text: '正文' } },
  ]

  store.onPublishTaskAdd({ feeds: [{ hash: 'a', style1: { text: '正文', tag: { id: 7 } } }] })
  store.onPublishTaskChange(task(4, 60))
  // A late report of 40 must not turn the progress back from 60.
  store.onPublishTaskChange(task(4, 40))
  // The text has moved from style1 to style46. The tag is still there although the later reports
  // did not bring it, so they are merged into the post and do not replace it.
  expect(store.mergedFeeds).toMatchObject([
    { publish_progress: 60, isSocial: true, style46: { text: '正文', isSocial: true, tag: { id: 7 } } },
  ])
  expect(store.mergedFeeds[0]).not.toHaveProperty('style1')

  store.onPublishTaskChange(task(1))
  store.onPublishTaskChange(task(8))
  expect(store.mergedFeeds[0]).toBeInstanceOf(FeedCardStore)
  await expect.poll(() => overlays.toast?.text).toBe('发布失败，请稍后重试')

  // Matched by its hash, the post leaves the publishing rows and joins the list under id 5.
  store.onPublishTaskSuccess([{ hash: 'a', id: 5, style46: { text: '正文' } }])
  expect(store.publishFeedList).toEqual([])
  expect(idsOf(store)).toEqual([5])
  // The hash still finds the post after it has got an id.
  store.onPublishTaskDelete([{ hash: 'a' }])
  expect(store).toMatchObject({ list: [], loaderStatus: 'empty' })
})

test('posts that come online while the list loads anew stay in it, each once', async () => {
  const store = await openList(1)
  ask.mockResolvedValueOnce(reply([5, 2]))
  const refresh = store.refreshData('user_refresh')
  // All three come online while the request is open. The reply brings 5 itself, 6 is added on top,
  // and 7 is deleted before the reply arrives.
  for (const id of [5, 6, 7]) store.onPublishTaskSuccess([{ ...post(id), hash: `h${id}` }])
  store.onTaskFeedDeleted({ fid: 7 })
  await refresh
  expect(idsOf(store)).toEqual([6, 5, 2])

  ask.mockResolvedValueOnce(reply([3]))
  await store.refreshData('user_refresh')
  // Post 6 was held for the refresh that was running when it came online. The next reply without
  // it lets it go.
  expect(idsOf(store)).toEqual([3])
})

test('posts leave one by one, or all of a member', async () => {
  const { log } = startHost()
  const store = await openList(1, 2, 3)
  store.onPublishTaskAdd({ feeds: [{ ...post(9, 77), hash: 'a' }] })
  // There is no post 8, so nothing leaves and nothing is broadcast. Ids match as string or number.
  store.removeFeedById(8)
  store.removeFeedById('1')
  store.onTaskFeedDeleted({ fid: '2' })
  store.onTaskFeedDeleted({ uid: 77 })
  // Without a fid or uid nothing may be removed.
  store.onTaskFeedDeleted({})
  expect(idsOf(store)).toEqual([3])
  // Just the removal through removeFeedById is broadcast; the deletions that the store was told of
  // are not sent on.
  expect(log.entries.filter(({ title }) => title === 'broadcast_to_content').map(({ detail }) => detail)).toEqual([
    { tag: 'feed_removed', feedId: '1' },
  ])
  // Nor are they back at the next start.
  expect(store.kept.list).toMatchObject([{ id: 3 }])
  // Post 3 has the default uid 1, so rec_uid finds its author and empties the list.
  store.onTaskFeedDeleted({ rec_uid: 1 })
  expect(store).toMatchObject({ list: [], loaderStatus: 'empty', isEmptyList: true })
})
