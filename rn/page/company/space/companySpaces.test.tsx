/*
 * Opens the company pages in a test host and checks what a member sees, which screens open and
 * what is logged or requested. Some tests work on a store alone, with a host opened without a
 * page. Replies can be held back, the host can be switched offline and news can be raised from
 * outside, so races, failures and updates from elsewhere are played through. Since pages load
 * asynchronously, most checks poll or wait for a text first.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { ConcernSpaceFeedStore } from '@/page/company/space/ConcernSpaceFeedStore'
import { HotCompanyStore } from '@/page/company/space/HotCompanyStore'
import { followCompany } from '@/page/network/followCompany'

/**
 * Gives the details of the log entries with this title, in the order of the log.
 */
const toldOf = ({ host }: OpenedPage, event: string) =>
  host.log.entries.filter(({ title }) => title === event).map(({ detail }) => detail)

/** Answers the queries that were sent for a path, and lets replies wait. */
function watch(part: string) {
  // Each held reply leaves its resolver here, so the length tells how many queries are waiting.
  const waiting: (() => void)[] = []
  // Replies pass straight through until `late` is called, which lets a page load normally first.
  // There is no way back to prompt answers.
  let isLate = false
  // The reply is already known; only its arrival is put off. Paths without `part` are not touched.
  const answer = (path: string, reply: unknown) =>
    isLate && path.includes(part) ? new Promise(resolve => waiting.push(() => resolve(reply))) : reply
  return {
    answer,
    late: () => (isLate = true),
    // `splice(0)` empties the queue as it hands the resolvers over, so no reply is released twice.
    // `act` lets React finish the updates they cause.
    release: () => act(async () => waiting.splice(0).forEach(come => void come())),
    waiting,
  }
}

// Each row holds the query of the page, the screen that a company opens and the `forsale` value
// that the search must carry.
test.each([
  ['', 'CompanyDetailPage', '0'],
  ['?fr=sale', 'CompanyRatingList', '1'],
])('hot companies%s lead to %s', async (query, screen, forsale) => {
  const page = await openPage(`HotCompanyPage${query}`)
  fireEvent.click(await page.findByText('鹿栈数据'))
  await expect.poll(() => page.host.pages.front?.target).toBe(screen)
  expect(page.host.pages.front?.req.query).toMatchObject({ webcid: '301', fr: 'hot_company' })
  expect(toldOf(page, 'hot_company_card')).toContainEqual(expect.objectContaining({ action: 'click' }))

  fireEvent.click(page.getByLabelText('搜索公司'))
  const opened = () => page.host.log.entries.find(({ title }) => title === 'open_web_with_data')?.detail
  await expect.poll(opened).toMatchObject([expect.stringContaining(`forsale=${forsale}`), '', true, '', {}])
})

test('companies of a category that was left do not come into the next one', async () => {
  const { answer, late, release, waiting } = watch('hot_company_list')
  const page = await openPage('HotCompanyPage', { answer })
  await page.findByText('鹿栈数据')
  // Called only after the first list is there, as otherwise that one would be held back too.
  late()
  fireEvent.click(page.getByRole('tab', { name: '制造' }))
  await expect.poll(() => waiting).toHaveLength(1)
  // The new reply is still waiting, so the old company can only be gone because `changeCode`
  // empties the list before it loads.
  expect(page.queryByText('鹿栈数据')).toBeNull()
  fireEvent.click(page.getByRole('tab', { name: '消费' }))
  await expect.poll(() => waiting).toHaveLength(2)
  // Both replies now arrive, that of 制造 first. Its company must not show up, although its answer
  // was good, because 消费 was chosen in the meantime.
  await release()
  await page.findByText('檐下三杯')
  expect(page.queryByText('粟光微电子')).toBeNull()
})

test('a long press follows a company; the next one offers the opposite, also after news from elsewhere', async () => {
  const { host } = await openPage(null)
  const store = new HotCompanyStore()
  const stop = store.listen()
  // Has no `concern_status` of its own, so `isFollowed` depends only on what the store has heard.
  const company = { webcid: '301' }
  // `status` is the state seen, so 0 sends a follow. The store learns the result through the
  // broadcast, which is why `listen` has to come first.
  await store.clickConcernCompany({ webcid: '301', status: 0 })
  await expect.poll(() => store.isFollowed(company)).toBe(true)
  expect(host.overlays.toast?.text).toBe('关注成功')

  // The id comes as a number here and as a text above. As keys of `concernStatus` both become
  // text, so 301 and 302 stand side by side.
  const told = { tag: 'follow_company_middle_changed', webcid: 302, status: 1 }
  host.raise('action.to.webview', { action: 'broadcast_to_content', data: told })
  await expect.poll(() => store.concernStatus).toEqual({ 301: 1, 302: 1 })

  host.switches.mood = 'offline'
  // Now 1 is the state seen, so this asks to end the follow. The request fails, the store swallows
  // the error, and the company stays followed with the earlier toast unchanged.
  await store.clickConcernCompany({ webcid: '301', status: 1 })
  expect([store.isFollowed(company), host.overlays.toast?.text]).toEqual([true, '关注成功'])
  stop()
})

