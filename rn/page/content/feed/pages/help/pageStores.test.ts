/*
 * Checks how the two page stores go through loading, empty and error states, with the request
 * replaced by a mock whose answers each test queues.
 */
import { expect, test, vi } from 'vitest'
import { type CodeFeedEnvelope, CodeFeedPageStore } from '@/page/content/feed/pages/help/CodeFeedPageStore'
import { FeedPageStore } from '@/page/content/feed/pages/help/FeedPageStore'

/**
 * Both classes below share this mock, so a test that looks at its calls has to reset it first, or
 * it would count those of earlier tests.
 */
const ask = vi.fn<(params: object) => Promise<CodeFeedEnvelope | undefined>>()
const page = (...ids: number[]): CodeFeedEnvelope => ({ feeds: ids.map(id => ({ id, style1: {} })), remain: 1 })

class Plain extends FeedPageStore {
  override onRefreshData = ask
}
class OfCode extends CodeFeedPageStore {
  override onRefreshData = ask
}

const shown = ({ feeds, page, loading_status }: FeedPageStore | CodeFeedPageStore) => [
  feeds.map(({ data }) => data.id),
  page,
  loading_status,
]

test('a page takes the place of the others, and the first one is asked for by itself', async () => {
  ask.mockReset()
  const store = new Plain()
  ask.mockResolvedValueOnce(page(5, 6))
  await store.loadPage(2)
  expect(shown(store)).toEqual([[5, 6], 2, ''])
  ask.mockResolvedValueOnce(page(1))
  const loading = store.loadPage()
  // Read before the load is awaited: the old posts and page number are gone at once, not when the
  // answer comes.
  expect(shown(store)).toEqual([[], 0, 'fetching'])
  await loading
  expect(shown(store)).toEqual([[1], 0, ''])
  expect(ask.mock.calls).toEqual([[{ page: 2 }], [{ page: 0 }]])
})

test.each<[string, (store: Plain) => unknown]>([
  ['its last post is deleted', store => store.onFeedDeleted({ fid: 1 })],
  [
    'a refresh finds that there are none',
    store => {
      ask.mockResolvedValueOnce({ feeds: [], total: 0 })
      return store.pages.refresh('pull')
    },
  ],
])('a list says that it is empty once %s', async (_, empty) => {
  const store = new Plain()
  ask.mockResolvedValueOnce(page(1))
  await store.loadPage()
  await empty(store)
  expect([shown(store), store.loading_error_msg]).toEqual([[[], 0, 'empty'], '没有数据'])
})

// The last column is the timestamp afterwards, which starts at 5. The error brings `now: 7` and
// moves it to 7, but the outdated answer leaves it at 5 despite its `now: 9`, and the list goes on
// fetching.
test.each([
  ['nothing', async () => undefined, 'empty', '没有数据', 5],
  ['an error within', async () => ({ now: 7, error: { msg: '代码已失效' } }), 'error', '代码已失效', 7],
  ['a failure', () => Promise.reject({}), 'error', '加载失败', 5],
  ['an answer out of date', async () => ({ ...page(1), now: 9, invalidData: true }), 'fetching', '', 5],
])('a list of a code that gets %s', async (_, answer, status, text, timestamp) => {
  ask.mockReset()
  ask.mockImplementationOnce(answer)
  const store = new OfCode()
  await store.loadPage()
  // Without a code nothing is requested, so the queued answer is still there for the load that
  // follows.
  expect(ask).not.toHaveBeenCalled()

  store.code = 'k1'
  store.timestamp = 5
  await store.loadPage(1)
  expect(ask).toHaveBeenCalledWith({ page: 1, code: 'k1' })
  expect([store.feeds.length, store.loading_status, store.loading_error_msg]).toEqual([0, status, text])
  expect(store.timestamp).toBe(timestamp)
})

// The page number stays 0 and loading more stays enabled, so the same page can be asked for again.
test('a next page that is out of date leaves the list as it is', async () => {
  const store = Object.assign(new OfCode(), { code: 'k1' })
  ask.mockResolvedValueOnce(page(1))
  await store.loadPage()
  ask.mockResolvedValueOnce({ feeds: [], invalidData: true })
  await expect(store.pages.loadMore()).rejects.toEqual({ msg: '加载失败' })
  expect([shown(store), store.enable_load_more]).toEqual([[[1], 0, ''], true])
})
