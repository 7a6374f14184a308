/*
 * Checks the store of one column without a screen: paging, repeats, empty and failed loads, late
 * answers and removals. openColumn serves prepared pages by their number and answers `{}` for one
 * that was not prepared. keysOf shortens the list to one key per entry, so a test can compare
 * order and content at once.
 */
import { autorun } from 'mobx'
import { expect, onTestFinished, test, vi } from 'vitest'
import { type ColumnPage, TopicTabFeedListStore } from '@/page/content/anonymous/list/TopicTabFeedListStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * Both `id` and `egid` are needed: the store takes an entry for a post by the two together, and
 * insertItem looks for the first such entry.
 */
const post = (id: number) => ({ id, egid: `e${id}` }) as FeedItem
const card = (card_type: string) => ({ card_type }) as FeedItem
const nothing = '空空如也，快来发布首条内容~'
const keysOf = ({ list }: TopicTabFeedListStore) =>
  list.map(item => item.id ?? (item as { card_type?: string }).card_type ?? 'ad')

function openColumn(...pages: ColumnPage[]) {
  const ask = vi.fn(async ({ page }: { page: number }) => pages[page] ?? {})
  return { store: new TopicTabFeedListStore(), ask }
}

test('pages follow one another, each card comes once, and a post of the member above the others', async () => {
  const { store, ask } = openColumn(
    { list: [card('kol_card'), post(1), card('kol_card')], remain: 1, audit_status: 2 },
    { list: [post(1), post(2), post(5)], remain: 0 },
  )
  await store.fetchListData(ask)
  expect(store).toMatchObject({ loaderStatus: 'success', loadMoreStatus: 'success', auditStatus: 2 })
  // Post 5 goes in at index 1, below the card and above post 1. Page 1 brings it again, and the
  // store drops that repeat.
  store.insertItem(post(5))
  await store.loadMoreData(ask)
  // Asks nothing: page 1 came with `remain` 0, so the count of calls stays at two.
  await store.loadMoreData(ask)
  expect(keysOf(store)).toEqual(['kol_card', 5, 1, 2])
  expect(store).toMatchObject({ loadMoreStatus: 'empty', page: 1 })
  expect(ask).toHaveBeenCalledTimes(2)
})

test('a panel alone is something to show, and the posts below it follow at once', async () => {
  const { store, ask } = openColumn({ topicPanel: { title: '话题' }, remain: 1 }, { list: [post(1)] })
  await store.fetchListData(ask)
  expect(store.loaderStatus).toBe('success')
  // Polled, because fetchListData does not wait for the next page that it sets going.
  await expect.poll(() => keysOf(store)).toEqual([1])

  const { store: empty, ask: askNothing } = openColumn({})
  await empty.fetchListData(askNothing)
  expect(empty).toMatchObject({ loaderStatus: 'empty', loaderErrorMsg: nothing })
  empty.insertItem(post(1))
  expect(empty.loaderStatus).toBe('success')
})

test('nobody sees half of a first page', async () => {
  const { store, ask } = openColumn({ list: [post(1)], topicPanel: { title: '话题' }, audit_status: 2 })
  const seen: unknown[] = []
  // Reads all four values, so the autorun would also record a state in which only some of them had
  // changed.
  const look = () => seen.push([store.loaderStatus, store.auditStatus, 'title' in store.topicPanel, keysOf(store)])
  onTestFinished(autorun(look))
  await store.fetchListData(ask)
  // The first entry is dropped, as autorun runs once before the load begins.
  expect(seen.slice(1)).toEqual([
    ['loading', 0, false, []],
    ['success', 2, true, [1]],
  ])
})

test.each([[{ list: [card('unknown')], remain: 2 }], [{ remain: 2 }]])(
  'a first page with nothing to draw is followed by the next: %j',
  async first => {
    const store = new TopicTabFeedListStore(item => item.egid)
    const pages = [first, { list: [card('unknown')], remain: 1 }, { list: [post(1)] }]
    await store.fetchListData(async ({ page }) => pages[page] ?? {})
    // Page 0 shows nothing, page 1 adds no row but leaves `remain` at 1, so the same loadMoreData
    // goes on to page 2.
    await expect.poll(() => keysOf(store)).toEqual([1])
  },
)

test('an answer that comes after the column was emptied or given another list is for nobody', async () => {
  // Collects the resolvers, so the test decides when each request is answered.
  const answers: ((page: ColumnPage) => void)[] = []
  const ask = () => new Promise<ColumnPage>(resolve => answers.push(resolve))
  const store = new TopicTabFeedListStore()
  const first = store.fetchListData(ask)
  // Refused while the first load is on its way, hence a single entry in `answers`.
  store.fetchListData(ask)
  expect(answers).toHaveLength(1)
  store.clear()
  const second = store.fetchListData(ask)
  // Belongs to the request that clear() dropped, so post 1 must not appear.
  answers[0]?.({ list: [post(1)] })
  answers[1]?.({ list: [post(2)], remain: 1 })
  await Promise.all([first, second])
  expect(keysOf(store)).toEqual([2])

  const next = store.loadMoreData(ask)
  store.reset({ list: [post(3)], remain: 1, page: 4 })
  answers[2]?.({ list: [post(4)] })
  await next
  expect(keysOf(store)).toEqual([3])
  expect(store).toMatchObject({ page: 4, loadMoreStatus: 'success' })
})

test('failures leave the list and are tried again', async () => {
  const { store } = openColumn()
  store.initData({ list: [post(1)], remain: 1 })
  // The page number stays 0, so a new try would ask for page 1 again.
  await store.loadMoreData(() => Promise.reject({ msg: '断网了' }))
  expect(store).toMatchObject({ loadMoreStatus: 'error', loaderErrorMsg: '断网了', page: 0 })
  await store.fetchListData(() => Promise.reject({}))
  expect(store).toMatchObject({ loaderStatus: 'error', loaderErrorMsg: '加载失败' })
  await store.fetchListData(async () => ({ list: [post(2)] }))
  expect(keysOf(store)).toEqual([2])
})

test.each<[string, object, (number | string)[]]>([
  ['a kind of card', { card_type: 'kol_card' }, [1, 'ad', 'ad', 1]],
  ['an anonymous post, not the one under a real name', { gid: '1' }, ['kol_card', 'ad', 'ad', 1]],
  ['ads by their number', { id: 7 }, ['kol_card', 1, 1]],
  ['nothing that is named', {}, ['kol_card', 1, 'ad', 'ad', 1]],
])('removed: %s', (_, target, left) => {
  const store = new TopicTabFeedListStore(() => true)
  // One ad carries its number as 7, the other as the text '7'. Removing id 7 has to match both.
  const ads = [{ newAdStyle: { ad_id: 7 } }, { type: 'ad_show', data: { ad_id: '7' } }] as object[]
  // The last entry has `id` 1 but no `egid`, so it stands for the post under a real name and shows
  // as a second 1 in the keys.
  store.initData({ list: [card('kol_card'), post(1), ...ads, { id: 1, style1: {} }] })
  store.removeGossip(target)
  expect(keysOf(store)).toEqual(left)
})

test('when the last post is gone, the column says so', () => {
  const { store } = openColumn()
  store.initData({ list: [post(1)] })
  // The list falls from one entry to none, which is what turns the status to 'empty'.
  store.removeGossip({ id: 1 })
  expect(store).toMatchObject({ loaderStatus: 'empty', loaderErrorMsg: nothing })
})
