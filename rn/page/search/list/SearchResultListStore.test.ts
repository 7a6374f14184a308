/*
 * Drives a SearchResultListStore against a host made by startHost and checks what it requests,
 * records and keeps in its list. Each test builds its own host and store through startSearch,
 * whose answer function can hold back or replace a reply. Some promises are awaited at once and
 * others left open for a while, which fixes the order in which searches and replies meet.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { noteClickSource, SearchClickSource } from '@/page/search/clickSources'
import { SearchResultListStore } from '@/page/search/list/SearchResultListStore'
import type { ResultType } from '@/page/search/request/searchRecords'

type Answer = (path: string, reply: unknown) => unknown

/** A store with what has been recorded of its requests. */
function startSearch(ptype: ResultType, answer?: Answer) {
  const host = startHost({ answer })
  const store = new SearchResultListStore({ ptype, auth_info: { u: '1001' } })
  const pings = (event: string) =>
    host.log.entries.flatMap(({ kind, title, detail }) =>
      kind === 'track' && title === event ? [detail as object] : [],
    )
  return { host, store, pings }
}

const idsOf = ({ feeds }: SearchResultListStore) => feeds.map(({ data }) => data.id)

test('a word is searched for once, and its records tell where it was tapped and what was found', async () => {
  const { store, pings } = startSearch('job')
  noteClickSource(SearchClickSource.history)
  // Left open on purpose: the second call comes while this one still loads, finds the same word
  // without a failure and returns undefined, so a single request goes out and sid stays.
  const first = store.searchTextChanged('产品')
  const { sid } = store
  await store.searchTextChanged('产品')
  await first
  expect(store.sid).toBe(sid)
  expect(pings('big_search_request')).toEqual([
    expect.objectContaining({
      ...{ sid, query: '产品', page_type: 'big_search', ptype: 'job', page_no: 0 },
      ...{ fr: 'detail_job', src: 'search_history_item', total: 10 },
    }),
  ])
  expect(pings('rn_search_list_open_timer')).toMatchObject([{ status_name: 'begin' }, { status_name: 'end' }])
  const rows = store.feeds.map(({ data }) => [data.comp_card_type, Boolean(data.hide_flat_list_separator_line)])
  // The line is hidden for the score row and for the row just before it, hence false, true, true.
  expect(rows.slice(-3)).toEqual([
    ['job', false],
    ['job', true],
    ['score', true],
  ])

  await store.pages.loadMore()
  expect(store.feeds.length).toBe(21)
  expect(new Set(idsOf(store)).size).toBe(21)
})

test('results belong to the latest word, whatever comes when; a failed one leaves none of the former', async () => {
  const late: (() => void)[] = []
  const { store } = startSearch('company_account', (path, reply) =>
    path.includes('company_search') && late.length === 0 ? new Promise(done => late.push(() => done(reply))) : reply,
  )
  const slow = store.searchTextChanged('盐粒')
  // The store awaits its request parameters before it fetches. Without this wait the second word
  // could reach the host first and be the one held back.
  await expect.poll(() => late.length).toBe(1)
  await store.searchTextChanged('鹿栈')
  late[0]?.()
  await slow
  expect(idsOf(store)).toEqual([301])
  expect(store.satisfaction_key).toBeTruthy()

  await store.searchTextChanged('失败')
  expect([store.loading_status, store.loading_error_msg, idsOf(store)]).toEqual([
    'error',
    '服务开小差了，请稍后再试',
    [],
  ])
  await store.searchTextChanged('无果')
  expect([store.loading_status, store.loading_error_msg]).toEqual(['empty', '没有数据'])
})

test('another tag begins with an empty list, a failed reload of the same keeps it', async () => {
  let fails = false
  const { store } = startSearch('gossip', (path, reply) =>
    fails && path.includes('gossip_search') ? { result: 'error', error_msg: '网络不稳' } : reply,
  )
  await store.searchTextChanged('产品')
  const shown = idsOf(store)
  fails = true
  await store.getData()
  expect([store.loading_status, idsOf(store)]).toEqual(['error', shown])
  // Setting tags empties the list at once, and as the host still fails, nothing fills it again.
  store.setRequestTags({ search_tag: '同城' })
  await store.getData()
  expect(idsOf(store)).toEqual([])
})
