/*
 * Runs the feed requests and the list stores against a host that `startHost` puts up, and checks
 * the queries they send and the state they end in. Where the order of answers matters,
 * `answerWith` deals them out by turn, so a test's replies must stand in the order its requests go
 * out. The stores made on `BaseFeedListStore` and `PlainListStore` are read through `list`, those
 * that hold card stores through `feeds`. News from other pages comes in through broadcasts,
 * through events raised on the host, or by direct calls on the store.
 */
import { startHost } from '@test/startHost'
import { runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import * as tracking from '@/core/tracking/exposeRecorder'
import { AnonymousPostCardStore } from '@/page/content/feed/cards/stores/AnonymousPostCardStore'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import { getAiTrendFeedListApi, getFeedListApi, getSubTabFeedListApi } from '@/page/content/feed/list/askWayFeeds'
import { BaseFeedListStore } from '@/page/content/feed/list/BaseFeedListStore'
import { FeedListStore } from '@/page/content/feed/list/FeedListStore'
import { PlainListStore } from '@/page/content/feed/list/PlainListStore'
import { TabbedFeedListStore } from '@/page/content/feed/list/TabbedFeedListStore'
import { FeedActions } from '@/page/post/actions/FeedActions'
import { broadcastFeedInsert, broadcastFeedRemoved } from '@/page/post/actions/scriptEvents'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

/**
 * The text repeats the id and the post starts with one like. `fields` is spread last and may
 * replace any of it, as the unpublished post below does with `id: undefined`.
 */
const post = (id: number, fields: object = {}) =>
  feedItem({ id, style1: { text: `${id}` }, common: { action_bar: { like_cnt: 1 } }, ...fields }) as FeedItem
const idsOf = ({ feeds }: FeedListStore) => feeds.map(({ data }) => data.id)

/** Answers the requests in turn, and notes them. */
function answerWith(...replies: object[]) {
  // The length of this array also picks the reply: the path is pushed first, so the first request
  // reads `replies[0]`. A request beyond the last reply spreads `undefined` and gets a bare
  // `result: 'ok'`.
  const paths: string[] = []
  startHost({
    answer(path) {
      paths.push(decodeURIComponent(path))
      return { result: 'ok', ...replies[paths.length - 1] }
    },
  })
  return paths
}
/**
 * Its `result` is spread over the 'ok' in `answerWith`, which turns the reply into a refusal.
 */
const refused = { result: 'error', error_msg: '服务繁忙' }

test('the server learns what was shown with the next list, and once only', async () => {
  const host = startHost({ answer: (_, reply) => reply })
  tracking.registerExposeListener()
  tracking.recordExposeInfo({ feed: post(1), scene: 'ai_trend' })
  // The first request has to fail: what was recorded must outlast it and be dropped only after a
  // request that succeeds.
  host.switches.mood = 'failing'
  await expect(getFeedListApi()).rejects.toMatchObject({ msg: expect.any(String) })
  expect(tracking.getRNExposeInfos(), 'kept for the next').toHaveProperty('ai_trend')
  host.switches.mood = 'normal'
  await getFeedListApi()
  expect(tracking.getRNExposeInfos()).toBeUndefined()
  tracking.unregisterExposeListener()
})

// The last column is the tab that the `feed_list_refresh` event must name, and `undefined` means
// that no such event may be sent. The query is compared as one unbroken piece of the decoded path,
// so the order of its parameters counts.
test.each([
  ['plain', getFeedListApi, { action: 'x' }, 'page=0&action=x', undefined],
  [
    'of a sub tab',
    getSubTabFeedListApi,
    { custom_sub_tab_name: 'law', action: 'x' },
    'page=0&custom_sub_tab_name=law',
    'law',
  ],
  [
    'of AI',
    getAiTrendFeedListApi,
    { page: 2, action: 'load_more', tab: 'ai' },
    'custom_sub_tab_name=ai_trend&page=2&tab=ai',
    'ai',
  ],
])('the request %s', async (_, ask, params, query, tab) => {
  const paths = answerWith({})
  const { action: way } = params
  // The spy still calls the real function and sees every event, which is why the calls are
  // filtered by name below.
  const track = vi.spyOn(await import('@/core/tracking/trackEvent'), 'trackEvent')
  await ask(params)
  expect(paths[0]).toContain(`feed/v6/ask_way_feeds?${query}`)
  expect(track.mock.calls.filter(([event]) => event === 'feed_list_refresh')).toEqual(
    tab ? [['feed_list_refresh', { way, tab }]] : [],
  )
  // Without this the next row would go on with a spied function.
  track.mockRestore()
})

test('a plain feed loads, goes on past a page of repeats, and is refreshed', async () => {
  // One reply for each request, in order: the first load, two pages for a single `loadMoreData`,
  // one for both refreshes together, and a refusal for the last call. The first page repeats post
  // 1, and page 1 brings nothing but the known post 2.
  const paths = answerWith(
    { feeds: [post(1), post(2), post(1)], remain: 9, template_id: '4', request_id: 'r1' },
    { feeds: [post(2)], remain: 9, page: 1 },
    { feeds: [post(3)], remain: 0, page: 2 },
    { feeds: [post(2)], remain: 3, template_id: '5' },
    refused,
  )
  const store = new BaseFeedListStore()
  store.setCommonReqParams({ custom_sub_tab_name: 'law' })
  const ids = () => store.list.map(({ id }) => id)

  await store.initData()
  expect(store).toMatchObject({ template_id: '4', loaderStatus: 'success', list: [{ request_id: 'r1' }, { id: 2 }] })
  // Page 1 adds nothing new, so the same call goes on to page 2 and finds post 3. Its `remain: 0`
  // then makes the status 'empty'.
  await store.loadMoreData()
  expect(ids()).toEqual([1, 2, 3])
  expect(store.loadMoreStatus).toBe('empty')
  expect(paths.map(path => new URLSearchParams(path.split('?')[1]).get('page'))).toEqual(['0', '1', '2'])

  // Were two requests sent, the second would use up the refusal that is meant for the last
  // `loadMoreData`.
  await Promise.all([store.refreshData(), store.refreshData()])
  expect(ids(), 'one request, and what was there may come back').toEqual([2])
  // The refresh answers with template '5', yet the store keeps the '4' of its first load. As 3
  // posts remain, loading more is possible again.
  expect(store).toMatchObject({ template_id: '4', loadMoreStatus: 'success', page: 0 })
  await store.loadMoreData()
  expect(store.loadMoreStatus).toBe('error')
})

test('a refresh that came before the first load brings the template too', async () => {
  // Both replies are alike, so the outcome does not hang on whether one request or two are sent,
  // or on which answer is used.
  answerWith({ feeds: [post(1)], template_id: '4' }, { feeds: [post(1)], template_id: '4' })
  const store = new BaseFeedListStore()
  await Promise.all([store.initData(), store.refreshData()])
  expect(store).toMatchObject({ loaderStatus: 'success', template_id: '4' })
})

// The first load is asked for first here and the refresh overtakes it. When that fails, the loader
// must show the error and not stay at loading.
test('a first load that gave way to a refresh ends with it', async () => {
  const host = startHost({ mood: 'failing' })
  const store = new BaseFeedListStore()
  await Promise.all([store.initData(), store.refreshData(true)])
  expect(store.loaderStatus).toBe('error')
  expect(JSON.stringify(host.log)).toContain('page_refresh_complete')
})

// The same pair in the other order: the refresh must end without a tip and without `refreshing`
// left on.
test('a refresh that gave way to a first load does not call it a success', async () => {
  startHost({ mood: 'failing' })
  const store = new BaseFeedListStore()
  await Promise.all([store.refreshData(), store.initData()])
  expect(store).toMatchObject({ loaderStatus: 'error', refreshing: false, refreshTips: '' })
})

// An empty `data` is an empty list, but a reply with no `data` at all counts as a failure with its
// own message.
test.each([
  [{ data: [1] }, 'success', ''],
  [{ data: [] }, 'empty', ''],
  [{}, 'error', '加载失败'],
])('a short list of %j is in the state "%s"', async (reply: { data?: number[] }, loaderStatus, loaderErrorMsg) => {
  const store = new PlainListStore<number>(async () => reply)
  await store.initData()
  expect(store).toMatchObject({ loaderStatus, loaderErrorMsg, list: reply.data ?? [] })
})

test('a list of card stores takes envelopes as they come', () => {
  const store = new FeedListStore()
  // This envelope has no page, `before_id` or `remain`, which the store reads as 0, 0 and nothing
  // more to load.
  store.setFeedEnvelop({ feeds: [post(1), feedItem({ id: 2, style1: {}, style35: {} }) as FeedItem] })
  expect(store).toMatchObject({ page: 0, before_id: 0, enable_load_more: false })
  store.appendFeedEnvelop({ feeds: [post(1)], page: 1, before_id: 7, remain: 2 })
  expect(store).toMatchObject({ page: 1, before_id: 7, enable_load_more: true })
  expect(idsOf(store), 'repeats too').toEqual([1, 2, 1])
})

test('what other pages do reaches every card, and posts leave the list', async () => {
  const host = startHost()
  const store = new FeedListStore()
  // The anonymous post is listed as 'gossip_15' but is number 15 in its own record. The ordinary
  // post 15 beside it shows that news about one does not touch the other.
  const gossip = feedItem({ id: 'gossip_15', style44: { id: 15, likes: 1 } }) as FeedItem
  const ad = feedItem({ id: 'ad', newAdStyle: { ad_id: 3 } }) as FeedItem
  store.setFeedEnvelop({ feeds: [post(1), post(2), gossip, post(15), ad] })
  expect(store.feeds[2]).toBeInstanceOf(AnonymousPostCardStore)
  store.onActionToWebView({ tag: 'Notification_GossipDeleted', id: '3' })
  expect(idsOf(store)).toEqual([1, 2, 'gossip_15', 15])

  const stop = store.listen()
  // The broadcast names the post by the text '1' while the card holds the number 1, and they must
  // still match. The change arrives later, hence the `waitFor`.
  FeedActions.broadcastFeedActionChanged({ fid: '1', liked: 1, like_cnt: 8 })
  await vi.waitFor(() => expect(store.feeds[0]?.actionBarStore.like_cnt).toBe(8))
  // In the picture viewer.
  host.raise('img_preview_action_changed', { type: 1, id: '1', is_praised: 1, praise_count: 9 })
  // Type 2 goes to the anonymous card at index 2, while type 1 above goes to the post at index 0.
  host.raise('img_preview_action_changed', { type: 2, id: 15, is_praised: 1, praise_count: 2 })
  const likesOf = (at: number) => store.feeds[at]?.actionBarStore.like_cnt
  await vi.waitFor(() => expect([likesOf(0), likesOf(2)]).toEqual([9, 2]))
  FeedActions.sendFeedDeleteBroadcast({ fid: 2 })
  await vi.waitFor(() => expect(idsOf(store)).toEqual([1, 'gossip_15', 15]))

  // The item is kept before the insertion, so that the removal names the same post wherever post 8
  // is put. Both changes are checked without waiting.
  const first = store.feeds[0]?.data as FeedItem
  broadcastFeedInsert(first, [post(8)])
  broadcastFeedRemoved(first)
  expect(idsOf(store)).toEqual([8, 'gossip_15', 15])
  stop()

  // These are calls on the store itself, so they work after `stop`. The first takes out
  // 'gossip_15' and leaves post 15, and the second has no tag and removes nothing.
  store.onActionToWebView({ tag: 'Notification_GossipDeleted', id: 15 })
  store.onActionToWebView({ id: 8 })
  expect(idsOf(store)).toEqual([8, 15])
})

test('a list with tabs takes them from its first page, one without posts too', async () => {
  const store = new TabbedFeedListStore()
  const tabs = [{ id: 7, name: '校招' }]
  // The request is replaced, so the reply is exactly what is given here: no posts, but tabs that
  // must be kept all the same.
  const asked = vi.spyOn(store, 'onRefreshData').mockResolvedValue({ feeds: [], tabs, current_tab: 7 })
  await store.getData('pull')
  expect(asked).toHaveBeenCalledExactlyOnceWith({ action: 'pull', page: 0 })
  expect(store).toMatchObject({ tabs, current_tab: 7, loading_status: 'empty', loading_error_msg: '内容为空' })

  asked.mockResolvedValue({ feeds: [post(1)], tabs, current_tab: 8 })
  // A pull on the pages, without a call to `getData`, must take over the new current tab as well.
  await store.pages.refresh('pull')
  expect(store, 'pulled down').toMatchObject({ current_tab: 8, feeds: [{ data: { id: 1 } }] })
})

test('a post that went online moves from above the list into it, once', () => {
  const store = new FeedListStore()
  const pending = post(3, { id: undefined, hash: 99, local_task_status: 2 })
  // Of the three above the list, post 4 is online and new, post 1 is online but already in the
  // list, and the one without an id is still on its way.
  runInAction(() => (store.publish_task_list = store.js2MobxFeeds([pending, post(4), post(1)])))
  store.setFeedEnvelop({ feeds: [post(1)] })
  store._onTaskSuccess()
  expect(idsOf(store)).toEqual([4, 1])
  // The waiting post stays on top, and post 1 appears once although it was in both places.
  expect(store.mergedFeeds.map(({ data }) => data.id)).toEqual([undefined, 4, 1])
})

test('a list over a path loads once, and again after a failure', async () => {
  const paths = answerWith(refused, { feeds: [post(1)], before_id: 5, remain: 1 }, { feeds: [] }, {})
  const store = new ApiFeedListStore()
  store.setApi('cooperation/submitted_askings')
  store.setRequestExtra({ fr: 'me', action: 'own' })

  await store.initDataIfNeed()
  expect(store).toMatchObject({ loading_status: 'error', loading_error_msg: '服务繁忙' })
  // After the failure this call asks again. The next one finds a loaded list and sends nothing, so
  // two paths are noted in all.
  await store.initDataIfNeed()
  await store.initDataIfNeed()
  expect(store).toMatchObject({ loading_status: 'success', before_id: 5 })
  expect(paths).toHaveLength(2)
  expect(paths[1]).toMatch(/cooperation\/submitted_askings\?.*before_id=0&action=own&page=0&fr=me/)

  // The request for page 1 carries the `before_id` 5 of the last good answer, where the first load
  // sent 0.
  await store.onRefreshData({ page: 1 })
  expect(paths[2]).toContain('before_id=5')
  await store.getData('user_refresh')
  expect(store).toMatchObject({ loading_status: 'empty', loading_error_msg: '没有数据', feeds: [] })
  // An empty list counts as loaded too: the four requests are the refusal, the load, page 1 and
  // the refresh.
  await store.initDataIfNeed()
  expect(paths).toHaveLength(4)
})
