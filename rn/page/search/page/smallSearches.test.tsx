/*
 * Checks the small searches for jobs and for a company's employees, from the page down to the
 * parameters of the requests. `openWith` puts the page above another one and gathers what is
 * asked, `type` fills the field and `pressBack` goes back. A page counts as closed when the one
 * below is in front again. One test calls `fetchJobList` directly, without a page.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost, type TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { Text } from '@/core/theme/Text'
import { fetchJobList } from '@/page/search/page/fetchJobList'

type Asked = Record<string, string>

/** The page, above another one, and the parameters of the requests to a path. */
async function openWith(target: string, path: string) {
  const asked: Asked[] = []
  const answer: TestSwitches['answer'] = (url, reply) => {
    const [address = '', query] = url.split('?')
    // The address is compared by its end, so the host does not matter. A query of
    // 'query=产品&page=0' is kept as { query: '产品', page: '0' }, with numbers as texts too.
    if (address.endsWith(path)) asked.push(Object.fromEntries(new URLSearchParams(query)))
    return reply
  }
  const below = await openPage(<Text>公司主页</Text>, { answer })
  below.host.open(target)
  // A function, so that the wait begins only when the test has done what should close the page.
  const isClosed = () => waitFor(() => expect(below.host.pages.front?.react_id).toBe(below.react_id))
  return { page: await below.openTop(), asked, isClosed }
}

function type(page: OpenedPage, value: string, isSubmitted = true) {
  const field = page.getByRole('textbox')
  fireEvent.change(field, { target: { value } })
  // Without Enter the text just stands in the field, which leaves the search to the button.
  if (isSubmitted) fireEvent.keyDown(field, { key: 'Enter' })
}

const pressBack = ({ host }: OpenedPage) => {
  passTime(1000)
  host.back()
}

test('jobs: nothing is searched for without a word; the back button leads to the home, then away', async () => {
  const { page, asked, isClosed } = await openWith('JobSearchPage', 'app/job_search')
  await page.findByText('搜索推荐')
  // Neither the press on an empty field nor the blanks submitted next may ask for anything. The
  // check of `asked[0]` shows it, since the first request has to be the one for 产品.
  fireEvent.click(page.getByText('搜索'))
  type(page, '  ')
  type(page, '产品', false)
  fireEvent.click(page.getByText('搜索'))
  await page.findAllByText('经理')
  expect(asked[0]).toMatchObject({ query: '产品', page: '0' })

  // The first step back empties the field and keeps the page, and the second closes it.
  pressBack(page)
  await waitFor(() => expect(page.getByRole('textbox').getAttribute('value')).toBe(''))
  pressBack(page)
  await isClosed()
})

test('pages of one search for jobs share its id; what a company has written becomes no markup', async () => {
  const asked: Asked[] = []
  // The position brings markup of its own, which must not survive as markup in `render_position`.
  // There is no company, so `render_company` has to be absent.
  const data = [{ id: 1, position: '<dref t=web v=https://x.example>产品</dref>经理' }]
  startHost({
    answer(url) {
      asked.push(Object.fromEntries(new URLSearchParams(url.split('?')[1])))
      // The request is counted before it is answered, so the first three get the job and the
      // fourth gets no data, which the last line expects to be an error.
      return asked.length < 4 ? { result: 'ok', data, highlight_words: ['产品'] } : { result: 'ok' }
    },
  })
  // The `count` of 20 is there to be overruled by 10, while `city` has to get through.
  const [{ list }, next] = await fetchJobList(0, { query: '产品', count: 20, city: '北京' })
  await fetchJobList(next, { query: '产品' })
  await fetchJobList(0, { query: '产品' })
  expect(asked[0]).toMatchObject({ query: '产品', count: '10', city: '北京', fr: 'search_job_list_search_job_list' })
  const [first, second, third] = asked.map(({ sid }) => sid)
  // The second request is page 1 and keeps the id. The third is page 0 again and draws a new one,
  // although the word is the same.
  expect([second === first, third === first]).toEqual([true, false])
  expect(list[0]?.render_position).not.toContain('x.example>')
  expect(list[0]).not.toHaveProperty('render_company')
  await expect(fetchJobList(0, { query: '产品' })).rejects.toThrow()
})

test('employees: all of them, then those whom a word finds; back leads to all', async () => {
  const { page, asked, isClosed } = await openWith(
    'SearchStaffList?webcid=301&company=鹿栈数据&mjs=产品&mjs_name=产品',
    'search/employees',
  )
  await page.findByText('宋清越')
  // `mjs` narrows the page from the start, so 高屿 is missing until the banner's cross is pressed.
  expect(page.queryByText('高屿')).toBeNull()
  fireEvent.click(page.getByRole('button', { name: '显示全部员工' }))
  await page.findByText('高屿')

  type(page, '架构师')
  // `mjs` has to be empty here: a word typed after the cross is looked for in all directions of
  // the company.
  await waitFor(() => expect(asked.at(-1)).toMatchObject({ w: '架构师', webcid: '301', mjs: '' }))
  await waitFor(() => expect(page.getAllByText('陈述白')).toHaveLength(2))
  pressBack(page)
  await waitFor(() => expect(page.getByRole('textbox').getAttribute('value')).toBe(''))
  pressBack(page)
  await isClosed()
})

// Each row has a query and how often the offer is expected. It takes both `webcid` and
// `fr=at_company`, so leaving out either gives 0.
test.each([
  ['webcid=301&company=鹿栈数据&fr=at_company', 1],
  ['webcid=301&company=鹿栈数据', 0],
  ['company=鹿栈数据&fr=at_company', 0],
])('with %s the company itself can be mentioned: %s', async (query, count) => {
  const { page, isClosed } = await openWith(`SearchStaffList?${query}`, 'search/employees')
  // Before a word is typed the offer is missing even in the first case.
  expect(page.queryByText('提到这家公司')).toBeNull()
  type(page, '工程师')
  await waitFor(() => expect(page.queryAllByText('提到这家公司')).toHaveLength(count))
  // With no offer there is nothing to press, and the page stays open.
  if (!count) return
  fireEvent.click(page.getByText('提到这家公司'))
  await isClosed()
  const told = page.host.log.entries.find(({ title }) => title === 'company_at_selected')
  expect(told?.detail).toEqual({ webcid: '301', name: '鹿栈数据' })
})

testDamagedReplies(answer => openPage('SearchStaffList?webcid=301&company=鹿栈数据', { answer }))
// The job search is asked for once a word is submitted, so this page has to be typed into before a
// damaged reply can reach it.
testDamagedReplies('app/job_search', async answer => {
  const page = await openPage('JobSearchPage', { answer })
  type(page, '产品')
  return page
})
