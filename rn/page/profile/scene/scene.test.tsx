/*
 * Tests the guide that leads through missing parts of a résumé to sending it. The first table
 * checks the pure rules in sections; the others open real pages over AccountSettings, which
 * remains when the guide closes, so the stack of targets shows whether each section left. The
 * answers for the guide are made up, while the member's own data comes from the test host.
 */
import { answerHost } from '@test/answerHost'
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { sendGuidedResume } from '@/page/profile/edit/field/sendGuidedResume'
import { buttonTextOf, isAllComplete, sectionAfter } from '@/page/profile/scene/sections'

const flags = (...complete: boolean[]) => {
  // A complete part gets id 0 and a missing one id 7, so a test can recognise the id that was
  // handed on.
  const [work, education, base_info] = complete.map(complete => ({ complete, id: complete ? 0 : 7 }))
  return { work, education, base_info }
}

// Work leads to the studies first, then to the basic info. A student's missing job does not hold
// up the studies, and a guide that says nothing counts the basic info as missing.
test.each([
  ['work', flags(false, true, true), '提交', undefined],
  ['work', flags(false, false, true), '下一步', 'GuideEduExp'],
  ['work', flags(false, true, false), '下一步', 'GuideBaseInfo'],
  ['education', flags(true, false, true), '提交', undefined],
  ['education', { ...flags(false, false, true), is_student: true }, '提交', undefined],
  ['education', {}, '下一步', 'GuideBaseInfo'],
] as const)('%s with %j says %s, and leads to %s', (section, guide, text, next) => {
  expect(buttonTextOf(guide, section)).toBe(text)
  expect(sectionAfter(guide, section)?.component).toBe(next)
  expect(isAllComplete(guide)).toBe(false)
})

const offer = 'mid=5&invite_id=6&msg_hash=h&send_uid=1016&jid=62001&ejid=job-62001'
const targets = ({ host }: OpenedPage) => host.pages.pages.map(({ target }) => target)
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text

/** The member 1001 has a whole job and studies; these parts are said to be missing. */
async function openSection(target: string, guide: object, switches: { refuses?: boolean } = {}) {
  // Keeps the requests that matter in the order they were sent, each with its fr if it has one,
  // such as "send_resume edit_edu_scene_guide".
  const asked: string[] = []
  const below = await openPage('AccountSettings', {
    answer(path, reply) {
      if (path.includes('combined_guide_info_v1')) return { result: 'ok', data: guide }
      const name = ['send_resume', 'save_receiver_intention', 'guide_follow_up'].find(name => path.includes(name))
      if (name) asked.push(`${name} ${new URLSearchParams(path.split('?')[1]).get('fr') ?? ''}`.trim())
      return name === 'send_resume' && switches.refuses ? { result: 'error', error_msg: '职位已关闭' } : reply
    },
  })
  below.host.open(target)
  return { asked, page: await below.openTop() }
}

/**
 * Taps twice on purpose: the lists of requests below would show a second sending.
 */
const submit = async (page: OpenedPage, text: string) => {
  const button = await page.findByText(text)
  fireEvent.click(button)
  fireEvent.click(button)
}

// With ab_result=1 the résumé goes out, and only scene 1 also saves the receiver's intention.
// Without an fr the follow-up carries ask_for_anonymous, otherwise the given one. Without
// ab_result nothing is sent, and the toast merely confirms the save.
test.each([
  [
    'ab_result=1&scene=1',
    '已发送简历',
    ['send_resume edit_edu_scene_guide', 'save_receiver_intention', 'guide_follow_up ask_for_anonymous'],
  ],
  ['ab_result=1&scene=2&fr=chat', '已发送简历', ['send_resume edit_edu_scene_guide', 'guide_follow_up chat']],
  ['scene=2', '提交成功', []],
])('the last section with %s ends the guide with %s', async (query, text, requests) => {
  const { asked, page } = await openSection(`GuideEduExp?id=10016&${offer}&${query}`, flags(true, false, true))
  await page.findByText('临江理工大学')
  await submit(page, '提交')
  await waitFor(() => expect(toast(page)).toBe(text))
  await waitFor(() => expect(targets(page)).toEqual(['AccountSettings']))
  await waitFor(() => expect(asked).toEqual(requests))
})

