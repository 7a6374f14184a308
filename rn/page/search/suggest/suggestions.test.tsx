/*
 * Checks the suggestions from the typed letter to the opened result, partly on a whole page with
 * answers made up here and partly on the store and the helpers alone. The order of steps matters
 * in most tests: answers are held back, failures switched off midway or the clock moved on before
 * the next tap. What left the page is read from the requests, the front page and the log of the
 * host.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { SearchSuggestList } from '@/page/search/suggest/SearchSuggestList'
import { SuggestionStore } from '@/page/search/suggest/SuggestionStore'
import { hasArrow } from '@/page/search/suggest/SugRow'
import { processSugsByPtype } from '@/page/search/suggest/suggestionRequests'
import { getTagMeta, handleTagPress } from '@/page/search/suggest/tagLook'

const type = (page: OpenedPage, value: string) => fireEvent.change(page.getByRole('textbox'), { target: { value } })
const frontOf = ({ host }: OpenedPage) => host.pages.front

test('letters that follow each other are one request, and what is suggested is searched for and remembered', async () => {
  const asked: string[] = []
  // Picks the requests to a path and reads their queries back into objects, so that a test
  // compares values and not their encoding.
  const askedFor = (path: string) =>
    asked.filter(each => each.includes(path)).map(each => fromQuery(each.split('?')[1] ?? ''))
  const page = await openPage('BigSearchMain?frm_tab=job', {
    answer: (path, reply) => {
      asked.push(path)
      return reply
    },
  })
  // No time passes between the three changes, so they fall into one pause of typing and only the
  // last text may be sent.
  for (const text of ['数', '数据', '数据产']) type(page, text)
  const [word] = await page.findAllByRole('button', { name: '数据产品经理' })
  // The tab in the route does not narrow the suggestions: they are asked for with everything,
  // while the result page and the history below do get job.
  expect(askedFor('web/suggest')).toMatchObject([{ query: '数据产', ptype: 'everything' }])

  fireEvent.click(word as HTMLElement)
  await expect
    .poll(() => frontOf(page))
    .toMatchObject({ target: 'BigSearchResult', req: { query: { frm_tab: 'job' } } })
  expect(askedFor('web/homepage')).toMatchObject([{ otype: 'add_history', query: '数据产品经理', frm_tab: 'job' }])
})

test('an answer to an earlier text comes too late', async () => {
  const answers: Record<string, (found: { text: string }[]) => void> = {}
  // The second argument stands in for the request. Each promise is parked under its text, so the
  // test decides which one is answered first.
  const store = new SuggestionStore('everything', ({ searchValue }) => {
    return new Promise(resolve => {
      answers[searchValue] = resolve
    })
  })
  // Both requests are under way before either has an answer, as nothing is awaited inside the map.
  const [first, second] = ['产', '产品'].map(text => {
    store.textChanged(text)
    return store.loadData()
  })
  // Answered in reverse: the later text first, then the earlier one, whose answer must not replace
  // what is there.
  answers.产品?.([{ text: '产品经理' }])
  await second
  answers.产?.([{ text: '产业园' }])
  await first
  expect(store.get_suggestions).toEqual([{ text: '产品经理' }])

  // Nothing is awaited here: with a cleared text the list has to be empty as soon as the call
  // returns.
  store.textChanged('')
  store.loadData()
  expect(store.get_suggestions).toEqual([])
})

test('suggestions that fail say so, and can be asked for again', async () => {
  // Read anew at each request, so setting it to false is enough for the retry to succeed.
  let fails = true
  const page = await openPage('BigSearchMain', {
    answer: (path, reply) =>
      fails && path.includes('web/suggest') ? { result: 'error', error_msg: '服务开小差了' } : reply,
  })
  type(page, '产品')
  const retry = await page.findByText('点击重试')
  expect(page.getByRole('textbox').getAttribute('value')).toBe('产品')
  fails = false
  fireEvent.click(retry)
  await page.findByText('查看 产品 的所有结果')
  expect(page.queryByText('点击重试')).toBeNull()
  expect(page.host.log.entries.some(({ title }) => title.includes('edu_recommend_log_test'))).toBe(true)
})

/**
 * It has a text to show but no text to search for, which is why opening it leaves the history
 * alone. The second entry of the next test adds one.
 */
const link = { id: 'a', type: 'link', showText: '热榜', deeplink: 'vornkelto://rct?component=HotPostsListV7' }

