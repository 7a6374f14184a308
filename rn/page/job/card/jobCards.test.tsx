/*
 * Tests the job cards through whole pages: `openPage` mounts a page or a single card, the test
 * taps what is found by its text or label, and then looks at the page and at its host, which holds
 * the front page, the overlays and the log. `hear` adds a list of the requests asked. Effects come
 * later than the taps, so they are awaited with `findBy…` or `expect.poll` before the plain checks
 * that rely on them.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { BigJobCard } from '@/page/job/card/BigJobCard'
import { JobListCard } from '@/page/job/card/JobListCard'
import { CampusJobCard, HuntStateGuideCard } from '@/page/job/HuntStateGuideCard'

/** What was asked of a path, and the answers as they are. */
function hear(part: string) {
  // Filled in place while the page works, so a test can take it out at the start and read it at
  // the end.
  const asked: URLSearchParams[] = []
  const answer = (path: string, reply: unknown) => {
    // Matches any path that contains `part`. One without a query is noted as well, with empty
    // parameters, so the length of `asked` counts requests.
    if (path.includes(part)) asked.push(new URLSearchParams(path.split('?')[1]))
    return reply
  }
  return { asked, answer }
}

test('two quick taps send one resume, which every open list shows', async () => {
  const { asked, answer } = hear('send_resume')
  const list = await openPage('JobListPage', { answer })
  await list.findByText('后端工程师')
  openSchema(list.react_id, screenRoute('SeekerJobIndex'))
  const tab = await list.openTop()
  const [button] = await tab.findAllByText('感兴趣')
  // Both clicks are fired without an await between them, so the second comes before the reply to
  // the first can be handled.
  for (let taps = 0; taps < 2; taps++) fireEvent.click(button as HTMLElement)
  await tab.findByText('已表达')
  // The list lies under the tab where the tap was made and has to change as well.
  await list.findByText('已表达')
  // Counted only after both pages have changed; right after the taps a late second request would
  // be missed.
  expect(asked).toHaveLength(1)
  expect(list.host.log.entries.filter(({ title }) => title === 'jobs_candidate_send_resume')).toHaveLength(1)
})

test('a double tap on a job is recorded once, and opens it where the list cannot record', async () => {
  // Fails on every call. `jobCardPing` wraps the call in `attempt`, so the error must not keep the
  // job from opening.
  const ping = vi.fn(() => {
    throw new Error('断网')
  })
  const page = await openPage(<JobListCard value={job} ping={ping} />)
  for (let taps = 0; taps < 2; taps++) fireEvent.click(page.getByText('店长'))
  await expect.poll(() => page.host.pages.front?.target).toBe('JobDetailMain')
  // A mock notes calls that throw, too. One tap gives the two default `clickEvents` of `openJob`;
  // a second tap let through would add the same pair again.
  expect(ping.mock.calls.map(([event]: unknown[]) => event)).toEqual([
    'job_card_mounted',
    'new_tab_job_card_click',
    'job_card_click',
  ])
})

test.each([
  [62017, '完善工作经历', 'EditWorkExp'],
  [62018, '完善教育简历', 'EditEduExp'],
])('a resume that job %d refuses leads to what it lacks: %s', async (id, confirm, editor) => {
  const page = await openPage(<BigJobCard value={{ id, ejid: `job-${id}`, position: '店长' }} />)
  fireEvent.click(page.getByText('感兴趣'))
  // Reads the overlays anew on each call, as the poll needs, and gives undefined while no dialog
  // is shown.
  const buttons = () => {
    const [dialog] = page.host.overlays.shown
    return dialog?.kind === 'dialog' ? dialog.buttons : undefined
  }
  await expect.poll(() => buttons()?.map(({ text }) => text)).toEqual(['取消', confirm])
  // Index 1 is the confirming button, by the order just checked; 取消 is at 0.
  buttons()?.[1]?.onPress?.()
  await expect.poll(() => page.host.pages.front?.target).toBe(editor)
})

test('a job that is not wanted leaves the list: for a reason of the server, then for one in own words', async () => {
  const { asked, answer } = hear('set_jobs_negative_feedback')
  const tab = await openPage('SeekerJobIndex', { answer })
  await tab.findByText('后端工程师')
  fireEvent.click(tab.getAllByLabelText('不感兴趣')[0] as HTMLElement)
  fireEvent.click(await tab.findByText('重复推荐'))
  await expect.poll(() => tab.queryByText('后端工程师')).toBeNull()

  tab.getByText('数据产品经理')
  // The first job is gone, so index 0 now means the card that was second, and the answer concerns
  // another job than before.
  fireEvent.click(tab.getAllByLabelText('不感兴趣')[0] as HTMLElement)
  fireEvent.click(await tab.findByText('其他原因'))
  fireEvent.change(await tab.findByPlaceholderText('请填写职位不合适原因'), { target: { value: '离家太远' } })
  // Beside the panel: what was typed goes out all the same, and once.
  fireEvent.click(tab.getByLabelText('关闭弹窗'))
  fireEvent.click(tab.getByText('提交'))
  await expect.poll(() => tab.queryByText('数据产品经理')).toBeNull()
  tab.getByText('前端工程师（报表方向）')
  // The whole list is compared, so a third request would fail the test as well as a wrong reason.
  expect(asked.map(query => [query.get('ejid'), query.get('mismatch_reason')])).toEqual([
    ['job-61014', '重复推荐'],
    ['job-61012', '离家太远'],
  ])
})

