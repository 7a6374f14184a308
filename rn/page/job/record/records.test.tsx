/*
 * Opens whole pages by their route and checks what a member would see, above all that pages opened
 * earlier keep up with what happens on later ones. Some tests go from page to page through clicks
 * or the host, and one puts in a reply of its own. The last lines run a shared check with damaged
 * replies for five requests.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, within } from '@testing-library/react'
import { expect, test } from 'vitest'

test('from an invitation to its job: the resume answers both invitations, and every list knows of it', async () => {
  const deliveries = await openPage('ApplyJobManagement')
  // Waits until the deliveries have loaded before going on, so that what appears on this page
  // later can't come from its first load.
  await deliveries.findByText('储备了你')
  deliveries.host.open('AnonymousReachInviteList')
  const invitations = await deliveries.openTop()
  const [first] = await invitations.findAllByText('数据分析师')
  expect(invitations.getAllByText('已谢绝')).toHaveLength(1)

  fireEvent.click(first as Element)
  const job = await invitations.openTop()
  fireEvent.click((await job.findAllByText('感兴趣')).at(-1) as Element)
  await job.findByText('查看进度')
  // One click on the job changes two rows on a page that was opened before it. The change arrives
  // after the click, hence the poll.
  await expect.poll(() => invitations.getAllByText('已表达')).toHaveLength(2)
  // The delivery list was loaded before the resume was sent; it shows the new entry because
  // DeliveryList refreshes on resumeDelivered.
  await deliveries.findByText('刚刚')
  invitations.host.open('JobRecordPage')
  const records = await job.openTop()
  await records.findByText('已表达')
})

test('the way to who has the resume: a talk begins, and goes on after that', async () => {
  const list = await openPage('JobRecordPage?tab=delivered')
  fireEvent.click((await list.findAllByText('特别关注你'))[0] as Element)
  const detail = await list.openTop()
  await detail.findByText('对方将你标记为特别关注')
  // The parent of the title is the whole contact card, so the button is searched for there and not
  // on the rest of the page.
  const card = within(detail.getByText('直接联系HR').parentElement as HTMLElement)
  fireEvent.click(card.getByText('继续沟通'))
  await expect.poll(() => list.host.pages.front?.target).toContain('messagebox')
})

test('who has no resume as a file is reminded of it, until one was uploaded', async () => {
  const page = await openPage('ApplyJobManagement')
  fireEvent.click(await page.findByText('去上传'))
  // The from in this address matches the fr that DeliveryList gives its reminder.
  await expect.poll(() => page.host.pages.front?.target).toContain('my_resume_edit?from=delivery_list')
  // No file is uploaded here; the event that reports a finished upload is raised by hand, and the
  // reminder has to go because of it.
  page.host.raise('action.to.webview', { action: 'adr_resume_file_upload_success', data: {} })
  await expect.poll(() => page.queryByText('去上传')).toBeNull()

  const popup = await openPage('DeliveryGuidePopup?scene=attach_resume')
  fireEvent.click(await popup.findByText('立即上传'))
  // The same page as above, but from now names the guide, as the popup passes it to
  // goUploadAttachedResume.
  await expect.poll(() => popup.host.pages.front?.target).toContain('my_resume_edit?from=delivery_guide')
})

test('nobody sends a resume to a job of their own', async () => {
  const page = await openPage('GoldAccountJobList?post_uid=1001')
  // The header appears only once the load has ended, so finding it first keeps the absence checked
  // below from passing on a page that is still loading.
  await page.findByText('推广列表')
  expect(page.queryByText('感兴趣')).toBeNull()
})

test('jobs behind a post say that somebody is hiring, also when nobody is named', async () => {
  // Replaces only the reply for the promoted jobs and lets the others through. Its job has no
  // user, so the name falls back to an empty string and the title is 正在招聘 alone, which findByText
  // matches as a whole.
  const answer = (path: string, reply: unknown) =>
    path.includes('gold_account') ? { result: 'ok', job_cards: [{ id: 1, ejid: 'job-1', uid: 1003 }] } : reply
  const page = await openPage('GoldAccountJobList?post_uid=1003', { answer })
  await page.findByText('正在招聘')
})

test('jobs that were looked at show, though their server says in a way of its own that all is well', async () => {
  // Opening the job first is what makes it one that was looked at; the records page then opens on
  // the browsed tab, as its route names none.
  const page = await openPage('JobDetailMain?ejid=job-62001')
  await page.findAllByText('感兴趣')
  page.host.open('JobRecordPage')
  const records = await page.openTop()
  await records.findAllByText('感兴趣')
})

// Each call names a piece of the request path and a page that makes this request, and passes
// answer on so that the helper can replace the reply.
testDamagedReplies('get_my_submitted_resume', answer => openPage('ApplyJobManagement', { answer }))
testDamagedReplies('job_browse_list', answer => openPage('JobRecordPage', { answer }))
testDamagedReplies('delivery_process', answer => openPage('DeliveryProcessDetail?ejid=job-62010', { answer }))
testDamagedReplies('reach_invites', answer => openPage('AnonymousReachInviteList', { answer }))
testDamagedReplies('gold_account', answer => openPage('GoldAccountJobList?post_uid=1003', { answer }))
