/*
 * Runs both stores of wishes against a test host, without any page. The tests hold back answers,
 * record the requested paths and send broadcasts, to check what the stores keep when things arrive
 * late, twice or not at all. A store is started by one of its init methods before more pages are
 * asked for; wishes can be inserted even without that.
 */
import { startHost } from '@test/startHost'
import { Image } from 'react-native'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { OpenWishCardStore } from '@/page/content/circle/wish/OpenWishCardStore'
import { WishActivityStore } from '@/page/content/circle/wish/WishActivityStore'
import { gossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { gossipActionChanged, gossipDeleted } from '@/page/post/actions/gossipBroadcasts'

// Set again before each test, so the rejection in the cover test does not reach the next. The void
// matters: Vitest would take a returned function, and a mock is one, for a cleanup.
beforeEach(() => void vi.spyOn(Image, 'prefetch').mockResolvedValue(true))

test('after two quick switches of circle only the wish window of the last one opens', async () => {
  let answerFirst = () => {}
  // Holds back the answer for circle 302 until answerFirst is called, so the earlier request ends
  // after the later one.
  const late = new Promise<void>(resolve => (answerFirst = resolve))
  const asked: string[] = []
  startHost({
    async answer(path, reply) {
      // Keeps only what stands between "v2/" and the query, such as
      // intern/generate_wish_card_text.
      if (path.includes('wish_card')) asked.push(path.replace(/^.*v2\/|\?.*$/g, ''))
      if (path.includes('get_open_wish_card') && path.includes('webcid=302')) await late
      return reply
    },
  })
  const store = new OpenWishCardStore()
  // Not awaited on purpose: the second switch has to begin while this one is still open.
  const first = store.initOpenWishCardData(302)
  const second = store.initOpenWishCardData('10000')
  await second
  expect(store).toMatchObject({ showPublishWishModal: true, isActive: true })
  expect(store.wishContent?.content).toContain('实习')
  expect(store.userInfo).toMatchObject({ real: { username_type: 6 }, gossip: { username_type: 1 } })

  store.leaveCircle()
  // The answer for 302 arrives after the circle was left, and must neither open the window nor
  // bring a text.
  answerFirst()
  await first
  expect(store).toMatchObject({ showPublishWishModal: false, isActive: false, wishContent: undefined })
  // Circle 302 was out of date before its answer came, so no text was ever generated for it.
  expect(asked.filter(path => path.includes('generate'))).toEqual(['intern/generate_wish_card_text'])
})

test('a campaign that has ended takes its text along, and asks for no other', async () => {
  const asked: string[] = []
  // Read anew at each request, so changing it between the two calls ends the campaign for the same
  // store.
  let show_guide = 1
  startHost({
    answer(path, reply) {
      asked.push(path)
      return path.includes('get_open_wish_card') ? { result: 'ok', data: { show_guide } } : reply
    },
  })
  const store = new OpenWishCardStore()
  await store.initOpenWishCardData(302)
  expect(store.wishContent).toBeDefined()
  show_guide = 0
  await store.initOpenWishCardData(302)
  expect(store).toMatchObject({ showPublishWishModal: false, wishContent: undefined })
  // The one request belongs to the first call; the second only removes the text.
  expect(asked.filter(path => path.includes('generate'))).toHaveLength(1)
})

test('a cover that cannot be loaded is not shown', async () => {
  const store = new OpenWishCardStore()
  await store.prefetchCardCover(true)
  const { cardCover } = store
  expect(cardCover).toMatch(/^data:image/)
  // loadCardCover turns the rejection into undefined, and the store then keeps the cover it had.
  vi.mocked(Image.prefetch).mockRejectedValue(new Error('offline'))
  await store.prefetchCardCover(false)
  expect(store.cardCover).toBe(cardCover)
})

test('further pages ask for the circle that the server named, and bring no wish twice', async () => {
  const queries: (string | null)[][] = []
  startHost({
    answer(path, reply) {
      if (!path.includes('get_all_wish_cards')) return reply
      const query = new URLSearchParams(path.split('?')[1])
      queries.push(['gid', 'webcid', 'page'].map(name => query.get(name)))
      // The first page has an entry without an id, which is dropped. The second repeats wish 2 and
      // brings wish 4, which the member has already inserted by then.
      const cards = query.get('page') === '0' ? [{ id: 1 }, {}, { id: 2 }] : [{ id: 2 }, { id: 3 }, { id: 4 }]
      return { result: 'ok', data: { cards, has_more: query.get('page') === '0', webcid: '302' } }
    },
  })
  const store = new WishActivityStore()
  await store.initList({ gid: '74602' })
  store.insertWishCard({ id: 4 })
  await store.loadMore()
  // The second page said that nothing remains, so this call sends no request and queries keeps two
  // entries.
  await store.loadMore()
  expect(queries).toEqual([
    ['74602', '', '0'],
    ['74602', '302', '1'],
  ])
  // The inserted wish stays in front, and the copies of 2 and 4 from the second page are left out.
  expect(store.list.map(({ id }) => id)).toEqual([4, 1, 2, 3])
  // The server sends no uuid here, so each of the four wishes must have been given its own.
  expect(new Set(store.list.map(({ uuid }) => uuid)).size).toBe(4)
  expect(store.loadMoreStatus).toBe('empty')
})

test('a wall that was opened by a wish of the interns goes on with theirs', async () => {
  const asked: string[] = []
  startHost({
    answer(path) {
      const page = new URLSearchParams(path.split('?')[1]).get('page')
      // Requests without a page number are not lists of wishes and are not recorded. The number is
      // added to the path, so the order of lists and pages can be read from one array.
      if (page) asked.push(path.replace(/^.*v2\/|\?.*$/g, '') + page)
      // The id grows with the requests, so no page repeats a wish. The webcid names the interns'
      // circle, which sends the store over to their list.
      return { result: 'ok', data: { cards: [{ id: asked.length }], has_more: true, webcid: '10000' } }
    },
  })
  const store = new WishActivityStore()
  await store.initList({ gid: '74502' })
  await store.loadMore()
  // The first page of theirs tells of the campaign.
  expect(asked).toEqual(['get_all_wish_cards0', 'intern/get_wish_cards0', 'intern/get_wish_cards1'])
})

test('what happens to the wishes while they load anew is not undone by the answer', async () => {
  // Undefined at first, so the first load is answered at once; only the refresh has to wait.
  let hold: Promise<void> | undefined
  startHost({
    async answer() {
      await hold
      return { result: 'ok', data: { cards: [1, 2].map(id => ({ id, egid: `e${id}`, likes: 1 })), webcid: '302' } }
    },
  })
  const store = new WishActivityStore()
  // Ends the listening even when the test fails, so that broadcasts from other tests do not reach
  // this store.
  onTestFinished(store.listen())
  await store.initList({ webcid: '302' })
  let release = () => {}
  hold = new Promise(resolve => (release = resolve))
  const refresh = store.wishes.refresh()
  // All three changes happen while the refresh waits. Its answer still holds wish 1 and a single
  // like for wish 2, so taking it over as it is would undo them.
  store.insertWishCard({ id: 9 })
  gossipDeleted.send({ id: 1 })
  gossipActionChanged.send({ id: 2, likes: 50 })
  // The changes show at once, before the held answer is released.
  await expect.poll(() => store.list).toMatchObject([{ id: 9 }, { id: 2, likes: 50 }])
  release()
  await refresh
  expect(store.list).toMatchObject([{ id: 9 }, { id: 2, likes: 50 }])
})

test('an empty ranking leaves the wishes alone', async () => {
  startHost({
    answer: (path, reply) => (path.includes('ranking') ? { result: 'ok', data: { ranking: [] } } : reply),
  })
  const store = new WishActivityStore()
  await store.initInternList()
  await store.initRankList()
  expect(store.loaderStatus).toBe('empty')
  store.setActiveTab('wish')
  // The status belongs to the tab in front: 'empty' for the ranking, and back to 'success' for the
  // wishes with all ten still there.
  expect([store.loaderStatus, store.list.length]).toEqual(['success', 10])
})

test.each([
  [{ ranking: [] }, 'empty'],
  [{ bottom_info: { has_published: 1 } }, 'success'],
])('a ranking %j is %s', async (data, status) => {
  // The member's own standing alone makes the ranking a success, although rankData is empty in
  // both cases.
  startHost({ answer: () => ({ result: 'ok', data }) })
  const store = new WishActivityStore()
  await store.initRankList()
  expect(store).toMatchObject({ loaderStatus: status, loadMoreStatus: status, rankData: [] })
})

test('wishes may follow pages that have none', async () => {
  // An empty page with has_more is not the end, so both statuses stay 'success' and the next page
  // can be asked for.
  startHost({ answer: () => ({ result: 'ok', data: { cards: [], has_more: 1 } }) })
  const store = new WishActivityStore()
  await store.initList({ webcid: '302' })
  expect(store).toMatchObject({ loaderStatus: 'success', loadMoreStatus: 'success' })
})

test('without a connection the member reads what to do', async () => {
  startHost({ mood: 'offline' })
  const store = new WishActivityStore()
  await store.initList({ webcid: '302' })
  // The failure has no numeric error code, so the request replaces its message with this text.
  expect(store).toMatchObject({ pageStatus: 'error', pageErrorMsg: '加载失败，请检查网络状态后重试' })
})

test('a wish that the member does not want to see leaves the wall', () => {
  const store = new WishActivityStore()
  store.insertWishCard({ id: 5 })
  const stop = store.listen()
  // The broadcast names the wish by a string, the card has the number 5; they have to match all
  // the same.
  gossipRemoved.send({ gid: '5' })
  expect(store.list).toEqual([])
  stop()
})
