/*
 * Tests the stores behind the two-column feed: how cards are measured and placed, how ads are
 * turned into posts, and how loads, refreshes and messages from the host change the columns. Most
 * tests call open, which starts a fake host with prepared replies and sets a card width of 170,
 * and then read the columns through shown. Each expected height is the picture height plus 20 for
 * a short text, so a post without known picture sizes counts 127.5 + 20 = 147.5.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { currentPage } from '@/core/page/currentPage'
import { AiTrendListStore } from '@/page/content/feed/pages/waterfall/AiTrendListStore'
import type { ColumnsStore } from '@/page/content/feed/pages/waterfall/ColumnsStore'
import { WaterfallFeedListStore } from '@/page/content/feed/pages/waterfall/WaterfallFeedListStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * Without arguments the picture has no size, which leads to the fallback height of 127.5.
 */
const pics = (tx?: number, ty?: number) => [{ turl: 'p', tx, ty }]
const post = (id: number, fields: object = {}) => ({ id, egid: `e${id}`, pics: pics(), ...fields }) as FeedItem

/** Answers the requests in turn, the last reply again and again. */
function open<Store extends ColumnsStore>(store: Store, ...replies: object[]) {
  // Collects the decoded request paths in order, so that a test can check the query of the first
  // one.
  const paths: string[] = []
  const host = startHost({
    answer(path) {
      paths.push(decodeURIComponent(path))
      // With several replies left the first is taken off the list. The last one stays, so further
      // requests get it again.
      return { result: 'ok', ...(replies.length > 1 ? replies.shift() : replies[0]) }
    },
  })
  // Has to precede any placing of cards, since the expected heights all rest on 170.
  store.setCardWidth(170)
  return { store, host, paths }
}
const shown = ({ waterfallList }: ColumnsStore) =>
  waterfallList.map(({ totalHeight, data }) => [totalHeight, data.map(({ id, imgH }) => [id, imgH])])

test('each card goes under the column that is shorter', () => {
  const { store } = open(new AiTrendListStore())
  // Post 1 is 170 + 20 = 190 high and goes left, as a tie does. Post 2 goes right with 147.5, and
  // post 3 follows it there because 147.5 is less than 190, which makes 295. Post 4 has no picture
  // and the second post 1 is a repeat, so both are dropped.
  const { feedList, renderList } = store.handleFeedsData(
    [post(1, { pics: pics(100, 100), title: '五个字标题' }), post(2), post(3), post(4, { pics: [] }), post(1)],
    'r',
  )
  expect(feedList.map(({ id, request_id }) => [id, request_id])).toEqual([1, 2, 3].map(id => [id, 'r']))
  expect(renderList.map(({ data, totalHeight }) => [data.map(({ id }) => id), totalHeight])).toEqual([
    [[1], 190],
    [[2, 3], 295],
  ])
})

// The ratio of height to width is held between 3/4 and 4/3. At a width of 170 the tall picture
// gets 226.67, rounded to 227, instead of 510, and the wide one 127.5, rounded to 128. With a side
// of 0 the height is 127.5, unrounded.
test.each([
  [100, 100, 170],
  [1000, 3000, 227],
  [3000, 1000, 128],
  [0, 100, 127.5],
])('a picture of %d by %d is %d high', (x, y, height) => {
  expect(open(new AiTrendListStore()).store.getImgHeight({ x, y })).toBe(height)
})

