/*
 * Tests the content lists of a company page, partly through their stores and partly through opened
 * pages. Most of them use watch, which notes the query of each matching request and lets the test
 * decide the reply, so both the order of requests and the result on screen can be checked. Smaller
 * tables cover the time window of a belt and the choice of featured entries, and the last lines
 * run the list pages against damaged replies.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { CompanyContentListStore } from '@/page/company/content/CompanyContentListStore'
import { CompanyMilestoneStore } from '@/page/company/content/CompanyMilestoneStore'
import { findCompanyBelt } from '@/page/company/content/findCompanyBelt'
import { getFeaturePartData } from '@/page/company/content/getFeaturePartData'

/** The fields of each request to the path, and replies that come when the test says so. */
function watch(part: string, replyTo: (query: Record<string, string>, reply: unknown) => unknown) {
  // The same array is returned to the test and filled as requests come, so it can be read at any
  // later moment.
  const asked: Record<string, string>[] = []
  const answer = (path: string, reply: unknown) => {
    // Requests to other paths keep the reply they were going to get.
    if (!path.includes(part)) return reply
    const query = fromQuery(path.split('?')[1] ?? '')
    asked.push(query)
    return replyTo(query, reply)
  }
  return { asked, answer }
}

/**
 * The id shows in the text, so post(1) can be found on a page as 第1条.
 */
const post = (id: number) => ({ id, style1: { text: `第${id}条` } })
const listPath = 'get-feed-content-list'
const tabs = [{ tab_id: 'a' }, { tab_id: 'b' }]
const ids = ({ list }: CompanyContentListStore) => list.map(({ id }) => id)

test('a post stands there once, until its part is opened anew; a late page of another part is dropped', async () => {
  // Replaced at once, since a promise runs its executor while it is being built. Calling it later
  // lets the held reply go.
  let sendLate = () => {}
  const late = new Promise<void>(resolve => {
    sendLate = resolve
  })
  // The first request has no part and gets posts 1 and 2; page 1 repeats post 2 to try out
  // duplicates; page 2 waits until sendLate is called. The first page of part b falls through to
  // the end and gets post 2 again.
  const { asked, answer } = watch(listPath, async ({ tab_id, page }) => {
    if (page === '0' && !tab_id) return { result: 'ok', feeds: [post(1), post(2)], remain: 1, tabs, current_tab: 'a' }
    if (page === '1') return { result: 'ok', feeds: [post(2), post(3)], remain: 1 }
    if (page === '2') await late
    return { result: 'ok', feeds: [post(page === '2' ? 4 : 2)], remain: 0 }
  })
  await openPage(null, { answer })
  const store = new CompanyContentListStore('community', { webcid: '301' })
  await store.init()
  // Two calls at the same moment must make one request: page 1 occurs only once in the list
  // checked at the end.
  await Promise.all([store.loadMore(), store.loadMore()])
  expect(ids(store)).toEqual([1, 2, 3])

  // Not awaited here: its reply is held until sendLate runs further down, so waiting would block
  // the test.
  const loading = store.loadMore()
  store.onTabChange({ tab_id: 'b' })
  // Post 2 was already shown under part a. That it appears again proves that changing parts also
  // forgets which posts were seen.
  await waitFor(() => expect(ids(store)).toEqual([2]))
  sendLate()
  // Waits for the held page to be dealt with, so that the next check shows post 4 was dropped and
  // not merely still on its way.
  await loading
  expect(ids(store)).toEqual([2])
  // Part b answered with remain 0, so this call must add no request to the list below.
  await store.loadMore()
  // The first request names no part; the next two carry a, which the first reply gave as its
  // current_tab.
  expect(asked.map(({ page, tab_id, webcid }) => [page, tab_id, webcid])).toEqual([
    ['0', undefined, '301'],
    ['1', 'a', '301'],
    ['2', 'a', '301'],
    ['0', 'b', '301'],
  ])
})

