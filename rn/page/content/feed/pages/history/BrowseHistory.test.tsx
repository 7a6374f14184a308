/*
 * Runs the history store, and at the end the whole page, against a pretended host. The tests
 * follow paging, choosing and deleting, above all where they meet: choosing everything while pages
 * are still missing, or deleting while one is loading. Most of them start from `openStore`, which
 * has the first of two small pages loaded.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { BrowseHistoryStore } from '@/page/content/feed/pages/history/BrowseHistoryStore'
import { historyKey } from '@/page/content/feed/pages/history/historyRequests'

/**
 * `post(1)` and `gossip(1)` share the number 1 but differ in `src_type`, giving the keys 1/2 and
 * 1/1, so a comparison by number alone would mix them up.
 */
const post = (id: number) => ({ id, style1: { text: `${id}` } })
const gossip = (id: number) => ({ id, egid: `e${id}`, text: `${id}` })
const keysOf = (store: BrowseHistoryStore) =>
  store.list.map(historyKey).map(({ content_id, src_type }) => `${content_id}/${src_type}`)

/** Two pages of four entries. One of them comes twice, and two have the same number. */
const pages = [
  { feeds: [post(1), gossip(1), post(2)], remain: 2, page_cursor: 'after 2', total: 4, request_id: 'r1' },
  { feeds: [post(2), post(3)], remain: 0, page_cursor: 'end' },
]

/**
 * Deletions get the reply of `onDelete`; other requests are noted in `asked` and get the page they
 * name. The base address is there only because `URL` cannot parse a bare path.
 */
async function openStore(onDelete: () => object = () => ({ result: 'ok' })) {
  const asked: URLSearchParams[] = []
  const host = startHost({
    answer(path) {
      const query = new URL(path, 'http://a').searchParams
      if (path.includes('remove_browse_histories')) return onDelete()
      asked.push(query)
      return { result: 'ok', ...pages[Number(query.get('page'))] }
    },
  })
  const store = new BrowseHistoryStore()
  await store.initList()
  return { store, host, asked }
}

// Page two repeats post 2, which is dropped, so three entries and two more make four. The second
// `loadMore` sends nothing, since `remain` was 0.
test('an entry is listed once, with the request that brought it, and the server gets its cursor back', async () => {
  const { store, asked } = await openStore()
  expect(store.list.map(({ request_id }) => request_id)).toEqual(['r1', 'r1', 'r1'])
  expect([store.loaderStatus, store.loadMoreStatus, store.totalCount]).toEqual(['success', 'success', 4])
  await store.loadMore()
  await store.loadMore()
  expect(keysOf(store)).toEqual(['1/2', '1/1', '2/2', '3/2'])
  expect(store.loadMoreStatus).toBe('empty')
  expect(asked.map(query => ['page', 'count', 'page_cursor'].map(name => query.get(name)))).toEqual([
    ['0', '10', '0'],
    ['1', '10', 'after 2'],
  ])
})

// One request is counted after three calls: `loadMore` does nothing while the first page is
// loading or after it has failed. Then a reload and one more page make three requests and 20
// entries.
test('no page is asked for before the first one is here', async () => {
  const host = startHost({ mood: 'failing' })
  const store = new BrowseHistoryStore()
  const asked = () => host.log.entries.filter(({ title }) => title.includes('get_browse_histories')).length
  await Promise.all([store.initList(), store.loadMore()])
  await store.loadMore()
  expect([asked(), store.loaderStatus]).toEqual([1, 'error'])
  host.switches.mood = 'normal'
  await store.initList()
  await store.loadMore()
  expect([asked(), store.list.length]).toEqual([3, 20])
})

// With three of three loaded entries chosen, `selectAll` stays false because a page is still
// missing. After it has come, the fourth choice switches to `selectAll` and empties `selectIds`,
// so the count is 4 - 0.
test('who chooses every entry one by one has chosen all, once no more follow', async () => {
  const { store } = await openStore()
  store.changeEditMode()
  const chooseAll = () => {
    for (const entry of store.list)
      if (!store.isItemSelected(historyKey(entry))) store.toggleItemSelect(historyKey(entry))
  }
  chooseAll()
  expect([store.selectAll, store.deleteCount]).toEqual([false, 3])
  await store.loadMore()
  chooseAll()
  expect([store.selectAll, store.selectIds, store.deleteCount]).toEqual([true, [], 4])
  await store.delHistory()
  expect([store.list, store.loaderStatus, store.editMode]).toEqual([[], 'empty', false])
})

// Unticking one entry after choosing all makes it the exception, so 4 - 1 = 3 are deleted. Post 3
// must not turn up from the page under way, and the second `delHistory` returns at once because
// `deleting` is set.
test('all but one are deleted, also those that are on their way', async () => {
  const { store, host } = await openStore()
  store.changeEditMode()
  store.changeSelectAll()
  store.toggleItemSelect({ content_id: 1, src_type: 1 })
  expect(store.deleteCount).toBe(3)
  await Promise.all([store.loadMore(), store.delHistory(), store.delHistory()])
  expect(keysOf(store)).toEqual(['1/1'])
  expect([store.totalCount, store.loadMoreStatus, store.selectAll]).toEqual([1, 'empty', false])
  expect(host.log.entries.filter(({ title }) => title.includes('remove_browse_histories'))).toHaveLength(1)
})

// Three of four are deleted by key, which leaves an empty list and a total of 1, so page 0 is
// asked for again. `delHistory` does not wait for that load, hence `waitFor`.
test('when all that was loaded is deleted, the others are shown', async () => {
  const { store, asked } = await openStore()
  for (const entry of store.list) store.toggleItemSelect(historyKey(entry))
  await store.delHistory()
  await waitFor(() => expect(store.loaderStatus).toBe('success'))
  expect(asked.map(query => query.get('page'))).toEqual(['0', '0'])
})

// The server's own message is shown if there is one, else a general text. Choice and edit mode
// survive, so the member can try again.
test.each([
  [{ result: 'error', error_msg: '服务繁忙' }, '服务繁忙'],
  [{ result: 'error' }, '删除失败,请稍后重试~'],
])('a refused deletion changes nothing: %o', async (reply, text) => {
  const { store, host } = await openStore(() => reply)
  store.changeEditMode()
  store.toggleItemSelect({ content_id: 2, src_type: 2 })
  await store.delHistory()
  await expect.poll(() => host.overlays.toast?.text).toBe(text)
  expect([store.list.length, store.editMode, store.deleteCount, store.deleting]).toEqual([3, true, 1, false])
})

test('a member forgets a post', async () => {
  const page = await openPage('BrowseHistoryPage')
  fireEvent.click(await page.findByText('管理'))
  const rows = page.getAllByRole('checkbox', { name: '选择这条记录' })
  fireEvent.click(rows[0] as HTMLElement)
  fireEvent.click(page.getByText('删除（1）'))
  // Matches the dialog's button alone, as the one in the bar reads 删除（1） while an entry is chosen.
  fireEvent.click(await page.findByText('删除'))
  await page.findByText('最近看过 24 条')
})
