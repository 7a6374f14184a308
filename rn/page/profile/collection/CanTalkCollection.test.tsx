/*
 * Opens the collection page against a test host whose replies a test can replace, then acts as a
 * seeker would: uploading, picking a month, sending. What counts is read from the host, such as
 * its toast, its overlays and its stack of pages, or from the request paths that a test gathers.
 * The last tests check which parts a route and an account lead to, and how the page takes damaged
 * replies.
 */
import { answerHost } from '@test/answerHost'
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/job/serverPaths'
import { getPageConfig } from '@/page/profile/getPageConfig'

/**
 * Both values are JSON inside the query. The job's `ejid` travels in the first; the `pair` of the
 * second is split at "_" into 62007 and 1003 when the sending is tracked.
 */
const sending = 'sendResumeParams={"ejid":"job-62007"}&sendPingParams={"pair":"62007_1003"}'

/** What the web page of the resume does. */
async function upload({ host }: OpenedPage) {
  // The request has to be answered before the event is raised: the event makes the resume step
  // load again, and that load must already find the file.
  await kel_get('profile/my_resume_edit/upload', null, AppConfig.node)
  host.raise('action.to.webview', { action: 'adr_resume_file_upload_success', data: {} })
}

/**
 * Polls, since a toast comes only after the work behind a click has ended.
 */
const toast = ({ host }: OpenedPage) => expect.poll(() => host.overlays.toast?.text)

async function pickMonth({ host }: OpenedPage) {
  // The picker opens some time after the click, so its arrival is awaited before it is closed with
  // a choice. The kind is tested again below only to narrow the type.
  await expect.poll(() => host.overlays.shown[0]?.kind).toBe('picker')
  const [picker] = host.overlays.shown
  if (picker?.kind === 'picker') host.overlays.close(picker, () => picker.onPick([0, 0], ['2015年', '7月']))
}

test('from the first missing part to a resume that was sent, once', async () => {
  const sent: string[] = []
  // Notes each path that sends a resume, and adds an unfinished `work_time` to the guide's reply.
  // Thus two steps are open, the file and the working time, and the message of completion may come
  // only after both.
  const answer = (path: string, reply: unknown) => {
    if (path.includes('send_resume')) sent.push(path)
    if (!path.includes('get_combined_guide_info')) return reply
    const { data, ...rest } = reply as { data: object }
    return { ...rest, data: { ...data, work_time: { type: 'work_time', isDone: false } } }
  }
  const detail = await openPage('JobDetailMain?ejid=job-62007', { answer })
  await detail.findByText('感兴趣')
  detail.host.open(`CanTalkCollection?hasSend=1&${sending}`)
  const page = await detail.openTop()

  const send = await page.findByText('投递简历')
  await page.findByText('上传附件简历')
  // The file is still missing here and `hasSend=1` makes it a requirement, so the click must end
  // in the hint, with no request sent.
  fireEvent.click(send)
  await toast(page).toBe('请完善信息')
  expect(sent).toEqual([])

  await upload(page)
  fireEvent.click(await page.findByText('请选择'))
  await pickMonth(page)
  fireEvent.click(page.getByText('完成'))
  await toast(page).toBe('棒极了，您的资料已经完善')
  // The second click falls into the sending that the first began; the count at the end of the test
  // proves that only one request went out.
  fireEvent.click(send)
  fireEvent.click(send)
  await toast(page).toBe('投递成功')
  // A resume that went through closes the collection, which leaves the job's page alone on the
  // stack.
  await expect.poll(() => page.host.pages.pages).toHaveLength(1)
  await detail.findByText('查看进度')
  expect(sent).toHaveLength(1)
})

test('after another upload the file of before is not named as the one that goes out', async () => {
  // Switched while the page is open: the first upload loads well, the load after the second fails,
  // and the retry succeeds. Between the last two, the old file name must be gone.
  let isDown = false
  const page = await openPage(`CanTalkCollection?tabs=resume&${sending}`, {
    answer: (path, reply) => (isDown && path.includes(serverPaths.resumeData) ? { result: 'error' } : reply),
  })
  await page.findByText('上传附件简历')
  await upload(page)
  await page.findByText('林晚的简历.pdf')
  isDown = true
  await upload(page)
  const again = await page.findByText('点击重试')
  expect(page.queryByText('林晚的简历.pdf')).toBeNull()
  isDown = false
  fireEvent.click(again)
  await page.findByText('林晚的简历.pdf')
})

test('a resume that was refused leaves the page open, and says why', async () => {
  const page = await openPage('CanTalkCollection?sendResumeParams={"ejid":"job-62020"}')
  fireEvent.click(await page.findByText('投递简历'))
  await toast(page).toBe('该职位今天收到的简历已满，明天再来')
  // Still one page: going back happens only when the sending answers that it went through.
  expect(page.host.pages.pages).toHaveLength(1)
})

test('nothing lies over the question whether the employer may know', async () => {
  // An empty job in the reply brings up the question before the resume goes out. The progress
  // overlay must not be up while that question waits for its answer.
  const answer = (path: string, reply: unknown) => (path.includes('get_job_detail') ? { result: 'ok', job: {} } : reply)
  const page = await openPage(`CanTalkCollection?${sending}`, { answer })
  fireEvent.click(await page.findByText('投递简历'))
  await expect.poll(() => page.host.overlays.shown).toHaveLength(1)
  expect(page.host.overlays.progress).toBeUndefined()
  await answerHost(page.host, '确定')
  await toast(page).toBe('投递成功')
})

test('whoever has completed the profile for a company is led to its jobs', async () => {
  // `push_5` is one of the scenes in which completion opens a dialog with a way to the company's
  // jobs, in place of the toast.
  const page = await openPage('CanTalkCollection?scene=push_5')
  await page.findByText('上传附件简历')
  await upload(page)
  fireEvent.click(await page.findByText('查看该公司在招职位'))
  await expect.poll(() => page.host.pages.front?.target).toBe('BigSearchMain')
})

// Each row holds a route, an account and the expected types in their order. The second asks for
// `resume,work,job_status` but gets work before resume and no `job_status`, so `tabs` selects
// parts without setting their order.
test.each([
  ['', 'member', ['work', 'education', 'work_time', 'resume']],
  ['tabs=resume,work,job_status&hasSend=1', 'member', ['work', 'resume']],
  ['hasSend=1', 'newcomer', ['education', 'resume', 'work_time']],
] as const)('the parts of %s for %s', async (route, account, types) => {
  startHost({ account })
  const query = Object.fromEntries(new URLSearchParams(route))
  const parts = await getPageConfig({ req: { component: '', query } })
  expect(parts.map(({ type }) => type)).toEqual(types)
})

testDamagedReplies('get_combined_guide_info', answer => openPage('CanTalkCollection', { answer }))
testDamagedReplies('resume_data', answer => openPage('CanTalkCollection', { answer }))