test('posts without parts count as none, and are there all the same', async () => {
  // The reply has neither tabs nor remain.
  const { answer } = watch(listPath, () => ({ result: 'ok', feeds: [post(1)] }))
  const page = await openPage('CompanyIndex?webcid=301&default_tab=7', { answer })
  await page.findByText('第1条')
  const store = new CompanyContentListStore('community', { webcid: '301' })
  await store.init()
  // The status says empty even though a post is in the list, and the page above draws that post
  // all the same.
  expect([store.loaderStatus, ids(store)]).toEqual(['empty', [1]])
})

test('a company page has posts in parts and two orders; a failed part can be asked for again', async () => {
  // Read anew at each reply, so switching it changes the outcome of the next request without a new
  // page.
  let fails = false
  const { asked, answer } = watch(listPath, (_query, reply) => (fails ? { result: 'error', error_msg: '忙' } : reply))
  const page = await openPage('CompanyIndex?webcid=301&default_tab=7', { answer })
  // The pin is drawn by a loaded row, so finding it means the first posts have arrived.
  await page.findByLabelText('置顶')
  fails = true
  fireEvent.click(page.getByRole('tab', { name: '匿名' }))
  const retry = await page.findByText('点击重试')
  fails = false
  fireEvent.click(retry)
  await expect.poll(() => page.queryByText('点击重试')).toBeNull()
  passTime(1000)
  // The label names the order in force: hottest before the click, newest after it.
  fireEvent.click(page.getByLabelText('排序：最热'))
  await page.findByLabelText('排序：最新')
  // Changing the order starts again at page 0 and stays in the part that had failed before.
  expect(asked.at(-1)).toMatchObject({ page: '0', tab_id: 'gossip', sort_by: 'time' })
  const told = page.host.log.entries.filter(({ title }) => title.endsWith('sub_tab.click'))
  // The lengths must agree as well, so choosing the part is recorded once, and neither the retry
  // nor the order adds a record of this kind.
  expect(told).toMatchObject([{ detail: { tab_name: '精选', sub_tab_name: '匿名' } }])
})

test('what colleagues post keeps its parts: going back to one asks for nothing', async () => {
  const { asked, answer } = watch('get-company-feed-list', (_query, reply) => reply)
  const page = await openPage('CompanyIndex?webcid=301&default_tab=3', { answer })
  await page.findByText('员工贡献积分榜')
  fireEvent.click(page.getByRole('tab', { name: '图文' }))
  // Waits for the request of the second part before going back, so the count below is about the
  // return alone.
  await waitFor(() => expect(asked).toHaveLength(2))
  fireEvent.click(page.getByRole('tab', { name: '全部' }))
  await page.findByRole('tab', { name: '全部', selected: true })
  // Still two requests after the return: the first part was shown from what had been kept.
  expect(asked.map(({ tab_id }) => tab_id)).toEqual([undefined, 'picture'])
})

test('a post of colleagues does not take the tab of the home for its own', async () => {
  const { answer } = watch('get-company-feed-list', () => ({ result: 'ok', feeds: [post(71)] }))
  const home = await openPage('CompanyIndex?webcid=301&tab=3', { answer })
  fireEvent.click(await home.findByText('第71条'))
  await home.openTop()
  // The home was opened with tab=3, and the post must not inherit it as extra_tab.
  expect(home.host.pages.front?.req.query).toMatchObject({ id: '71', extra_tab: '' })
})

const hour = 3_600_000
/**
 * Hours counted from now: at(-1) is an hour ago, at(0.5) half an hour ahead.
 */
const at = (hours: number) => new Date(Date.now() + hours * hour).toISOString()
const now = { webcid: '301', begin_time: at(-1), end_time: at(1) }

// In the third case the company's first belt is over, which hides the valid one behind it. A
// missing or unreadable time becomes NaN, and every comparison with NaN is false, so those belts
// stay away.
test.each([
  ['in its time', [now], true],
  ['of another company', [{ ...now, webcid: '302' }], false],
  ['behind one that is over', [{ ...now, end_time: at(-0.5) }, now], false],
  ['without an end', [{ ...now, end_time: undefined }], false],
  ['with a beginning that is no date', [{ ...now, begin_time: '明天' }], false],
])('a strip %s', (_name, belts, is_back) => {
  expect(findCompanyBelt('301', belts)).toEqual({ is_back, back_data: is_back ? now : {} })
})

