/*
 * Opens the two company tabs and clicks through them by text, role and label. Where a test needs
 * other replies, it hands openPage an answer function that changes those of one path and lets the
 * rest through. One test mounts HotPane directly with a store of its own, so that it can ask for
 * the next page without scrolling.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { HotPane } from '@/page/content/hot/HotPane'
import { HotRankStore } from '@/page/content/hot/HotRankStore'

const tab = (id: string) => `HotPostsListV7?display=page&tab_id=${id}`

test('the board of employers: an award fails, is asked for again, and leads to its companies', async () => {
  const page = await openPage(tab('zal_company'))
  const award = await page.findByRole('tab', { name: '最受毕业生欢迎' })
  fireEvent.click(award)
  fireEvent.click(award)
  await page.findByText('服务开小差了，请稍后再试')
  // Two clicks on the same award must lead to one request; it is counted once the failure is on
  // the page.
  expect(page.host.log.entries.filter(({ title }) => title.includes('board-list'))).toHaveLength(1)
  fireEvent.click(page.getByText('点击重试'))
  expect(await page.findAllByText('雇主指数')).not.toHaveLength(0)
  fireEvent.click(page.getByLabelText('榜单规则'))
  await page.findByText(/总榜最多上榜企业数量为300家/)
})

// Phase 1 has no header, so the rules stand below the rows; in phases 2 and 3 a header leads to
// them.
test.each([
  [1, { awards: false, title: false, rulesBelow: true }],
  [2, { awards: false, title: true, rulesBelow: false }],
  [3, { awards: true, title: false, rulesBelow: false }],
])('in phase %s of the campaign the board has a header of its own', async (campaign_phase, shown) => {
  const answer = (path: string, reply: unknown) =>
    path.includes('23q4zal/init') ? { ...Object(reply), campaign_phase } : reply
  const page = await openPage(tab('zal_company'), { answer })
  // queryBy does not wait and gives null on a page that still loads, so the rows must be there
  // first.
  await page.findAllByText('雇主指数')
  expect({
    awards: page.queryByRole('tab', { name: '最具成长' }) !== null,
    title: page.queryByText('年度TOP300企业') !== null,
    rulesBelow: page.queryByText('榜单规则说明') !== null,
  }).toEqual(shown)
})

test('a company opens its page, and one without a page stays where it is', async () => {
  const page = await openPage(tab('company_ranking'), {
    answer: (path, reply) =>
      path.includes('hot_rank/companies')
        ? {
            result: 'ok',
            ranking: [
              { c_name: '没有主页', rank_change: '3', is_new: 1, score: 0 },
              { c_name: '有主页', webcid: '301', rank_change: 0, is_new: 1 },
              { c_name: '退步', rank_change: '-2' },
            ],
          }
        : reply,
  })
  fireEvent.click(await page.findByText('没有主页'))
  const opened = () => page.host.log.entries.filter(({ title }) => title === 'open_web').length
  expect(opened()).toBe(0)
  fireEvent.click(page.getByText('有主页'))
  expect(opened()).toBe(1)
  expect(page.getByLabelText('上升3名').textContent).toBe('3')
  expect(page.getByLabelText('下降2名').textContent).toBe('2')
  // Two companies are marked as new, but the one with a change of "3" shows its arrow instead.
  expect(page.getAllByLabelText('新上榜')).toHaveLength(1)
  expect(page.queryByText('雇主指数')).toBeNull()
})

test('a next page that is refused says why, and comes with a tap', async () => {
  let asked = 0
  const rootStore = new HotRankStore()
  const pane = <HotPane tab={{ tab_name: 'company_ranking' }} rootStore={rootStore} onFooterPress={() => {}} />
  const page = await openPage(pane, {
    answer(path, reply) {
      if (!path.includes('hot_rank/companies')) return reply
      asked += 1
      // A refusal leaves the store's page where it was, so the tap asks for the same page again;
      // being the third request, it brings 第3页.
      if (asked === 2) return { result: 'error', error_msg: '榜单正在重算' }
      return { result: 'ok', ranking: [{ c_name: `第${asked}页` }], more: asked === 1 }
    },
  })
  await page.findByText('第1页')
  await act(rootStore.companyWellStore.getList)
  fireEvent.click(await page.findByText('榜单正在重算，点击重试'))
  await page.findByText('第3页')
})

// The first text ends at "compan", the part that "company" and "companies" share.
testDamagedReplies('hot_rank/compan', answer => openPage(tab('company_ranking'), { answer }))
testDamagedReplies('23q4zal', answer => openPage(tab('zal_company'), { answer }))