const image = { url: 'image', width: 300, height: 200 }
// Each row gives a name, the raw item and the fields expected of the card. The id of 0 gives way
// to ad_id 7, and an ad_id of null to hash 9. The third ad has no number at all, so its made-up id
// is not compared.
test.each<[string, object, object]>([
  [
    'a picture',
    { newAdStyle: { id: 0, ad_id: 7, template_id: 42, brand: '茶馆', icon: 'i', title: '喝茶', img_list: [image] } },
    {
      ...{ id: '7', card_type: 'ai_trend_ad', pics: [{ turl: 'image', tx: 300, ty: 200 }], ad_desc: '喝茶' },
      author_info: { realname: '茶馆', compos: '茶馆', position: '', avatar: 'i' },
    },
  ],
  [
    'a video',
    { ad_id: null, hash: 9, template_id: 43, video: { url: 'v', width: 16, height: 9 }, img_list: [{ url: 'image' }] },
    {
      ...{ id: '9', card_type: 'ai_trend_video_ad', author_info: { realname: '广告' }, text: '' },
      video: { w: 16, h: 9, turl: 'image', tpath: 'image' },
      pics: [{ turl: 'image', tx: 16, ty: 9 }],
    },
  ],
  [
    'no number',
    { newAdStyle: { brand: '茶馆', img_list: [image] } },
    { card_type: 'ai_trend_ad', author_info: { realname: '茶馆' } },
  ],
])('an ad with %s takes the form of a post, 260 high', (_, item, card) => {
  const { renderList } = open(new AiTrendListStore()).store.handleFeedsData([item as FeedItem])
  // The match is partial, so a row lists just the fields it is about, while the four common ones
  // are checked for all three.
  expect(renderList[0].data).toMatchObject([{ is_ai_ad: true, imgH: 260, ad_track_list: [], ...card }])
})

test('a page without items begins no list of a sub tab anew', () => {
  const { store } = open(new WaterfallFeedListStore())
  store.waterfallList = store.handleFeedsData([post(1)]).renderList
  // The third argument asks for a new start, yet with no items the columns that stand are handed
  // back.
  expect(store.handleFeedsData([], 'r', true)).toEqual({ feedList: [], renderList: store.waterfallList })
})

test('of posts without pictures nothing is shown, and later pages are looked through', async () => {
  const bare = { feeds: [post(1, { pics: [] })], remain: 5 }
  // Two pages bring just a post without pictures while more remain, and the third brings post 2
  // and says that nothing remains.
  const { store, paths } = open(new AiTrendListStore(), bare, bare, { feeds: [post(2)], remain: 0, page: 2 })
  store.setPage('ai')
  await store.initData('first_load')
  // The first load settles as empty after page 0. The later pages are fetched beyond its promise,
  // which is why the columns are waited for below.
  expect(store).toMatchObject({ loaderStatus: 'empty', loaderErrorMsg: '没有数据' })
  await vi.waitFor(() =>
    expect(shown(store)).toEqual([
      [147.5, [[2, 127.5]]],
      [0, []],
    ]),
  )
  expect(store).toMatchObject({ loaderStatus: 'success', loadMoreStatus: 'empty', page: 2 })
  expect(paths[0]).toContain('custom_sub_tab_name=ai_trend&page=0&tab=ai')
})

test('a refresh begins both columns anew, or leaves them when it brings nothing', async () => {
  // The first reply holds post 1 wrapped in style44. The second repeats post 2, which must not be
  // dropped as a duplicate of the old list, and the third is empty.
  const { store, host, paths } = open(
    new WaterfallFeedListStore(),
    { feeds: [{ id: 'gossip_1', style44: post(1) }, post(2)], remain: 3 },
    { feeds: [post(2)], remain: 3 },
    { feeds: [] },
  )
  store.commonReqParams = { custom_sub_tab_name: 'law' }
  await store.initData('first_load')
  await store.refreshData('user_refresh', true)
  // Post 2 was in the right column before. Now it stands alone on the left, which shows that both
  // columns were begun anew.
  expect(shown(store)).toEqual([
    [147.5, [[2, 127.5]]],
    [0, []],
  ])
  await store.refreshData('user_refresh')
  expect(shown(store)).toEqual([
    [147.5, [[2, 127.5]]],
    [0, []],
  ])
  expect(store.loadMoreStatus).toBe('empty')
  expect(paths[0]).toContain('custom_sub_tab_name=law')
  const told = JSON.stringify(host.log)
  // Of the two refreshes just the first was called with true, so the start is told once.
  expect(told.match(/page_refresh_start/g)).toHaveLength(1)
  expect(told.match(/加载成功/g)).toHaveLength(2)
})

