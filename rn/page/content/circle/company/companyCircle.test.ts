/*
 * Drives the stores of a circle without drawing a page, against a host from startHost. Most tests
 * open a circle, act on its root store or main list and compare the state that is left. The answer
 * switch sees each request's path and may replace the reply, or hold it as a promise whose release
 * is kept in an array. That is how the tests decide in which order overlapping requests end.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { toJson } from '@/core/host/Json'
import { getFeedsApi } from '@/page/content/circle/api/companyCircleApi'
import { CircleReading } from '@/page/content/circle/company/CircleReading'
import { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'

/**
 * The host has to be started before the store asks it for anything. initList is awaited, so tests
 * begin with the first page in place, or with its error.
 */
async function openCircle(switches: Parameters<typeof startHost>[0] = {}) {
  const host = startHost(switches)
  const store = new CompanyCircleRootStore()
  await store.initList()
  return { host, store }
}

test('a circle comes with its tabs and the first page of the open one; further pages repeat nothing', async () => {
  const { store } = await openCircle()
  expect(store).toMatchObject({ pageStatus: 'success', selectedWebcid: '302', activeTabIndex: 0 })
  const { mainListStore: list } = store
  expect(postsOf(list)).toHaveLength(10)
  // Each round asks for the page after the last one loaded, without the header that came with the
  // first. The loop ends once remain is 0.
  while (list.remain > 0) await list.loadMore({ ...store.listParams, page: list.page + 1, show_header: 0 })
  // A post that came on two pages would make the set smaller than the list.
  expect(new Set(postsOf(list).map(({ id }) => id)).size).toBe(postsOf(list).length)
  expect(list.loadMoreStatus).toBe('empty')
})

test('of two quick switches the last one shows, and pages of the circle before are dropped', async () => {
  const held: (() => void)[] = []
  const { store } = await openCircle({
    answer: (path, reply) =>
      path.includes('webcid=303') ? new Promise(resolve => held.push(() => resolve(reply))) : reply,
  })
  // Not awaited: this page of 302 is still on its way when the circle is switched. Coming back to
  // 302 does not make it welcome again.
  const page = store.mainListStore.loadMore({ ...store.listParams, page: 1 })
  const slow = store.switchCircle(303, 0)
  // Nothing was awaited since the call, so this is what switchCircle sets before any answer: the
  // new id at once, and no tabs of the old circle.
  expect(store).toMatchObject({ circleSwitching: '303', tabs: [], selectedWebcid: '303' })
  await store.switchCircle(302, 0)
  // The answers for 303 come last, after 302 is already shown. Had one of them or the early page
  // been taken in, the id or the count of 10 would differ.
  for (const answer of held) answer()
  await Promise.all([slow, page])
  expect(store).toMatchObject({ selectedWebcid: '302', circleSwitching: '', resetList: false })
  expect(postsOf(store.mainListStore)).toHaveLength(10)
})

test('a circle to which the member returns while it loads is on its way until the latest answer is here', async () => {
  const held: (() => void)[] = []
  const { store } = await openCircle({
    answer: (path, reply) =>
      path.includes('webcid=303') ? new Promise(resolve => held.push(() => resolve(reply))) : reply,
  })
  const first = store.switchCircle(303, 0)
  const again = store.switchCircle(303, 0)
  // Requests leave some time after the call. Without this wait held[0] could be missing, nothing
  // would be released and the await below would hang.
  await expect.poll(() => held).toHaveLength(2)
  held[0]?.()
  await first
  // Both answers are for 303, so the id cannot tell them apart. The first one must not end the
  // loading state that belongs to the second request.
  expect(store).toMatchObject({ circleSwitching: '303', resetList: true })
  held[1]?.()
  await again
  expect(store).toMatchObject({ circleSwitching: '', resetList: false, pageStatus: 'success' })
})

test('a circle that fails says why, and no longer does while it is loaded again', async () => {
  // Read anew for each request, so changing it later lets the same host recover.
  let isDown = true
  const { store } = await openCircle({
    answer: (_path, reply) => (isDown ? { result: 'error', error_code: 41, error_msg: '圈子正在搬家' } : reply),
  })
  expect(store).toMatchObject({ pageStatus: 'error', pageErrorCode: 41, pageErrorMsg: '圈子正在搬家' })
  isDown = false
  const again = store.refreshList()
  expect(store.pageStatus).toBe('loading')
  await again
  expect(store).toMatchObject({ pageStatus: 'success', refreshing: false })
})

