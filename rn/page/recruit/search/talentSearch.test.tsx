/*
 * Checks how a stored position or a past search is turned into search filters, and then walks
 * through the search page as a recruiter would. The page tests go through `open`, act on the field
 * or a list, and read the query of the page that comes to the front with `results`. A results page
 * has to be closed before the next search is checked, since `results` looks at whichever page is
 * in front.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { filterOf, filterOfPosition } from '@/page/recruit/search/talentFilter'

// Each row gives the cities of a position, its province and the cities expected: of 北京,杭州 in 浙江
// just 杭州 is kept, and a position without a city gives undefined, not an empty string.
test.each([
  ['北京,杭州', '浙江', '杭州'],
  ['上海', '上海', ''],
  ['深圳', undefined, ''],
  // Else all of the province would be searched.
  ['深圳,广州', '广东', '深圳,广州'],
  [undefined, '浙江', undefined],
])('a position in %s, %s, searches the cities "%s"', (city, province, cities) =>
  expect(filterOfPosition({ ejid: 'a', city, province }).cities).toBe(cities),
)

test('a degree stands for itself and all higher ones', () => {
  // The results stand in the order of the inputs: 1 becomes '1,2,3' and 3 just '3', while 0 stays
  // the number 0 and is not widened, 4 gives 0 to 3, and a missing degree stays undefined.
  const degrees = [0, 1, 2, 3, 4, undefined].map(degree => filterOfPosition({ ejid: 'a', degree }).degrees)
  expect(degrees).toEqual([0, '1,2,3', '2,3', '3', '0,1,2,3', undefined])
})

test('a search holds its filters alone, and always a word', () => {
  // `kind` has to be dropped, and the word of `search_query` is expected a second time as `query`.
  const stored = { search_query: '算法', cities: '杭州', kind: 'history' }
  expect(filterOf(stored)).toEqual({ search_query: '算法', cities: '杭州', query: '算法' })
  expect(filterOf({})).toEqual({ query: '' })
})

const type = (page: OpenedPage, text: string) =>
  fireEvent.change(page.getByRole('textbox'), { target: { value: text } })

/** What the page with the results is asked for. */
async function results(page: OpenedPage) {
  // The page opens some time after the tap, so its target is polled before it is parsed.
  await expect.poll(() => page.host.pages.front?.target).toContain('talent_result')
  return Object.fromEntries(new URL(page.host.pages.front?.target ?? '').searchParams)
}
const open = (query = '') => openPage(`JobTalentSearch${query}`, { account: 'recruiter' })

test('a suggestion leads to its results, and can be found again below the field', async () => {
  const page = await open('?fr=workbench')
  type(page, '数化')
  const suggestion = await page.findByLabelText('数据可视化')
  // The typed 数化 is no unbroken part of 数据可视化, so each character is marked on its own.
  expect([...suggestion.querySelectorAll('[dir] [dir], span')].map(mark => mark.textContent)).toEqual(['数', '化'])
  fireEvent.click(suggestion)
  const asked = { query: '数据可视化', v41Fr: 'recruit_search', fr: 'talent_search_workbench', immed_search: 'true' }
  expect(await results(page)).toMatchObject(asked)
  expect(page.getByRole('textbox')).toHaveProperty('value', '')

  page.host.pages.close()
  passTime(500)
  fireEvent.click(await page.findByText('数据可视化'))
  expect(await results(page)).toMatchObject({ query: '数据可视化', v41Fr: 'recruit_history' })
})

test('a position searches for who fits it, once', async () => {
  const page = await open()
  const position = (await page.findAllByText('后端工程师'))[0] as Element
  fireEvent.click(position)
  fireEvent.click(position)
  expect(await results(page)).toMatchObject({
    positions: '后端工程师',
    degrees: '2,3',
    query: '',
    v41Fr: 'recruit_job',
  })
  // The search page and one page of results: the second tap opened nothing.
  expect(page.host.pages.pages).toHaveLength(2)
})

test('with its button the bar searches for the hint', async () => {
  const bare = await open('?is_show_search_btn=1')
  fireEvent.click(await bare.findByText('搜高人'))
  const page = await open('?is_show_search_btn=1&placeholder=算法')
  fireEvent.click(await page.findByText('搜高人'))
  expect(await results(page)).toMatchObject({ query: '算法' })
  // Counted last, when the other page has already led to its results, so that a page wrongly
  // opened by the bare bar would have had time to appear.
  expect(bare.host.pages.pages).toHaveLength(1)
})

test('what is typed stays over the results; the arrow empties the field, and 取消 leaves', async () => {
  const page = await open('?searchValue=前端&show_result=1')
  expect(await results(page)).toMatchObject({ query: '前端' })
  page.host.pages.close()
  expect(page.getByRole('textbox')).toHaveProperty('value', '前端')
  // Submitting is what turns 取消 into the arrow that is tapped next.
  fireEvent.keyDown(page.getByRole('textbox'), { key: 'Enter' })
  fireEvent.click(await page.findByLabelText('返回'))
  await waitFor(() => expect(page.getByRole('textbox')).toHaveProperty('value', ''))
  // `getByText` throws when nothing matches, so this line is itself the check that 取消 is back.
  page.getByText('取消')
})

testDamagedReplies(answer => openPage('JobTalentSearch', { account: 'recruiter', answer }))
