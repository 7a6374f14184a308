/*
 * Follows resumes from a tap on the button to what the member sees: the cards, the toasts, the
 * order of the events and how many requests went out. Each test opens a page by its route, with
 * `answer` standing between the page and the server's replies: it sees the path, and may pass the
 * reply on, replace it or throw. Results arrive later than the tap, so the tests wait for a
 * visible sign first and check counts or absences after it.
 */
import { answerHost } from '@test/answerHost'
import { hostAnswers } from '@test/hostAnswers'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

/** Counts how often a resume goes out. */
function countSent() {
  const sent: string[] = []
  // Hands the reply on unchanged, so it can serve as the whole `answer` of a page or be called
  // inside another one just to count.
  const answer = (path: string, reply: unknown) => {
    if (path.includes('send_resume')) sent.push(path)
    return reply
  }
  return { sent, answer }
}

test('a resume that was sent from the page of a job shows on its card, and goes out once', async () => {
  const { sent, answer } = countSent()
  const list = await openPage('SeekerJobIndex', { answer })
  fireEvent.click(await list.findByText('后端工程师'))
  const detail = await list.openTop()
  // Jobs like it stand above its own button.
  const button = (await detail.findAllByText('感兴趣')).at(-1) as HTMLElement
  // Both taps come without a wait between them, so the second falls into the time when the first
  // is still under way.
  fireEvent.click(button)
  fireEvent.click(button)
  await detail.findByText('查看进度')
  // Looks at the list beneath the open page: exactly one card may have changed.
  await expect.poll(() => list.getAllByText('已表达')).toHaveLength(1)
  expect(sent).toHaveLength(1)
})

test('one that was refused is not shown as sent', async () => {
  const list = await openPage('SeekerJobIndex', {
    answer: (path, reply) => (path.includes('send_resume') ? { result: 'error', error_msg: '职位已暂停' } : reply),
  })
  fireEvent.click((await list.findAllByText('感兴趣'))[0] as HTMLElement)
  // The server's own words must reach the toast. Waiting for them also gives the next check its
  // meaning, as '已表达' is absent before the reply too.
  await expect.poll(() => list.host.overlays.toast?.text).toBe('职位已暂停')
  expect(list.queryByText('已表达')).toBeNull()
})

test('the own company gets a resume only after a question', async () => {
  const { sent, answer } = countSent()
  const page = await openPage('JobDetailMain?ejid=job-62001', {
    answer(path, reply) {
      // Called for the count alone; what it returns is dropped, since the reply is changed below.
      answer(path, reply)
      const { job } = reply as { job?: object }
      return path.includes('jobs/job_detail?') ? { ...(reply as object), job: { ...job, cid: 302 } } : reply
    },
  })
  // Both rounds run on the same page, so a cancelled question must not keep the next tap from
  // asking again: no resume after the first round, one after the second.
  for (const [choice, resumes] of [
    ['取消', 0],
    ['确定', 1],
  ] as const) {
    fireEvent.click((await page.findAllByText('感兴趣')).at(-1) as HTMLElement)
    await answerHost(page.host, choice)
    // Without this wait the count of 0 would hold simply because nothing had happened yet.
    await hostAnswers()
    expect(sent).toHaveLength(resumes)
  }
  await page.findByText('查看进度')
})

// Each row gives the route, the words on the button, the toast after the lost answer and the toast
// after the second tap. The words differ from page to page, the rule does not.
test.each([
  ['JobDetailMain?ejid=job-62001', '感兴趣', '稍后再试', '已通知招聘方联系你'],
  ['SubscribeTrack', '感兴趣', '稍后再试', '投递简历成功'],
  ['AnonymousReachInviteList', '感兴趣', '稍后再试', '投递简历成功'],
  ['CanTalkCollection?sendResumeParams={"ejid":"job-62007"}', '投递简历', '网络连接失败，请检查网络', '投递成功'],
  ['ProfileJobShowCaseList?uid=1001&uid2=1003', '感兴趣', '稍后再试', '已通知招聘方联系你'],
])('%s: a resume that arrived without an answer does not go out again', async (route, name, failure, success) => {
  const { sent, answer } = countSent()
  const page = await openPage(route, {
    answer: (path, reply) => {
      // Counted before the throw: the request has gone out and only its answer is lost, so the
      // first tap already makes the count 1.
      answer(path, reply)
      if (path.includes('send_resume')) throw new Error('断网')
      return reply
    },
  })
  // Finds the button anew for each tap, as the page may have drawn it again in between.
  const tap = async () => fireEvent.click((await page.findAllByText(name)).at(-1) as HTMLElement)
  const toast = () => expect.poll(() => page.host.overlays.toast?.text)
  await tap()
  await toast().toBe(failure)
  // The second tap ends in success although the count below stays at 1.
  await tap()
  await toast().toBe(success)
  expect(sent).toHaveLength(1)
})