const activity = { link: 'vornkelto://a', style79: { img_url: 'picture' } }
/**
 * Of the three items only the first has a filled picture, so the expected lists contain one
 * activity at most.
 */
const picked = { result: 'ok', data: [{ items: [activity, { style79: { img_url: '' } }, { style1: {} }] }] }
const review = { id: 5, style1: { text: '很好', header: { title_text: '林晚', icon: 'face' } } }

// Each row gives the marked rating, the reply for picked content, whether the rating tab exists,
// and the types expected in order. In the fourth row style1 is there without a text, so the text
// outside it does not turn the post into an anonymous rating.
test.each([
  ['the rating first', review, picked, true, ['feed', 'activity']],
  ['no rating where its tab is missing', review, picked, false, ['activity']],
  ['an anonymous rating', { id: 5, text: '还行' }, picked, true, ['gossip', 'activity']],
  ['no post without a text of its own', { id: 5, text: '还行', style1: {} }, picked, true, ['activity']],
  ['the rating alone', review, { result: 'error' }, true, ['feed']],
])('a company puts forward %s', async (_name, data, activities, isShowRatingTab, types) => {
  const answer = (path: string, reply: unknown) => {
    if (path.includes('get_marked_company_review')) return { result: 'ok', data }
    return path.includes('get_pick_content') ? activities : reply
  }
  await openPage(null, { answer })
  const entries = await getFeaturePartData({ webcid: '301', cid: 1, content_type: 'activity', isShowRatingTab })
  expect(entries.map(({ type }) => type)).toEqual(types)
  const feed = entries.find(({ type }) => type === 'feed')
  // The header's title_text and icon have become the author's name and avatar.
  if (feed) expect(feed).toMatchObject({ id: 5, text: '很好', author_info: { name: '林晚', avatar: 'face' } })
})

test('picked content comes by its parts, and an empty one says so', async () => {
  // Only the story part is emptied; the first part keeps its prepared reply.
  const { asked, answer } = watch('get_pick_content', ({ content_type }, reply) =>
    content_type === 'story' ? { result: 'ok', data: [] } : reply,
  )
  const page = await openPage('CompanyPickContentPage?cid=5301&fr=company', { answer })
  await page.findByText(/删掉四万行代码/)
  fireEvent.click(page.getByRole('tab', { name: '故事' }))
  await page.findByText('内容为空')
  // The first request already names a part, because the store loads the tabs and takes the first
  // of them before it asks for posts.
  expect(asked).toMatchObject([
    { cid: '5301', content_type: 'activity', page_version: '8', from: 'company' },
    { cid: '5301', content_type: 'story' },
  ])
})

test('milestones come at once, whatever the reason; a failure says why', async () => {
  const { asked, answer } = watch('list_company_milestone', (_query, reply) => reply)
  const { host } = await openPage(null, { answer })
  const store = new CompanyMilestoneStore()
  store.initStore({ ftype: 56, fids: '301' })
  await store.initData()
  // One load settles everything: the heading is there and no further page can be asked for.
  expect(store).toMatchObject({
    loading_status: 'success',
    enable_load_more: false,
    header: { title: '同事们的新进展' },
  })
  expect(asked[0]).toMatchObject({ action: 'unkown', tab: 'company_milestone_list', fids: '301' })

  const known = store.feeds.length
  host.switches.mood = 'offline'
  await store.retryInitData()
  // A failed reload changes the status but leaves the posts that were there.
  expect([store.loading_status, store.feeds.length]).toEqual(['error', known])
  expect(store.loading_error_msg).toBe('网络连接失败，请检查网络')
})

// Each path is paired with a page that requests it: default_tab 7 opens the community posts, 3
// those of colleagues.
testDamagedReplies(listPath, answer => openPage('CompanyIndex?webcid=301&default_tab=7', { answer }))
testDamagedReplies('get-company-feed-list', answer => openPage('CompanyIndex?webcid=301&default_tab=3', { answer }))
testDamagedReplies('get_pick_content', answer => openPage('CompanyPickContentPage?cid=5301', { answer }))
testDamagedReplies('list_company_milestone', answer => openPage('CompanyMilestonePage?ftype=56&fids=301', { answer }))