test('a job whose place does not suit stays until the member has seen the way to the preference', async () => {
  const tab = await openPage('SeekerJobIndex')
  await tab.findByText('后端工程师')
  fireEvent.click(tab.getAllByLabelText('不感兴趣')[0] as HTMLElement)
  fireEvent.click(await tab.findByText('通勤太远'))
  fireEvent.click(await tab.findByText('更新求职意向'))
  await expect.poll(() => tab.queryByText('后端工程师')).toBeNull()
  await expect.poll(() => tab.host.pages.front?.target).toBe('SetHunting')
})

test('own words from a page over the list hide the job too', async () => {
  const list = await openPage('JobListPage')
  await list.findByText('后端工程师')
  openSchema(list.react_id, screenRoute('JobFeedbackInput', { ejid: 'job-61014' }))
  const input = await list.openTop()
  fireEvent.change(await input.findByPlaceholderText('请填写职位不合适原因'), { target: { value: '离家太远' } })
  fireEvent.click(input.getByText('提交'))
  await expect.poll(() => list.queryByText('后端工程师')).toBeNull()
  // The list is in front again, so the input page has closed itself after sending.
  await expect.poll(() => list.host.pages.front?.target).toBe('JobListPage')
})

// The replies are functions, so that the rejected promise is made only when the request is asked;
// made in the table, it would be rejected before anybody could handle it.
test.each([
  ['a refusal with a reason', () => ({ result: 'error', error_msg: '请稍后再来' }), '请稍后再来'],
  ['a refusal without one', () => ({ result: 'error' }), '网络错误，请重试'],
  ['a lost connection', () => Promise.reject(new Error('断网')), '网络错误，请重试'],
])('one that the server does not let go stays: %s', async (_, fail, words) => {
  const tab = await openPage('SeekerJobIndex', {
    // Only the feedback fails. The other requests keep their replies, without which there would be
    // no list to tap on.
    answer: (path, reply) => (path.includes('negative_feedback') ? fail() : reply),
  })
  await tab.findByText('后端工程师')
  fireEvent.click(tab.getAllByLabelText('不感兴趣')[0] as HTMLElement)
  fireEvent.click(await tab.findByText('重复推荐'))
  await expect.poll(() => tab.host.overlays.toast?.text).toBe(words)
  // The panel closes even though the request failed; only the job has to stay.
  await expect.poll(() => tab.queryByText('重复推荐')).toBeNull()
  tab.getByText('后端工程师')
})

/**
 * Tests further up use it too, which works because their callbacks run after the module has been
 * evaluated. It is one object for all of them, and code such as `openJob` writes into the record
 * it gets, so spread it into a new one where a test needs other fields or an untouched record.
 */
const job = { id: 62001, ejid: 'job-62001', position: '店长' }

test.each([
  ['6.8.0', '职位频道'],
  ['6.1.73', '机遇频道'],
])('the first job ever collected opens a notice, the next one a toast: %s', async (version, channel) => {
  // Both cards stand in one page, and the second has its own id and ejid, so that its tap collects
  // another job and not the first one again.
  const page = await openPage(
    <>
      <HuntStateGuideCard value={job} />
      <CampusJobCard value={{ ...job, id: 62002, ejid: 'job-62002' }} />
    </>,
    { version },
  )
  const [first, second] = page.getAllByLabelText('收藏')
  fireEvent.click(first as HTMLElement)
  await page.findByText(new RegExp(channel))
  fireEvent.click(page.getByText('我知道了'))
  fireEvent.click(second as HTMLElement)
  await expect.poll(() => page.host.overlays.toast?.text).toBe('收藏成功')
})

test('of a hidden job the question below it stays, until it is answered', async () => {
  let isClosed = false
  const { asked, answer } = hear('preference/opportunity?')
  const page = await openPage(
    <HuntStateGuideCard
      value={{ ...job, hidden: true }}
      showHuntStateGuide
      handleCloseHuntStateGuide={() => {
        isClosed = true
      }}
    />,
    { answer },
  )
  fireEvent.click(await page.findByText('仅关注行情'))
  await expect.poll(() => isClosed).toBe(true)
  expect(page.queryByText('店长')).toBeNull()
  // Query values are texts: `infos` is compared as the exact JSON, and the flag as "true".
  expect(asked.map(query => [query.get('infos'), query.get('merge_info')])).toEqual([['{"hunt_state":3}', 'true']])
})

test('a resume tells from which list it was sent, and who has sent it', async () => {
  const page = await openPage(<BigJobCard value={job} from="practice_list" />)
  fireEvent.click(page.getByText('感兴趣'))
  const told = () => page.host.log.entries.filter(({ title }) => /groundhog|candidate_send/.test(title))
  const fr = 'practice_list'
  // An array must match in length and order, so exactly two entries are expected; fields not named
  // here are ignored.
  await expect.poll(() => told().map(({ detail }) => detail)).toMatchObject([{ fr, feedback: 5, u: '1001' }, { fr }])
})

test('a tap tells how the member came to the list', async () => {
  const list = await openPage('JobListPage?from=banner')
  fireEvent.click(await list.findByText('后端工程师'))
  // The ending fits both `new_tab_job_card_click` and `job_card_click`, hence two entries for one
  // tap. `openJob` prefers the `from` of the page's route to the card's own source, so both say
  // "banner".
  const taps = () => list.host.log.entries.filter(({ title }) => title.endsWith('job_card_click'))
  await expect.poll(() => taps().map(({ detail }) => detail)).toMatchObject([{ from: 'banner' }, { from: 'banner' }])
})

testDamagedReplies('job_feedback_modal_options', async answer => {
  const page = await openPage(<BigJobCard value={job} showFeedbackEntrance />, { answer })
  fireEvent.click(page.getByLabelText('不感兴趣'))
  return page
})
