/*
 * Checks how a chosen position and place turn into tabs, labels and query fields, then walks
 * through the page itself. The walk goes from a failed load over a retry to two filters, and
 * counts the requests on the way.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { DEFAULT_OPTIONS, filterQuery, handleSetLocals, selectionOf } from '@/page/job/intern/internshipFilters'

// A position that is not among the usual tabs takes the place of "全部" at the front; one that is
// among them leaves the row unchanged.
test.each([
  ['全部', ['全部', 'AI', '产品', '运营', '研发'], 0],
  ['运营', ['全部', 'AI', '产品', '运营', '研发'], 3],
  ['后端开发', ['后端开发', 'AI', '产品', '运营', '研发'], 0],
])('with %s these tabs stand there', (value, tabs, active) => {
  const { positionTabs, activePositionTabIndex } = selectionOf({ value, label: value })
  expect([positionTabs.map(({ label }) => label), activePositionTabIndex]).toEqual([tabs, active])
})

// The names that stand for no limit are shown but not sent: "推荐城市", "全国" and "全部" are asked as
// empty strings. For all of a province the label is the province's name.
test.each([
  ['推荐城市', '全国', '全部', '', ''],
  ['推荐城市', '北京', '北京', '', '北京'],
  ['浙江', '全部', '浙江', '浙江', ''],
  ['浙江', '杭州', '杭州', '浙江', '杭州'],
])('%s, %s is called %s', (province, city, name, askedProvince, askedCity) => {
  expect(handleSetLocals(province, city)).toBe(name)
  const locals = { ...DEFAULT_OPTIONS.locals, province, city }
  const asked = { province: askedProvince, city: askedCity, salary: '', work_times: '' }
  expect(filterQuery({ ...DEFAULT_OPTIONS, locals })).toEqual(asked)
})

test('internships by position and place; one that does not load is asked for again', async () => {
  // The part of a path that makes the reply an error. It is read on every request, so changing it
  // later lets the retry through.
  let refused = 'job_square_cards'
  const asked: string[] = []
  const list = await openPage('InternshipJobList', {
    answer: (path, reply) => {
      // Decoded, because the Chinese words in the query are compared as plain text below.
      if (path.includes('job_square_cards')) asked.push(decodeURIComponent(path))
      return path.includes(refused) ? { result: 'error', error_msg: '服务繁忙' } : reply
    },
  })
  const tap = async (...names: string[]) => {
    for (const name of names) fireEvent.click(await list.findByText(name))
  }
  const tapTwice = async (name: string) => {
    // Found once and clicked twice: a second lookup could fail, as the first click already closes
    // the sheet or redraws the tabs.
    const choice = await list.findByText(name)
    fireEvent.click(choice)
    fireEvent.click(choice)
  }
  await list.findByText('服务繁忙')
  refused = 'nothing'
  await tap('点击重试')
  await list.findAllByText('产品经理实习生')

  // Counted after the retry, so that the loads up to here play no part.
  const before = asked.length
  await tapTwice('研发')
  // The old list has to be gone before the place is chosen, which shows that the tab alone has
  // brought a new request.
  await vi.waitFor(() => expect(list.queryByText('产品经理实习生')).toBeNull())
  await tap('城市', '浙江')
  await tapTwice('杭州')
  await vi.waitFor(() => expect(asked.at(-1)).toMatch(/page=0.*tag=研发.*province=浙江&city=杭州/))
  // One request for the tab and one for the city. Neither second tap adds another, nor does
  // opening the province.
  expect(asked).toHaveLength(before + 2)
})

testDamagedReplies('job_square_cards', answer => openPage('InternshipJobList', { answer }))