test('in the place of a circle that the member has left the server chooses another', async () => {
  // The webcid_invalid in this reply becomes needReload. Requests without webcid=303 get the
  // host's usual reply, which names 302, and needReload has to be false again at the end.
  const gone = { result: 'ok', data: [], circle_status: 0, selected_webcid: '303', webcid_invalid: 1 }
  const { store } = await openCircle({ answer: (path, reply) => (path.includes('webcid=303') ? gone : reply) })
  await store.switchCircle(303, 0)
  expect(store).toMatchObject({ selectedWebcid: '302', needReload: false, circleSwitching: '', resetList: false })
})

// Each row lays its fields over the circle's reply and names the state expected from it. In the
// first, id 0 and an empty type count as no combination, so 302 stays. In the second,
// selected_webcid 0 gives way to the combination's id 7.
test.each([
  [{ combo_circle_info: { combo_circle_id: 0, type: '' } }, { selectedWebcid: '302', isCombinationCircle: 0 }],
  [
    { selected_webcid: 0, combo_circle_info: { combo_circle_id: 7 } },
    { selectedWebcid: '7', isCombinationCircle: 1 },
  ],
  [
    { medal_window: { title: '', desc: '', button_text: '' }, tip_dialogue: {} },
    { medalInfo: {}, tipDialogue: undefined },
  ],
])('what comes empty with a circle is not there: %j', async (more, shown) => {
  const { store } = await openCircle({
    answer: (path, reply) => (path.includes('circle_feeds') ? { ...Object(reply), ...more } : reply),
  })
  expect(store).toMatchObject(shown)
})

test('a page of another circle is dropped, and the next one can be asked for; a refresh keeps who may read', async () => {
  const { store } = await openCircle()
  const { mainListStore: list } = store
  const { visibility } = list
  // The params name 303 while 302 is shown, so the call gives undefined and adds nothing. The call
  // for page 1 further down proves that the dropped one did not leave the list busy.
  expect(await list.loadMore({ ...store.listParams, webcid: 303, page: 1 })).toBeUndefined()
  expect(postsOf(list)).toHaveLength(10)
  expect(await list.loadMore({ ...store.listParams, page: 1 })).toBeTruthy()
  await list.reloadList({ ...store.listParams, page: 0 })
  expect([visibility, list.visibility]).toEqual(['all', 'all'])
})

test('another order empties the lists that it concerns, and holds after a restart', async () => {
  const { store } = await openCircle()
  // Not awaited yet, because the emptied list and destroyList can be seen only until the answer is
  // here.
  const asked = store.changeSort('time_gossips')
  expect(store).toMatchObject({ destroyList: true, mainListStore: { list: [] } })
  await asked
  expect(store.destroyList).toBe(false)
  expect(postsOf(store.mainListStore)).toHaveLength(10)
  // A new store stands for the restart: it takes nothing from the memory of the first, so the
  // order has to come from where it was kept.
  const later = new CompanyCircleRootStore()
  await later.getCompanyCircleSort()
  expect(later.activeSort).toBe('time_gossips')
})

/** Cards stand between them. */
const postsOf = ({ list }: CompanyCircleRootStore['mainListStore']) => list.filter(({ egid }) => egid)

/**
 * The id of the page that wrote the post travels as JSON text beside it. The burn_after_read flag
 * there shows up on the inserted post as burn_after_read_info.
 */
const published = (react_id: string, gossip: object) => ({
  publish_return_data: { target: 'company_add_gossip2', gossip },
  extra_infomation: toJson({ react_id, burn_after_read: 1 }),
})

test('a post that was written from this page stands above the first post and below the cards, once', async () => {
  const { store } = await openCircle()
  const { mainListStore: list } = store
  // A card has no egid, so postsOf skips it. The new post has to go in after it, not at index 0.
  list.list = [{ card_type: 'top_topic_list' } as object, ...list.list]
  const told = vi.fn()
  // Written from page 9 while the list belongs to page 7: it is ignored and the callback is not
  // called. Of the two calls for page 7 only one counts, so 10 posts become 11, not 12.
  list.insertPublishedGossip(published('9', { id: 5, egid: 'e5' }), '7', told)
  expect(told).not.toHaveBeenCalled()
  list.insertPublishedGossip(published('7', { id: 5, egid: 'e5' }), '7', told)
  list.insertPublishedGossip(published('7', { id: 5, egid: 'e5' }), '7')
  expect(postsOf(list)).toHaveLength(11)
  expect(list.list[0]).toMatchObject({ card_type: 'top_topic_list' })
  expect(postsOf(list)[0]).toMatchObject({ id: 5, burn_after_read_info: { status: 1 } })
})

