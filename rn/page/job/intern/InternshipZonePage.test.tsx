/*
 * Drives the internship pages by the texts a student sees, against a test host that records toasts
 * and opened sites. The answer option lets a test refuse, delay or replace single replies, while
 * the others pass through. The steps within a test build on each other, because each tap works on
 * the page that the former one left.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'

type Page = Awaited<ReturnType<typeof openPage>>

/**
 * One after the other, each waiting until its text is on the page, so a list of names can lead
 * through several steps. A text that occurs more than once makes findByText fail.
 */
const tap = async (page: Page, ...names: string[]) => {
  for (const name of names) fireEvent.click(await page.findByText(name))
}

/**
 * Moves the test clock on before the tap, which sets it apart from the tap before.
 */
const submit = async (page: Page, name: string) => {
  passTime(1000)
  await tap(page, name)
}

/**
 * The toast is read from the host and not from the page, and it may come late, so the check is
 * repeated until it holds.
 */
const told = (page: Page, text: string) => vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe(text))

/**
 * Gives the texts in page order. It throws when nothing is checked, so it cannot be used to expect
 * an empty choice.
 */
const chosen = (page: Page) => page.getAllByRole('checkbox', { checked: true }).map(({ textContent }) => textContent)

test('a new student chooses two directions at most, says what matters, and reads about an internship', async () => {
  const zone = await openPage('InternshipZonePage', { account: 'newcomer' })
  await tap(zone, '下一步')
  await told(zone, '请选择职位方向')
  // The first two fill the limit of two, so the third is refused with the toast below. The option
  // for all directions then replaces both.
  await tap(zone, 'AI', '产品', '运营')
  await told(zone, '最多选择2个方向')
  await tap(zone, '不限方向')
  expect(chosen(zone)).toEqual(['不限方向'])
  await tap(zone, '产品')
  expect(chosen(zone)).toEqual(['产品'])
  await submit(zone, '下一步')
  await tap(zone, '北京', '每周4天', '3个月')

  // A failed save has to keep the form and its choices. Only the city shows up in chosen, as the
  // days and the duration are not among the checked checkboxes.
  zone.host.switches.mood = 'failing'
  await submit(zone, '完成')
  await vi.waitFor(() => expect(zone.host.overlays.toast?.text).not.toBe('最多选择2个方向'))
  expect(chosen(zone)).toEqual(['北京'])
  zone.host.switches.mood = 'normal'
  await submit(zone, '完成')
  fireEvent.click((await zone.findAllByText('产品经理实习生'))[0] as Element)

  const job = await zone.openTop()
  await job.findByText('职位要求')
  await tap(job, '复制链接')
  await told(job, '复制成功')
})

test('a resume goes out where the employer has no site of its own', async () => {
  // Counts the sites opened so far in the host's log. The first job's address has no scheme and
  // leads to a resume being sent; the second one starts with https and opens the site.
  const opened = ({ host }: Page) => host.log.entries.filter(({ title }) => title === 'open_web').length
  const here = await openPage('StudentInternshipJobDetail?job={"ejid":"job-86002","source_url":"jobs.example"}')
  await tap(here, '立即投递')
  await told(here, '已通知招聘方联系你')
  expect(opened(here)).toBe(0)
  const there = await openPage(
    'StudentInternshipJobDetail?job={"ejid":"job-86003","source_url":"https://jobs.example"}',
  )
  await tap(there, '立即投递')
  await vi.waitFor(() => expect(opened(there)).toBe(1))
})

test('a list that does not load can be asked for again; a word narrows it', async () => {
  // The answer function reads this variable at each request, so changing it later lets the retry
  // succeed on the same page.
  let refused = 'recommend_list'
  const zone = await openPage('InternshipZonePage', {
    answer: (path, reply) => (path.includes(refused) ? { result: 'error', error_msg: '服务繁忙' } : reply),
  })
  await zone.findByText('实习职位加载失败，请稍后重试')
  refused = 'nothing'
  await tap(zone, '点击重试', '职位')
  fireEvent.change(await zone.findByLabelText('搜索职位'), { target: { value: '算法' } })
  await tap(zone, '算法', '确定')
  await zone.findAllByText('算法工程师实习生')
  expect(zone.queryByText('产品经理实习生')).toBeNull()
})

test('of several taps on a slow network, the first one opens something', async () => {
  // Replaced by the resolver once the options are asked for. Until it is called the request hangs,
  // and all three taps fall into that time.
  let answerOptions = () => {}
  const zone = await openPage('InternshipZonePage', {
    answer: (path, reply) =>
      path.includes('options') ? new Promise(resolve => (answerOptions = () => resolve(reply))) : reply,
  })
  await tap(zone, '求职方向', '实习要求', '职位')
  await act(async () => answerOptions())
  await zone.findByText('想尝试哪些方向？')
  fireEvent.click(zone.getByLabelText('返回'))
  await zone.findAllByText('产品经理实习生')
  expect(zone.queryByText('选择职位')).toBeNull()
})

test.each([
  ['the next one is shown', 1, '产品经理实习生'],
  ['the list says so where there is none', 99, '暂无匹配的实习'],
])('after a first page without any row %s', async (_what, filled, text) => {
  const page = await openPage('InternshipZonePage', {
    answer: (path, reply) => {
      // A path that does not match leaves number undefined and gets its normal reply. The number
      // is still text here, so page 0 counts as present. With filled at 1 only page 0 is emptied;
      // with 99 it is pages 0 to 98, each claiming that more follow.
      const [, number] = path.match(/recommend_list.*&page=(\d+)/) ?? []
      return number && Number(number) < filled ? { result: 'ok', data: [], remain: 1 } : reply
    },
  })
  await page.findAllByText(text)
})

testDamagedReplies('job/v3/intern/', answer => openPage('InternshipZonePage', { answer }))

// Broken JSON leaves neither an ejid nor a source_url, and that is what brings up the expired
// view.
test('an internship without a title, or none at all, still makes a page', async () => {
  const job = await openPage('StudentInternshipJobDetail?job={"ejid":"job-86001","summary":"写代码"}')
  await job.findByText('未命名职位')
  await job.findByText('未知公司')
  expect(job.queryByText('职位要求')).toBeNull()
  const none = await openPage('StudentInternshipJobDetail?job={broken')
  await none.findByText('当前职位已失效')
})