test('a job leads to the studies that are missing, with all that the guide began with', async () => {
  const { page } = await openSection(
    `GuideWorkExp?id=10013&from=im_send_resume&title=x&ab_result=1&${offer}`,
    flags(false, false, true),
  )
  await page.findByText('产品助理')
  fireEvent.click(page.getByText('下一步'))
  // The job's page has closed behind the next one, so going back does not return to it.
  await waitFor(() => expect(targets(page)).toEqual(['AccountSettings', 'GuideEduExp']))
  const { query } = page.host.pages.front?.req ?? {}
  // The id is the 7 of the missing studies, not the 10013 of the job. The title belonged to the
  // first page alone and is dropped.
  expect(query).toMatchObject({ id: '7', from: 'im_send_resume', ab_result: '1', jid: '62001', send_uid: '1016' })
  expect(query).not.toHaveProperty('title')
})

test('who lacks an address alone goes from the job to that, and the resume goes out once', async () => {
  const below = await openPage('AccountSettings', { account: 'recruiter' })
  // The job comes as req_ejid here, which the section uses when there is no ejid.
  below.host.open('GuideWorkExp?id=10031&from=im_send_resume&sign=v1&ab_result=1&req_ejid=job-62002')
  const job = await below.openTop()
  const next = await job.findByText('下一步')
  await job.findByText('至今')
  fireEvent.click(next)
  await waitFor(() => expect(targets(below)).toEqual(['AccountSettings', 'GuideBaseInfo']))
  const address = await below.openTop()
  fireEvent.change(await address.findByLabelText('邮箱'), { target: { value: 'jiahe@example.com' } })
  const send = address.getByText('提交')
  fireEvent.click(send)
  fireEvent.click(send)
  await waitFor(() => expect(toast(below)).toBe('已发送简历'))
  await waitFor(() => expect(targets(below)).toEqual(['AccountSettings']))
  // Two taps on the last button, yet one request in the host's log.
  expect(below.host.log.entries.filter(({ title }) => title.includes('send_resume'))).toHaveLength(1)
})

test('who would rather not reach the own company tells nobody', async () => {
  const own = 'ejid=job-62002&ab_result=1&scene=2'
  const { asked, page } = await openSection(`GuideEduExp?id=10016&${own}`, flags(true, false, true))
  await page.findByText('临江理工大学')
  await submit(page, '提交')
  // Declining the question still ends the guide, but no request goes out.
  await answerHost(page.host, '取消')
  await waitFor(() => expect(targets(page)).toEqual(['AccountSettings']))
  expect(asked).toEqual([])
})

// The job's details are refused, so jid is all that tells the two apart. A résumé sent for 62001
// must not count as sent for 62002.
test('where the guide knows only the plain number of a job, the next job gets its resume too', async () => {
  const host = startHost({
    answer(path, reply) {
      if (path.includes('get_job_detail')) return { result: 'error', error_msg: '参数错误' }
      return path.includes('send_resume') ? { result: 'ok' } : reply
    },
  })
  for (const jid of [62001, 62002]) {
    const req = { component: 'GuideWorkExp', jid, ab_result: 1 }
    const sending = sendGuidedResume({ req, auth_info: { u: '1001' } }, 'edit_work_scene_guide')
    await answerHost(host, '确定')
    await sending
  }
  expect(host.log.entries.filter(({ title }) => title.includes('send_resume'))).toHaveLength(2)
})

test('where nothing is missing there is nothing to fill in', async () => {
  const { page } = await openSection('GuideWorkExp', flags(true, true, true))
  fireEvent.click(await page.findByText('我知道了'))
  await waitFor(() => expect(targets(page)).toEqual(['AccountSettings']))
})

// The empty name stands for any other: it falls through to the form for the job.
test.each([
  ['upload_resume', '附件简历'],
  ['container', '完善资料'],
  ['', '工作经历'],
])('the page for "%s" is %s', async (pageName, title) => {
  const page = await openPage(`UploadResumePage?pageName=${pageName}`, { account: 'newcomer' })
  await page.findAllByText(title)
})

// Both sections ask for the guide themselves, so each has to withstand a damaged answer.
testDamagedReplies('combined_guide_info_v1', answer => openPage('GuideWorkExp', { answer }))
testDamagedReplies('combined_guide_info_v1', answer => openPage('GuideEduExp', { answer }))