// The lists name what is told before `jobdetail_strong_intention`, which is added to each of them
// below as the last.
test.each([
  [
    'JobDetailMain?ejid=job-62001&isFromOutside=1',
    ['delivered_resume', 'jobs_delivery_record_update', 'jobs_candidate_send_resume', 'toast'],
  ],
  ['SubscribeTrack', ['delivered_resume', 'jobs_candidate_send_resume', 'toast']],
  ['AnonymousReachInviteList', ['delivered_resume', 'jobs_candidate_send_resume', 'toast']],
])('%s tells of a resume in this order: %s', async (route, order) => {
  const page = await openPage(route)
  fireEvent.click((await page.findAllByText('感兴趣')).at(-1) as HTMLElement)
  const told = () => page.host.log.entries.map(({ title }) => title)
  // Waits for the last event of the order, so the earlier ones are in the log when it is compared.
  await expect.poll(told).toContain('jobdetail_strong_intention')
  const known = [...order, 'jobdetail_strong_intention']
  // Other entries of the log are left out, but a known one that came twice would stay in and fail
  // the comparison.
  expect(told().filter(title => known.includes(title))).toEqual(known)
})

test.each([
  ['job-62018', '完善教育简历'],
  ['job-62021', '稍后再试'],
])('a host without its own requests says why %s refuses a resume', async (ejid, words) => {
  // Takes `sendRequest` away from the host, so the reason for the refusal must arrive by another
  // way.
  const page = await openPage(`JobDetailMain?ejid=${ejid}`, { account: 'paying', without: ['sendRequest'] })
  fireEvent.click((await page.findAllByText('感兴趣')).at(-1) as HTMLElement)
  // Searches all overlays as one text, so it does not matter which kind of overlay carries the
  // words.
  await expect.poll(() => JSON.stringify(page.host.overlays)).toContain(words)
})

test('an expired login is told alone: no question lies over the way to the next one', async () => {
  const page = await openPage('StudentInternshipJobDetail?job={"ejid":"job-86001"}', { mood: 'expired' })
  fireEvent.click(await page.findByText('立即投递'))
  await expect.poll(() => page.host.overlays.shown).toHaveLength(1)
  // The first overlay is there already; this gives a second one time to appear, and the check
  // below fails if it does, as the lengths must match.
  await hostRests()
  expect(page.host.overlays.shown).toMatchObject([{ title: '提示' }])
})

test('nothing happens when the server cannot say whether a resume is complete', async () => {
  const { sent, answer } = countSent()
  const page = await openPage('ProfileJobShowCaseList?uid=1001&uid2=1003', {
    answer: (path, reply) => {
      // Only this one request fails; all others are answered and pass through the count.
      if (path.includes('combined_guide_info')) throw new Error('断网')
      return answer(path, reply)
    },
  })
  const [button] = await page.findAllByText('感兴趣')
  const isBusy = () => button?.closest('[aria-busy]')?.getAttribute('aria-busy')
  fireEvent.click(button as HTMLElement)
  // Checked without waiting: the button must be busy as soon as it is tapped.
  expect(isBusy()).toBe('true')
  // Once the button is free again the attempt is over, so the checks below, that there is no
  // toast, no new page and no resume, do not pass too early.
  await expect.poll(isBusy).toBe('false')
  expect(page.host.overlays.toast).toBeUndefined()
  expect(page.host.pages.pages).toHaveLength(1)
  expect(sent).toHaveLength(0)
})
