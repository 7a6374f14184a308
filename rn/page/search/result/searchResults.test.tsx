/*
 * Opens the search result pages on a simulated host and checks what they draw, request, record and
 * open. Tests of a whole page go through openPage, which returns the queries for the page together
 * with its host. Tests of single functions call startHost themselves and then replace or leave out
 * what the host can do. The evidence is often the host's log or its front page, read in a waitFor
 * where a tap takes effect later.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, render, waitFor } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { tellCompanyFollowed } from '@/page/network/followCompany'
import { fetchTopicList } from '@/page/search/result/fetchTopicList'
import { SearchKeywordHookView } from '@/page/search/result/SearchKeywordHookView'
import { navigateToMoreDialogs, searchMessages } from '@/page/search/result/searchMessages'

type Host = ReturnType<typeof startHost>
/**
 * Gives the full titles of the log entries that contain the part, so the length of the result
 * counts them.
 */
const titlesOf = ({ log }: Host, part: string) =>
  log.entries.flatMap(({ title }) => (title.includes(part) ? [title] : []))

test('"more" brings the tab of its kind to the front, or opens a list where there is none', async () => {
  const found = await openPage('BigSearchResult?keyword=产品')
  fireEvent.click(await found.findByText('查看更多人脉'))
  await found.findByText('筛选')
  passTime(1000)
  fireEvent.click(found.getByText('综合'))
  found.getByText('查看更多人脉')
  // Coming back to 综合 sends no second request: its results were kept while the people were in
  // front. The tab has changed twice by now, once by "more" and once by the tap on 综合, yet one
  // search_tab_click is expected.
  expect(titlesOf(found.host, 'everything_search')).toHaveLength(1)
  expect(titlesOf(found.host, 'search_tab_click')).toHaveLength(1)

  // TABS holds contact but no company_account, so this tap opens SearchListByKey with that type
  // and the same keyword.
  const led = await openPage('BigSearchResult?keyword=鹿栈')
  fireEvent.click(await led.findByText('查看更多公司'))
  await waitFor(() =>
    expect(led.host.pages.front).toMatchObject({
      ...{ target: 'SearchListByKey', req: { query: { search_type: 'company_account', search_keyword: '鹿栈' } } },
    }),
  )
})

test('in a tab of the host, "more" asks the host for another one', async () => {
  const page = await openPage('SearchResultPage?search_keyword=产品')
  fireEvent.click(await page.findByText('查看更多人脉'))
  await waitFor(() => expect(titlesOf(page.host, 'search_action')).toHaveLength(1))
  // The react_id in front is still that of this page, so nothing was opened over it.
  expect(page.host.pages.front?.react_id).toBe(page.react_id)
})

test('a typed letter draws no result, and a company that is followed elsewhere only its own row', async () => {
  const page = await openPage('BigSearchResult?keyword=鹿栈')
  await page.findByText('查看更多公司')
  // The counts are keyed by component name, and a component that did not draw has no key. A follow
  // told from outside may redraw one card, not the list around it.
  const follow = await countRenders(() => tellCompanyFollowed({ webcid: 301, status: 1 }))
  await page.findByText('已关注')
  expect(follow).toMatchObject({ CompanyResultCard: 1 })
  expect(follow).not.toHaveProperty('SearchResultListView')

  const typed = await countRenders(() => fireEvent.change(page.getByRole('textbox'), { target: { value: '鹿栈数' } }))
  // The text is changed without Enter. The negated arrayContaining fails as soon as one key begins
  // with SearchResult.
  expect(Object.keys(typed)).not.toEqual(expect.arrayContaining([expect.stringMatching(/^SearchResult/)]))
})

test('the same word is searched for again only after a failure', async () => {
  // A row holds the keyword, the text its results show and the requests expected after Enter
  // repeats the word. 失败 is asked for twice; 无果 has a valid though empty answer and stays at one.
  for (const [word, text, requests] of [
    ['失败', '点击重试', 2],
    ['无果', '没有找到相关内容，换个词试试', 1],
  ] as const) {
    const page = await openPage(`BigSearchResult?keyword=${word}`)
    await page.findByText(text)
    fireEvent.keyDown(page.getByRole('textbox'), { key: 'Enter' })
    await page.findByText(text)
    await waitFor(() => expect(titlesOf(page.host, 'everything_search')).toHaveLength(requests))
  }
})