test('an own post that comes online while the list loads anew stays in it, unless it is deleted', async () => {
  const { store } = open(new AiTrendListStore(), { feeds: [post(1), post(2)], remain: 0 })
  const ids = () => store.waterfallList.map(({ data }) => data.map(({ id }) => id))
  // Not awaited, so that the post is published while the request is still under way.
  const first = store.initData('first_load')
  store.onPublishTaskSuccess([post(8)])
  await first
  // Post 8 is put before the loaded ones: 8 goes left, 1 goes right, and 2 goes left again because
  // both columns are 147.5 high.
  expect(ids()).toEqual([[8, 2], [1]])

  const refresh = store.refreshData('user_refresh')
  store.onPublishTaskSuccess([post(2), post(9)])
  // Post 9 is published and deleted before the reply arrives, so it must not come back with the
  // merge.
  store.deleteGossip({ id: 9 })
  await refresh
  // Post 2 is in the reply, so it keeps its place after post 1 and is not moved to the front. Post
  // 8 was published before this refresh and is not carried over.
  expect(ids(), 'what the page has by now stands in its place').toEqual([[1], [2]])
})

test('what members do to a post shows in its column', async () => {
  const { store } = open(new WaterfallFeedListStore(), { feeds: [post(1), post(2), post(3)], remain: 0 })
  await store.initData('first_load')
  const [, right] = store.waterfallList
  store.actionToWebviewHandler({ data: { tag: 'gossip_action_changed', id: '1', cmts: 8 } })
  expect(store.waterfallList[0]?.data).toMatchObject([{ id: 1, cmts: 8 }, { id: 3 }])
  // Compared by identity: a change to post 1 on the left must leave the right column the same
  // object.
  expect(store.waterfallList[1]).toBe(right)
  store.actionToWebviewHandler({ data: { tag: 'Notification_GossipDeleted', id: '1' } })
  // Post 3 stays on the left after post 1 is gone. A deletion lowers the height of its column and
  // moves no other card.
  expect(shown(store)).toEqual([
    [147.5, [[3, 127.5]]],
    [147.5, [[2, 127.5]]],
  ])
  store.actionToWebviewHandler({ data: { tag: 'gossip_action_changed', id: 'gossip_3', likes: 4 } })
  expect(store.waterfallList[0]?.data).toMatchObject([{ id: 3, likes: 4 }])
  // A real-name post may have the same number.
  for (const fid of [3, 'gossip_2']) store.actionToWebviewHandler({ data: { tag: 'feed_unwill_pannel', fid } })
  expect(shown(store)).toEqual([
    [147.5, [[3, 127.5]]],
    [0, []],
  ])
})

test('a post that is not wanted takes no ad of the same number along', () => {
  const { store } = open(new AiTrendListStore())
  const ad = { ad_id: 7, template_id: 42, img_list: [image] } as object
  store.waterfallList = store.handleFeedsData([ad, post(7)]).renderList
  store.actionToWebviewHandler({ data: { tag: 'feed_unwill_pannel', fid: 'gossip_7' } })
  // The ad has the id 7 as well but stays, 260 + 20 = 280 high.
  expect(shown(store)).toEqual([
    [280, [['7', 260]]],
    [0, []],
  ])
})

// Neighbouring versions, so that the test pins the exact point where the address changes.
test.each([
  ['6.7.1', ''],
  ['6.7.2', 'vornkelto://postpub?target=post_pub_ai_trend_list&forbidden_switch=true&fr=ai_feed_list'],
])('version %s publishes to "%s"', (version, route) => {
  vi.spyOn(currentPage, 'auth_info', 'get').mockReturnValue({ version })
  expect(new AiTrendListStore().publishSchema).toBe(route)
})
