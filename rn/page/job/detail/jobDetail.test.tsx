/*
 * Tests the job page from loading to sending a resume, both as a candidate and as the owner. Each
 * test opens the page by its address, taps what a member would tap, and then looks at the screen,
 * the host's pages or the requests made. The job ids choose the case, such as a job that is gone
 * or one that belongs to the member. Negative checks come after something that was waited for, so
 * that they do not pass merely by being early.
 */
import { answerHost } from '@test/answerHost'
import { holdTime, passTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'

test.each([
  ['the connection is lost', undefined],
  ['the login has expired', { result: 'error', error_code: 20002 }],
  ['the server has too many requests', { result: 'error', error_msg: '请求太频繁' }],
  ['the member must prove to be one', { result: 'error', error_code: 30000, block_info: {} }],
])('a job that did not come because %s can be asked for again', async (_reason, failure) => {
  // While this is true each request of the page fails, not only the one for the job. It is turned
  // off before the tap, so the retry meets a working server.
  let isFailing = true
  const page = await openPage('JobDetailMain?ejid=job-62001', {
    answer: (_path, reply) => {
      // No failure reply stands for a lost connection, which throws; the other cases do get an
      // answer, but one that says error.
      if (isFailing && !failure) throw new Error('断网')
      return isFailing ? failure : reply
    },
  })
  const again = await page.findByText('点击重试')
  isFailing = false
  fireEvent.click(again)
  await page.findByText('感兴趣')
})

test('a job that is gone says so', async () => {
  const gone = await openPage('JobDetailMain?ejid=job-62016')
  await gone.findByText('当前职位已失效')
  // With no job left there is nothing to share.
  expect(gone.queryByLabelText(/^分享/)).toBeNull()
})

test.each([
  ['job-62017', '完善工作经历', 'EditWorkExp'],
  ['job-62018', '完善教育简历', 'EditEduExp'],
])('a resume refused by %s leads to what it lacks', async (ejid, button, component) => {
  const page = await openPage(`JobDetailMain?ejid=${ejid}`)
  fireEvent.click(await page.findByText('感兴趣'))
  await answerHost(page.host, button)
  await expect.poll(() => page.host.pages.front?.req.component).toBe(component)
  // A refused resume must not leave the button as if it had been sent.
  expect(page.queryByText('查看进度')).toBeNull()
})

test('a sent resume leads to similar jobs; its button to the progress', async () => {
  const page = await openPage('JobDetailMain?ejid=job-62001&isFromOutside=1')
  fireEvent.click(await page.findByText('感兴趣'))
  await page.findByText('看过这个职位的人还看了')
  expect(page.host.overlays.toast?.text).toBe('已通知招聘方联系你')
  page.getByText('查看进度')
})

test('skills are asked for where the resume went out, and not again on the pages below', async () => {
  const below = await openPage('JobDetailMain?ejid=job-62001&fr=new_tab_job_card_recommed')
  await below.findByText('感兴趣')
  // The second job opens on top of the first, which stays alive below. Both could ask about
  // skills, but only the upper one sends a resume.
  act(() => below.host.open('vornkelto://rct?component=JobDetailMain&ejid=job-62003&fr=jobDetailSimilarJobs'))
  const page = await below.openTop()
  fireEvent.click(await page.findByText('感兴趣'))
  await page.findByText('查看进度')
  await hostAnswers()
  fireEvent.click(below.getByLabelText('返回'))
  fireEvent.click(page.getByLabelText('返回'))
  await page.findByText('以后再说')
  // Checked last: the question has appeared on the upper page by now, so the lower one has had its
  // chance to ask as well.
  expect(below.queryByText('以后再说')).toBeNull()
})

test.each(['去设置', '欧阳映雪', '沟通', '立即开通'])('a double tap on %s opens one page', async name => {
  // A fixed random number keeps the run the same each time.
  vi.spyOn(Math, 'random').mockReturnValue(0)
  const page = await openPage('JobDetailMain?ejid=job-62001')
  const button = await page.findByText(name)
  holdTime()
  fireEvent.click(button)
  // The job's own page and the one that the tap has opened.
  await expect.poll(() => page.host.pages.pages).toHaveLength(2)
  fireEvent.click(button)
  // Lets pending work finish, so that a page opened by the second tap would be counted below.
  await act(async () => {})
  expect(page.host.pages.pages).toHaveLength(2)
})

test('the owner opens the filter of resumes, and the job knows', async () => {
  const page = await openPage('JobDetailMain?ejid=job-62169')
  fireEvent.click(await page.findByText(/^开启简历过滤/))
  await expect.poll(() => page.host.pages.front?.target).toContain('jobs/b/resume_filter')
  // Does directly on the server what the member would do on the filter page. The job learns of it
  // only after that page closes.
  await kel_get('jobs/b/resume_filter/open', { ejid: 'job-62169' }, AppConfig.node)
  await act(async () => page.host.pages.close())
  await page.findByText(/^已开启简历过滤，/)
})

test('the owner closes a job, and opens it again', async () => {
  const page = await openPage('JobDetailMain?ejid=job-62169')
  fireEvent.click(await page.findByText('关闭职位'))
  // The second tap of a double tap.
  fireEvent.click(await page.findByText('重新开放职位'))
  // Had the early tap counted, its request would be answered by now, the button would offer to
  // close the job, and the lookup below would throw.
  await hostAnswers()
  passTime(1000)
  fireEvent.click(page.getByText('重新开放职位'))
  await page.findByText('关闭职位')
  // The owner has no button to collect the own job.
  expect(page.queryByLabelText('收藏')).toBeNull()

  // A link may name the member as well.
  const other = await openPage('JobDetailMain?ejid=job-62001&uid=1001')
  await other.findByText('感兴趣')
})

test.each([
  ['collection', 'job-62001', '收藏', '?ejid=job-62001&'],
  ['send_resume', 'job-62001', '感兴趣', '?ejid=job-62001&'],
  ['close', 'job-62169', '关闭职位', '?ejid=job-62169&appid=3&client=app&close_reason=61&'],
])('the server reads in the address for which job it is asked to do this: %s', async (action, ejid, button, query) => {
  const asked: string[] = []
  const page = await openPage(`JobDetailMain?ejid=${ejid}`, {
    answer: (path, reply) => {
      asked.push(path)
      return reply
    },
  })
  await page.findAllByText(/感兴趣|关闭职位/)
  // Collecting is an icon found by its label, while the others are found by their text. Where a
  // text occurs more than once, the last one is tapped.
  fireEvent.click(page.queryByLabelText(button) ?? (page.getAllByText(button).at(-1) as HTMLElement))
  // The expected part begins right at the question mark, so the order of the parameters counts
  // too. Until the request is made nothing is found, and the poll goes on.
  await expect.poll(() => asked.find(path => path.includes(`/job/${action}?`))).toContain(`/job/${action}${query}`)
})

test.each([
  ['jsid=s-7&is_active_invite=true', { jsid: 's-7', resume_verifier: '0' }],
  ['jsid=0&is_active_invite=false', {}],
])('a resume tells how the member came to the job: %s', async (way, told) => {
  // Empty at first, so the poll on `ejid` can succeed only once the resume request was caught.
  let sent = new URLSearchParams()
  const page = await openPage(`JobDetailMain?ejid=job-62001&${way}`, {
    answer: (path, reply) => {
      if (path.includes('/job/send_resume?')) sent = new URLSearchParams(path.split('?')[1])
      return reply
    },
  })
  fireEvent.click(await page.findByText('感兴趣'))
  await expect.poll(() => sent.get('ejid')).toBe('job-62001')
  // Only these two names are compared. The empty object in the second case demands that a `jsid`
  // of 0 and an invitation of false are left out, not sent as such.
  expect(Object.fromEntries([...sent].filter(([name]) => ['jsid', 'resume_verifier'].includes(name)))).toEqual(told)
})

testDamagedReplies('jobs/job_detail', answer => openPage('JobDetailMain?ejid=job-62001', { answer }))