test('the own chats come last, and lead to the host', async () => {
  const page = await openPage('SearchResultPage?search_keyword=评审')
  fireEvent.click(await page.findByText('唐小满'))
  await waitFor(() => expect(page.host.pages.front?.target).toContain('messagebox'))
  // The detail is turned into JSON so that the phrase would be found at whatever depth it stood.
  // No tracking record may carry it.
  expect(
    page.host.log.entries.filter(({ kind, detail }) => kind === 'track' && JSON.stringify(detail).includes('下午三点')),
  ).toEqual([])
})

const found = { mid: 1, uid: 1005, text: '评审' }
// A row holds the raw answer of the host, then the messages and the remainder expected from it.
// One message with remain 2 gives 1 and 2. A bare list in place of the messages object counts as
// nothing found, and so do broken JSON and a plain null, without a rejection.
test.each([
  [JSON.stringify({ messages: { data: [found], remain: 2 } }), 1, 2],
  [JSON.stringify({ messages: [], dialogs: { remain: '3' } }), 0, 0],
  ['{broken', 0, 0],
  ['null', 0, 0],
])('what the host finds in chats: %s', async (text, messages, messagesRemain) => {
  startHost()
  // The stub calls back before it has returned, so the search has to cope with an answer that
  // comes at once.
  NativeModules.KeltoNative.native_local_search_with_message = (_asked: string, answer: (text: string) => void) =>
    answer(text)
  const result = await searchMessages('评审')
  expect([result.messages.length, result.messagesRemain]).toEqual([messages, messagesRemain])
  expect(result.dialogs).toEqual([])
})

test('a host that knows nothing of chats finds none, and opens nothing', async () => {
  // The methods are first absent, then one is present but throws; both ways the search resolves to
  // the same empty result.
  startHost({ without: ['native_local_search_with_message', 'message_search_more'] })
  const nothing = { messages: [], messagesRemain: 0, dialogs: [], dialogsRemain: 0 }
  expect(await searchMessages('评审')).toEqual(nothing)
  navigateToMoreDialogs('评审')
  NativeModules.KeltoNative.native_local_search_with_message = () => {
    throw new Error('The index is locked')
  }
  expect(await searchMessages('评审')).toEqual(nothing)
})

test('all pages of topics belong to one search, until a first one begins another', async () => {
  const asked: URLSearchParams[] = []
  startHost({
    answer(path, reply) {
      // The slice keeps the question mark, which URLSearchParams drops by itself. The reply is
      // passed on unchanged.
      asked.push(new URLSearchParams(path.slice(path.indexOf('?'))))
      return reply
    },
  })
  const [first, next] = await fetchTopicList(0, { query: '日常' })
  expect([first.list.length, next]).toEqual([1, 1])
  expect((await fetchTopicList(2, { query: '日常' }))[1]).toBe(3)
  await fetchTopicList(0, { query: '日常' })
  // The offset is the page times the limit: page 2 asks from 20 for 10 more.
  expect(asked.map(params => [params.get('o'), params.get('lim')])).toEqual([
    ['0', '10'],
    ['20', '10'],
    ['0', '10'],
  ])
  const sids = asked.map(params => params.get('sid'))
  expect(sids[1]).toBe(sids[0])
  expect(sids[2]).not.toBe(sids[0])
})

test('a new keyword is told once', () => {
  const tell = vi.fn()
  // The callback is a new function at each render, so a change of callback alone must not count as
  // a new keyword. Four renders with two different words give two calls.
  const view = (keyword: string) => (
    <SearchKeywordHookView ptype="job" currentKeyword={keyword} callback={word => tell(word)} />
  )
  const { rerender } = render(view('产品'))
  for (const word of ['产品', '运营', '运营']) rerender(view(word))
  expect(tell.mock.calls).toEqual([['产品'], ['运营']])
})

testDamagedReplies('everything_search', answer => openPage('SearchResultPage?search_keyword=产品', { answer }))
