/*
 * Checks the company job pages at three depths: the place helpers alone, the stores with their
 * requests, and whole pages driven by clicks and typing. Tests that need a certain order or
 * content of replies pass an answer function to openPage, which sees the path of a request and the
 * prepared reply and may delay or replace it. Several of them guard against a slow earlier reply
 * overwriting a newer one.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { CompanyJobCard, tellJobsOnce } from '@/page/company/job/CompanyJobCard'
import { CompanyJobFilterStore } from '@/page/company/job/CompanyJobFilterStore'
import { CompanySearchJobStore } from '@/page/company/job/CompanySearchJobStore'
import { type CompanyJobSource, homeJobs, spaceJobs } from '@/page/company/job/companyJobSources'
import { placeQuery, placesIn } from '@/page/company/job/companyPlaces'

// 海淀 vanishes because 北京 counts as one place whatever it contains, and 西藏 yields nothing because
// it has no items.
test('a municipality is one place, a province those of its cities', () => {
  const cities = ['广州', '深圳', '全部'].map(name => ({ name }))
  const groups = [{ name: '北京', items: [{ name: '海淀' }] }, { name: '广东', items: cities }, { name: '西藏' }]
  expect(placesIn(groups).map(({ name }) => name)).toEqual(['北京', '广东-广州', '广东-深圳', '广东-全部'])
})

// The last three rows cover the translations: 其他 widens to the whole province, and under 推荐城市 the
// second part moves up to be the province, with 全国 becoming 全部.
test.each([
  ['全部', '全部', '全部'],
  ['北京', '北京', '北京'],
  ['广东-全部', '广东', '全部'],
  ['海外-其他', '海外', '全部'],
  ['推荐城市-全国', '全部', '全部'],
  ['推荐城市-上海', '上海', '全部'],
])('the place %s is asked for as %s, %s', (place, province, city) => {
  expect(placeQuery(place)).toMatchObject({ province, city })
})

test.each<[string, CompanyJobSource, object]>([
  ['home', homeJobs, { zhaopin_major_code: '1001', province: '广东', city: '深圳' }],
  ['space', spaceJobs, { search_rec: '数据平台工程师', province: '广东', city: '深圳' }],
])('filters of the %s say what is chosen, and take it back', async (_, source, query) => {
  // No page is drawn here; the store is used directly once the surroundings are set up.
  await openPage(null)
  const filter = new CompanyJobFilterStore(source, '301')
  await filter.setOptions()
  const choose = (tab: number, name: string) => {
    // Options are chosen by index, so the visible name is looked up first; a name that is not
    // offered gives -1.
    filter.choose(tab, filter.questions[tab]?.options.indexOf(name) ?? -1)
    return filter.questions[tab]
  }
  // An exclamation mark stands for an active filter, so one list of texts checks both the label
  // and the state.
  const names = () => filter.questions.map(({ name, active }) => (active ? `${name}!` : name))
  choose(0, '数据平台工程师')
  choose(1, '广东-深圳')
  choose(2, '3~5年')
  // The place shows its short name, 深圳, though it was chosen as 广东-深圳. Salary was not touched and
  // keeps its title.
  expect(names()).toEqual(['数据平台工程师!', '深圳!', '3~5年!', '薪资'])
  expect(filter.getSearchQuery()).toEqual({ ...query, work_times: '3~5年', salary: '全部' })
  choose(0, '全部')
  choose(1, '全部')
  expect(names()).toEqual(['职位', '城市', '3~5年!', '薪资'])
})

test('a job is recorded once, however often its card is drawn; a hidden one too', async () => {
  const told: unknown[] = []
  const ping = tellJobsOnce((event, fields) => told.push([event, fields?.jid, fields?.page_position]))
  // Cards a and b have different keys but the same id, so two are drawn and one record is
  // expected. No cardIndex is passed, and the expected position is -1.
  const card = (key: string, id: number, hidden = false) => (
    <CompanyJobCard key={key} value={{ id, hidden, position: '产品经理' }} ping={ping} />
  )
  const page = await openPage([card('a', 1), card('b', 1), card('c', 2, true)])
  const event = 'company_index.company_job.job_card.show'
  await expect
    .poll(() => told)
    .toEqual([
      [event, 1, -1],
      [event, 2, -1],
    ])
  expect(page.getAllByText('产品经理')).toHaveLength(2)
})

const pick = async (page: OpenedPage, tab: string, option: string) => {
  fireEvent.click(await page.findByText(tab))
  fireEvent.click(await page.findByRole('radio', { name: option }))
}

test('the jobs on a home are those of the chosen city, also when an earlier answer comes late', async () => {
  // Replaced by the promise's own resolve below, so the test decides when the held reply arrives.
  let letCome = () => {}
  const signal = new Promise<void>(resolve => {
    letCome = resolve
  })
  const page = await openPage('CompanyIndex?webcid=301&default_tab=2', {
    // Only list requests that do not name 深圳 are held back. The path carries the city
    // percent-encoded, hence the encoding before the comparison.
    answer: (path, reply) =>
      path.includes('position/list/filter') && !path.includes(encodeURIComponent('深圳'))
        ? signal.then(() => reply)
        : reply,
  })
  await pick(page, '城市', '广东-深圳')
  await page.findAllByText('数据平台工程师')
  // The unfiltered reply arrives now, after the filtered jobs are already on screen. 海淀 would
  // appear if it were still accepted.
  await act(async () => letCome())
  expect(page.queryByText('海淀')).toBeNull()
})

const type = (page: OpenedPage, text: string) => {
  const field = page.getByPlaceholderText('搜索职位')
  fireEvent.change(field, { target: { value: text } })
  return field
}

test('a search finds jobs of the company by their title, and another one begins anew', async () => {
  const asked: URLSearchParams[] = []
  const page = await openPage('CompanyJobSearchPage?webcid=301&fr=company_index', {
    answer: (path, reply) => {
      if (path.includes('getCompanyJobListService')) asked.push(new URLSearchParams(path.split('?')[1]))
      return reply
    },
  })
  type(page, '测试')
  fireEvent.click(await page.findByText('搜索“测试”'))
  await page.findAllByText('鹿栈数据·A轮·100-499人')
  await pick(page, '城市', '广东-全部')
  await page.findByText('广东')
  // The first request came from the title, the second from the chosen city. The second must still
  // carry the title, which shows that filters narrow the running search.
  await expect.poll(() => asked).toHaveLength(2)
  expect(Object.fromEntries(asked[1] ?? [])).toMatchObject({
    ...{ webcid: '301', ignore_vip_control: '1', job_title: '测试', province: '广东', city: '全部' },
  })

  // The new title drops the chosen place, so the tab that read 广东 has to say 城市 again.
  fireEvent.keyDown(type(page, '厨师'), { key: 'Enter' })
  await page.findByText('没有找到相关职位')
  await page.findByText('城市')
})

test('only what the company shows is found, what it has pinned first; suggestions belong to the latest text', async () => {
  const job = (id: number, not_view?: number | string) => ({ id, not_view, worktime: '不限' })
  await openPage(null, {
    answer: (path, reply) => {
      if (path.includes('query=late')) return new Promise(resolve => setTimeout(() => resolve(suggest('late')), 50))
      if (path.includes('query=new')) return suggest('new')
      // Job 2 is marked as not to be viewed and job 3 lacks the mark, so both are left out. Job 4
      // passes with the text '0' because the mark is read as a number before the strict comparison
      // with 0, and it comes first as it is pinned.
      const data = { normal_data: [job(1, 0), job(2, 1), job(3)], stick_data: [job(4, '0')] }
      return path.includes('getCompanyJobListService') ? { result: 'ok', remain: 0, data } : reply
    },
  })
  // The answer function above uses this, which works because the suggestion requests start only
  // after this line.
  const suggest = (text: string) => ({ result: 'ok', suggestions: [{ text }] })
  const store = new CompanySearchJobStore()
  await store.search('工程师')
  expect(store.feeds.map(({ id, isstick, worktime }) => [id, isstick, worktime])).toEqual([
    [4, true, '经验不限'],
    [1, undefined, '经验不限'],
  ])

  store.setInputVal('late')
  // Not awaited, so the second request overtakes it. The text is read before the first await, so
  // this request still asks for late; its reply comes 50 ms later and is dropped because the sid
  // has changed.
  const late = store.getSugResult()
  store.setInputVal('new')
  await Promise.all([store.getSugResult(), late])
  expect(store.sugList).toEqual([{ text: 'new' }])
})

testDamagedReplies('getCompanyJobListService', async answer => {
  const page = await openPage('CompanyJobSearchPage?webcid=301', { answer })
  fireEvent.keyDown(type(page, '工程师'), { key: 'Enter' })
  return page
})