test('what leads elsewhere opens, and enters the history only with a word', async () => {
  const store = new SuggestionStore('company_account', async () => [
    link,
    { ...link, id: 'b', text: '鹿栈', showText: '鹿栈数据' },
  ])
  const homeStore = { addHistory: vi.fn() }
  const onSugSearch = vi.fn()
  const page = await openPage(
    <SearchSuggestList sugStore={store} homeStore={homeStore} searchValue="鹿" onSugSearch={onSugSearch} />,
  )
  fireEvent.click(await page.findByText('热榜'))
  await expect.poll(() => frontOf(page)?.target).toBe('HotPostsListV7')
  expect(homeStore.addHistory).not.toHaveBeenCalled()
  // Moves the clock on by a second, so that the next tap does not follow the first at once.
  passTime(1000)
  fireEvent.click(page.getByText('鹿栈数据'))
  // The history takes the text of the item and not the longer one that was shown.
  expect(homeStore.addHistory.mock.calls).toEqual([['鹿栈']])
  expect(onSugSearch).not.toHaveBeenCalled()

  // The row for all results searches for the typed text itself, so here both the search and the
  // history are called.
  fireEvent.click(page.getByText('查看 鹿 的所有结果'))
  expect(onSugSearch.mock.calls).toEqual([['鹿']])
  expect(homeStore.addHistory).toHaveBeenLastCalledWith('鹿')
})

test('a suggestion is recorded as shown once for a store', async () => {
  const page = await openPage(null)
  const store = new SuggestionStore('job', async () => [{ text: '产品' }])
  const shown = [{ item: { text: '产品', type: 'text' }, index: 2 }]
  // The type set here wins in the record over the job with which the store was made.
  store.setActionQuery({ ptype: 'intern' })
  store.show(shown)
  // A new text in between must not make the store forget what it has recorded. The index 2 is
  // logged as position 3, as positions count from one.
  store.textChanged('产')
  store.show(shown)
  const records = page.host.log.entries.filter(({ title }) => title.includes('search_sug_cell'))
  expect(records).toHaveLength(1)
  expect(records[0]).toMatchObject({ detail: expect.objectContaining({ position: 3, ptype: 'intern', type: 'show' }) })
})

test.each([
  [{ tag: '人脉专场' }, false],
  [{ tag: '人脉专场', new_join_cnt: 3 }, true],
  [{ tag: '公司' }, true],
  [{ text: '产品' }, false],
])('%j has an arrow: %s', (item, expected) => expect(hasArrow(item)).toBe(expected))

test('replies come in one form', () => {
  // A reply without a list gives empty lists, so that nobody has to check for undefined.
  expect(processSugsByPtype('contact', {})).toEqual({ sugs: [], data: [] })
  const { data } = processSugsByPtype('contact', { sugs: [{ id: '产品经理', showText: '产品' }] })
  expect(data).toMatchObject([{ text: '产品经理', showText: '产品', avatar: expect.stringMatching(/./) }])

  const suggestions = [{ id: 301, type: 'company', sug_tag: ['公司'] }, { id: 7 }]
  // Compared by identity: without the option a reply for jobs is handed back untouched. With it,
  // the company keeps 301, while the item without a type gets a new id in place of 7.
  expect(processSugsByPtype('job', { suggestions }).suggestions).toBe(suggestions)
  const [company, word] = processSugsByPtype('job', { suggestions }, { is_job_sugs_new: true }).suggestions ?? []
  expect(company).toMatchObject({ id: 301, text: '', right_tags: ['公司'] })
  expect(word?.id).not.toBe(7)
})

test('a tag that a machine has made keeps its look, and opens its people', async () => {
  const { host, react_id } = await openPage(null)
  // Two draws could look alike by chance, so identity is what proves that the second call found
  // the first look.
  expect(getTagMeta('ai_tag', '增长')).toBe(getTagMeta('ai_tag', '增长'))
  expect(getTagMeta('unknown', '增长').iconUrl).toBe('')

  // The ampersand in the text would split the query if it were not encoded.
  const item = { tag_type: 'ai_tag', tag_text: '增长 & 运营', url: 'vornkelto://rct?component=NetworkTagDetail' }
  handleTagPress({ item: { ...item, isPlaceholder: true }, react_id })
  // Still the one page that was opened at the start: a placeholder has a route here and yet leads
  // nowhere.
  expect(host.pages.pages).toHaveLength(1)
  handleTagPress({ item, react_id, from: 'search' })
  const query = { tag_text: '增长 & 运营', query_param: '{}', from_tag_list: '0', from: 'search' }
  await expect.poll(() => host.pages.front).toMatchObject({ target: 'NetworkTagDetail', req: { query } })
})

// Typing is what sends the request for suggestions, so the page has to be typed into before it can
// meet the answer that the helper hands in.
testDamagedReplies('search/web/suggest', async answer => {
  const page = await openPage('BigSearchMain', { answer })
  await act(async () => type(page, '产品'))
  return page
})