test('the space of a company opens on its tab, and tells the one that was asked for', async () => {
  // Carries both `from` and `fr`, and a tab that differs from the one selected in the end. The log
  // must tell `link`, the value of `from`, and tab 6 as it was asked for.
  const page = await openPage('CompanyDetailPage?webcid=301&tab=6&from=link&fr=search')
  await page.findByText('写点评')
  expect(page.getByRole('tab', { selected: true }).textContent).toBe('动态')
  expect(toldOf(page, 'company_middle_pageshow')).toMatchObject([{ fr: 'link', webcid: '301', tab: '6' }])

  const rated = (webcid: string) =>
    act(async () => page.host.raise('action.to.webview', { action: 'review_company_success', data: { webcid } }))
  // A review of another company must leave the button alone; `getByText` throws if it is gone.
  // Only the review of 301 takes it away.
  await rated('302')
  page.getByText('写点评')
  await rated('301')
  await expect.poll(() => page.queryByText('写点评')).toBeNull()
})

test('who follows a space is told what that brings, and asked before it ends', async () => {
  const page = await openPage('CompanyDetailPage?webcid=301')
  await page.findByText('写点评')
  fireEvent.click((await page.findAllByRole('button', { name: '关注' }))[0] as HTMLElement)
  await page.findByText('已关注企业空间')
  fireEvent.click(page.getByText('我知道了'))
  passTime(1000)
  fireEvent.click(await page.findByRole('button', { name: '已关注' }))
  await page.findByText('不再关注这家公司？')
  // The question is open and the button still says followed: nothing is ended before the answer.
  page.getByRole('button', { name: '已关注' })
  fireEvent.click(page.getByText('不再关注'))
  await expect.poll(() => page.queryByRole('button', { name: '已关注' })).toBeNull()
})

test('a space goes on where its last page ended, whatever else is asked', async () => {
  const asked: URLSearchParams[] = []
  await openPage(null, {
    answer: (path, reply) => {
      // The path is relative, so `URL` needs some base; only the query is read from it.
      if (path.includes('space_content_list')) asked.push(new URL(path, 'http://a').searchParams)
      return reply
    },
  })
  const store = new ConcernSpaceFeedStore()
  store.setApi('cooperation/space_content_list')
  // A `count` of 3 and a `before_id` are set here on purpose: the requests must still ask for 10
  // and must not send `mine`.
  store.setRequestExtra({ webcid: '301', count: 3, before_id: 'mine' })
  await store.initData()
  // Kept before the next calls, since a later reply may move the store's place.
  const { before_id, latest_id } = store
  // The 7 and 8 passed in must lose against the place the store remembers from its last reply.
  // Page 0 afterwards starts over and sends no place at all.
  await store.onRefreshData({ page: 1, before_id: 7, latest_id: 8 })
  await store.onRefreshData({ page: 0 })
  const places = asked.map(query => [query.get('before_id'), query.get('latest_id'), query.get('count')])
  expect(places).toEqual([
    [null, null, '10'],
    [String(before_id), String(latest_id), '10'],
    [null, null, '10'],
  ])
})

test('followed companies stand above what they publish, and go when they are followed no longer', async () => {
  const first = await openPage('MyFollowCompanyPage')
  await first.findByText('暂无关注的企业空间')
  fireEvent.click(first.getByText('去发现'))
  const discover = await first.openTop()
  fireEvent.click(await discover.findByText('鹿栈数据'))
  const space = await discover.openTop()
  await space.findByText('写点评')
  fireEvent.click((await space.findAllByRole('button', { name: '关注' }))[0] as HTMLElement)
  // The first page was left open underneath and is not reloaded by hand; the news of the follow
  // alone must bring the company onto it.
  await first.findByText('1家公司')
  expect(await first.findAllByText(/鹿栈数据/)).not.toHaveLength(0)

  fireEvent.click(first.getByLabelText('排序'))
  fireEvent.click(within(first.getByRole('radiogroup')).getByText('最近更新'))
  // Choosing closes the list of orders, so the text found next is the label of the chosen order
  // and not an option in that list.
  await expect.poll(() => first.queryByRole('radiogroup')).toBeNull()
  first.getByText('最近更新')
})

test('followed companies come back with their posts after a failure', async () => {
  const { host, openTop } = await openPage(null)
  // Followed before the host goes offline, so there is a company to come back.
  await followCompany({ webcid: '301', status: 1, source_type: 2 })
  host.switches.mood = 'offline'
  host.open('MyFollowCompanyPage')
  const page = await openTop()
  const retry = await page.findByText('点击重试')
  host.switches.mood = 'normal'
  // One tap must bring both back: loading the first page of posts asks for the companies as well.
  fireEvent.click(retry)
  await page.findByText('1家公司')
})

test('similar companies come in pages, and a failed one can be asked for again', async () => {
  const page = await openPage('SimilarCompanyPage?cid=301', { mood: 'offline' })
  const retry = await page.findByText('点击重试')
  page.host.switches.mood = 'normal'
  fireEvent.click(retry)
  await page.findByText('盐粒音画')
  // 鹿栈数据 is company 301 itself, which must not be listed as similar to itself.
  expect(page.queryByText('鹿栈数据')).toBeNull()
})

// The helper supplies the `answer` that stands in for the replies, and each of the four pages is
// opened with it.
testDamagedReplies(answer => openPage('HotCompanyPage', { answer }))
testDamagedReplies(answer => openPage('CompanyDetailPage?webcid=301', { answer }))
testDamagedReplies(answer => openPage('MyFollowCompanyPage', { answer }))
testDamagedReplies(answer => openPage('SimilarCompanyPage?cid=301', { answer }))
