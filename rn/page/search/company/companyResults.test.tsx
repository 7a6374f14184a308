/*
 * Drives the company search page as a member would and checks what reaches the host: opened web
 * pages, log entries and request paths. Each test opens the page with a word that decides which
 * company is found, taps by visible text, and reads the outcome from the host's log or from the
 * text on the page. Switches passed to open replace the server's answers where a test needs a
 * failure or wants to watch the requests.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { companyFollowChanged } from '@/page/network/followCompany'

const open = (word: string, switches?: TestSwitches) =>
  openPage(`SearchListByKey?title=公司&search_type=company_account&search_keyword=${word}`, switches)

/**
 * The clock moves on a second before the click, so that a tap soon after another is not swallowed
 * as a repeat. The last match is taken because the same text may stand in more than one place.
 */
const tap = (page: OpenedPage, text: string) => {
  passTime(1000)
  fireEvent.click(page.getAllByText(text).at(-1) as HTMLElement)
}

/**
 * The first entry of the detail is the address; other log entries contribute nothing.
 */
const openedBy = ({ host }: OpenedPage) =>
  host.log.entries.flatMap(({ title, detail }) => (title === 'open_web' ? [(detail as string[])[0]] : []))

const home = 'https://web.kelto.example/bizjobs/company?'

test.each([
  ['40栖栖用户· 98职位', 'fr=search_jump_company_rn&webcid=301'],
  ['公司相册', 'fr=search_jump_company_tab_rn&webcid=301&tab=4&default_tab=1'],
  ['年度雇主榜 · 企业服务第 3 名', 'rank?year=2025&from=search_result_page_company'],
])('a tap on %s leads into the pages of the company', async (text, address) => {
  const page = await open('鹿栈')
  await page.findByText('公司相册')
  tap(page, text)
  await waitFor(() => expect(openedBy(page)).toHaveLength(1))
  // The ranking lives under company/rank, while home ends in "company?". Turning that one slash
  // into a question mark lets all three rows share the same comparison.
  expect(openedBy(page)[0]?.replace('company/rank', 'company?rank')).toContain(home + address)
})

test('reviews that stand out go first, and lead to all of them', async () => {
  const page = await open('盐粒')
  const first = await page.findByText('精选点评')
  // Two of these and the highlighted one make three, the number selectedReviews keeps when the
  // company has a picture.
  expect(page.getAllByText('在职员工')).toHaveLength(2)
  fireEvent.click(first)
  expect(openedBy(page)[0]).toContain('webcid=302&tab=6&fr=big_search&default_tab=1')
})

test('who follows a company sees its page, and every list knows; who stops stays', async () => {
  const page = await open('鹿栈')
  const told: unknown[] = []
  companyFollowChanged.hear(({ status }) => told.push(status))
  await page.findByText('关注')
  tap(page, '关注')
  await page.findByText('已关注')
  // Following tells status 1 and opens the page. Stopping, below, tells 0 and leaves the count of
  // opened pages at 1.
  expect([told, openedBy(page).length]).toEqual([[1], 1])
  tap(page, '已关注')
  await page.findByText('关注')
  expect([told, openedBy(page).length]).toEqual([[1, 0], 1])
})

test('a follow that fails changes nothing, and says so', async () => {
  // Only the follow request is refused; every other path keeps its normal reply, so the page still
  // loads.
  const refuse = (path: string, reply: unknown) =>
    path.includes('getCompanyAttentionService') ? { result: 'error', error_msg: '不行' } : reply
  const page = await open('鹿栈', { answer: refuse })
  await page.findByText('关注')
  tap(page, '关注')
  await waitFor(() =>
    expect(page.host.log.entries.map(({ detail }) => String(detail))).toContain('关注失败，请稍后重试'),
  )
  expect(openedBy(page)).toEqual([])
  page.getByText('关注')
})

test('an industry and two sizes narrow the companies, until another word is searched for', async () => {
  let query = ''
  const answer = (path: string, reply: unknown) => {
    // Keeps the latest company request only, decoded so that brackets and Chinese text can be
    // compared as written.
    if (path.includes('company_search')) query = decodeURIComponent(path)
    return reply
  }
  const page = await open('产品', { answer })
  tap(page, '行业')
  fireEvent.click(await page.findByText('IT互联网'))
  tap(page, '工具软件')
  await waitFor(() => expect(query).toContain('pf=01'))
  tap(page, '公司规模')
  for (const size of ['20-99人', '100-499人']) fireEvent.click(await page.findByText(size))
  tap(page, '确定')
  await waitFor(() => expect(query).toContain('company_scales=["20-99人","100-499人"]'))
  // Choosing sizes must add to the industry, not replace it.
  expect(query).toContain('pf=01')
  await page.findByText('公司要求·2')

  // Stands for a new word coming back from the search page. The label loses its count and the next
  // request carries no industry, which shows that the filters were reset.
  page.host.raise('search_callback', { keyword: '鹿栈', react_id: page.react_id })
  await page.findByText('公司规模')
  await waitFor(() => expect(query).toContain('鹿栈'))
  expect(query).not.toContain('pf=01')
})

testDamagedReplies('company', answer => open('鹿栈', { answer }))