test('what the member does while the circle is refreshed is not undone by the answer', async () => {
  const held: (() => void)[] = []
  let isSlow = false
  const { store } = await openCircle({
    answer(path, reply) {
      const order = new URL(path, 'https://a').searchParams.get('tab_order')
      if (!order) return reply
      // The only post carries the order it was asked with as its id, so the list shows which
      // request filled it.
      const ordered = { ...Object(reply), data: [{ id: order, egid: 'e' }], remain: 0 }
      return isSlow ? new Promise(resolve => held.push(() => resolve(ordered))) : ordered
    },
  })
  isSlow = true
  const refresh = store.refreshList()
  await expect.poll(() => held).toHaveLength(1)
  // Inserted while the refresh is held. Its answer brings only the post 'gossips', and the new one
  // must still stand above it.
  store.mainListStore.insertPublishedGossip(published('7', { id: 5, egid: 'e5' }), '7')
  held[0]?.()
  await refresh
  expect(store.mainListStore.list).toMatchObject([{ id: 5 }, { id: 'gossips' }])

  const older = store.refreshList()
  // Released functions stay in the array, so the second held request makes two.
  await expect.poll(() => held).toHaveLength(2)
  isSlow = false
  await store.changeSort('time_gossips')
  // The refresh in the old order answers after the new order is shown, and must not replace it.
  held[1]?.()
  await older
  expect(store.mainListStore.list).toMatchObject([{ id: 'time_gossips' }])
})

test('a circle that could not be refreshed is still there', async () => {
  const { host, store } = await openCircle()
  // The host fails only after the circle was loaded. The refresh then resolves with undefined
  // instead of rejecting, and leaves a message while the status stays 'success'. A failed first
  // load gives 'error'.
  host.switches.mood = 'failing'
  expect(await store.refreshList()).toBeUndefined()
  expect(store).toMatchObject({ pageStatus: 'success', pageErrorMsg: '服务开小差了，请稍后再试' })
})

test('each ready-made post that is offered counts as seen once, also when a refresh brings it again', async () => {
  const { host, store } = await openCircle()
  const { mainListStore: list } = store
  const reading = new CircleReading(store)
  const read = () =>
    reading.follow({
      viewableItems: list.list.map((item, index) => ({ item, index, key: String(index), isViewable: true })),
    })
  read()
  await list.reloadList({ ...store.listParams, page: 0 })
  read()
  // Matching an array also checks its length, so two more entries after the refresh would fail the
  // test.
  const seen = host.log.entries.filter(({ title }) => title === 'company_circle.one_key_publish_card.show')
  expect(seen.map(({ detail }) => detail)).toMatchObject([{ task_id: 1 }, { task_id: 2 }])
})

test('a circle that joins companies is asked for in its own way', async () => {
  const asked: URLSearchParams[] = []
  startHost({
    answer(path, reply) {
      asked.push(new URL(path, 'https://a').searchParams)
      return path.includes('combo') ? { result: 'ok', remain: 5 } : reply
    },
  })
  const params = { isCombinationCircle: 1, webcid: 12, tab_order: 'gossips', page: 100 }
  // The id 12 goes out as combo_circle_id and the order 'gossips' as sort_mode 0, in place of
  // webcid and tab_order. The reply says that 5 remain, yet the result for page 100 says 0.
  expect(await getFeedsApi(params)).toMatchObject({ remain: 0 })
  expect(Object.fromEntries(asked[0] ?? [])).toMatchObject({ combo_circle_id: '12', sort_mode: '0', count: '10' })
  expect([asked[0]?.has('webcid'), asked[0]?.has('tab_order')]).toEqual([false, false])
  // The caller's params must not be changed by that renaming.
  expect(params.webcid).toBe(12)
})

test('a tab whose first load was overtaken by one that fails says so, and can be loaded again', async () => {
  const held: (() => void)[] = []
  const { store } = await openCircle({
    answer(path, reply) {
      if (path.includes('tab_id=slow')) return new Promise(resolve => held.push(() => resolve(reply)))
      return path.includes('tab_id=down') ? { result: 'error', error_code: 41, error_msg: '圈子正在搬家' } : reply
    },
  })
  const { mainListStore: list } = store
  const params = { ...store.listParams, page: 0 }
  list.clear()
  // This first load stays open while the refresh overtakes it and fails. Its late answer is
  // dropped, so the list stays empty and the error stands. Loading with the ordinary params then
  // still brings 10 posts.
  const slow = list.getList({ ...params, tab_id: 'slow' })
  const refresh = () => list.reloadList({ ...params, tab_id: 'down' })
  await expect(refresh()).rejects.toMatchObject({ message: '圈子正在搬家' })
  for (const answer of held) answer()
  await slow
  await expect(refresh()).rejects.toBeTruthy()
  expect(list).toMatchObject({ list: [], loaderStatus: 'error', loadMoreStatus: 'success' })
  await list.getList(params)
  expect(postsOf(list)).toHaveLength(10)
})
