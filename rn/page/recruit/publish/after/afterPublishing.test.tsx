/*
 * Runs the publish form on a simulated host, from opening it to the page it leads to. An account
 * and changed server replies set the case; the tests then tap by visible text and look at toasts,
 * at the web pages the host has logged, and at whether the form is still among its pages. Most
 * waiting is done by polling, since replies, delays and closing come later than the tap.
 */
import { passTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { jobFieldFilled } from '@/page/recruit/publish/data/fieldPages'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'

/**
 * Sent to the form as if its field pages had been filled in, so that 发布 has a position to send.
 */
const whole: JobParams = {
  ...{ position: '版面设计师', position_type: '设计,视觉,视觉设计师', work_time: 3, degree: 1, salary_min: 15 },
  ...{ salary_max: 25, industry: '0101', description: '把字排好。' },
}

const tap = async (page: OpenedPage, text: string) => {
  // The clock moves on a second before each tap; the text is then waited for, as it may come only
  // with a reply.
  passTime(1000)
  fireEvent.click(await page.findByText(text))
}
const toasts = (page: OpenedPage, text: string) => vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe(text))
/**
 * Looked up by `react_id`, so another form opened later does not count as this one.
 */
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)
const closes = (page: OpenedPage) => vi.waitFor(() => expect(isOpen(page)).toBe(false))
/** The web pages that were opened: path, title and query. */
const opened = ({ host }: OpenedPage) =>
  host.log.entries.flatMap(({ title, detail }) => {
    // Other log entries drop out, and the order of opening is kept.
    if (title !== 'open_web') return []
    const [address, name] = detail as [string, string]
    // The base only serves addresses without a host. The path loses its leading slash, and query
    // values are strings, so a `mem_id` of 5 is expected as '5'.
    const { pathname, searchParams } = new URL(address, 'https://web.invalid')
    return [{ path: pathname.slice(1), name, query: Object.fromEntries(searchParams) }]
  })
/**
 * The lists must be equally long, so one page too many fails; within a page, fields that are not
 * named may differ.
 */
const leadsTo = (page: OpenedPage, ...target: object[]) => vi.waitFor(() => expect(opened(page)).toMatchObject(target))

/** Opens the form over another page, since a host's last one stays. */
async function openForm(switches: TestSwitches, query = '') {
  const home = await openPage('JobListPage', switches)
  act(() => home.host.open(`vornkelto://rct?component=PublishJobForm${query}`))
  const form = await home.openTop()
  await form.findByText('发布')
  return form
}
async function publish(switches: TestSwitches, query = '') {
  const form = await openForm(switches, query)
  // The fields and the replies they cause settle before 发布 is tapped.
  await act(async () => {
    jobFieldFilled.send({ react_id: form.react_id, params: whole })
    await hostAnswers()
  })
  await tap(form, '发布')
  return form
}

const positions = { path: 'jobs/b/job_management_page', name: '职位管理' }
const memberCentre = { path: 'uh_memlist', name: '会员中心' }
/**
 * Lays fields over the replies whose path contains `part`. The rest of such a reply stays, for
 * instance its `result`, and other paths pass through unchanged.
 */
const change =
  (part: string, fields: object): TestSwitches['answer'] =>
  (path, reply) =>
    path.includes(part) ? { ...(reply as object), ...fields } : reply

test('whoever may publish no more learns it, and comes to the membership', async () => {
  const page = await openForm({ account: 'lapsed' })
  await page.findByText('职位发布受限')
  await tap(page, '升级会员')
  await leadsTo(page, { path: 'uh_memlist', name: '购买会员', query: { fr: 'job_post_limit' } })
  expect(isOpen(page)).toBe(true)
})

test('a position of another company waits for its letter, and is kept meanwhile', async () => {
  const page = await openForm({ account: 'headhunter' })
  await act(async () => {
    // A company that is not the recruiter's own makes the server ask for the letter instead of
    // publishing.
    jobFieldFilled.send({ react_id: page.react_id, params: { ...whole, company: '别家公司', cid: 0 } })
    await hostAnswers()
  })
  await tap(page, '发布')
  await page.findByText('职位还没有发布')
  await tap(page, '去授权')
  await leadsTo(page, { path: 'jobs/company_recruit_paper', name: '企业招聘授权书' })
  await closes(page)
  // The first form is closed by now; a new one has to offer the unfinished position, which shows
  // that the content was kept.
  act(() => page.host.open('vornkelto://rct?component=PublishJobForm'))
  await page.openTop()
  await vi.waitFor(() =>
    expect(page.host.overlays.shown.at(-1)).toMatchObject({ title: expect.stringContaining('未填写完的职位') }),
  )
})

/**
 * `add_job_limit: 1` makes it a refusal, and the code decides which notice follows, if one does.
 */
const refusal = (error_code: number) => change('pre_check', { error_code, error_msg: '还不能发布', add_job_limit: 1 })

test('who is not verified is led there, and can go on with the form', async () => {
  const page = await openForm({ account: 'unverified' })
  await tap(page, '去认证')
  await leadsTo(page, { path: 'contact/auth_face_step1', name: '招聘者认证' })
  expect(isOpen(page)).toBe(true)
})

// The two are silent for different reasons: 4070 lets the form go on as checked, while
// `fr=register` only leaves out the notice.
test.each([
  ['a usual limit', 4070, ''],
  ['a refusal right after the registration', 4010, '&fr=register'],
])('%s is not told beforehand', async (_what, code, query) => {
  const page = await openForm({ account: 'recruiter', answer: refusal(code) }, query)
  // Without this wait the notice would be absent merely because no reply had come.
  await hostAnswers()
  expect(page.queryByText('暂时不能发布职位')).toBeNull()
})

test('a headhunter gives up that identity, and publishes for the own company again', async () => {
  const page = await openForm({ account: 'headhunter', answer: refusal(4099) })
  // Another company is filled in first, so that its disappearance shows the own one being put
  // back.
  act(() => jobFieldFilled.send({ react_id: page.react_id, params: { company: '别家公司', cid: 0, is_public: 0 } }))
  await page.findByText('别家公司')
  await tap(page, '取消猎头身份')
  await toasts(page, '取消成功')
  await vi.waitFor(() => expect(page.queryByText('别家公司')).toBeNull())
})

test('others ask for advice, and the form closes once that is on its way', async () => {
  const page = await openForm({ account: 'recruiter', answer: refusal(4099) })
  await page.findByText('还不能发布')
  await tap(page, '咨询企业服务')
  await toasts(page, '已提交企业咨询，请等待客户经理与您联系')
  await closes(page)
})

test.each([
  ['a recruitment member', 'recruiter', [{ ...positions, query: { data_version: '4.1', fr: 'publish_job' } }]],
  ['a company on the older workbench', 'company', [positions]],
  ['all others', 'hiring', [{ ...memberCentre, query: { mem_id: '5', fr: 'recruiter_ai_exposure' } }]],
] as const)('%s: a published position leads on', async (_who, account, targets) => {
  // Version 3 is not the 4 that the check looks for, so the address of the positions gets no
  // `data_version`.
  const answer = account === 'company' ? change('version_check', { data: { version: 3 } }) : undefined
  const page = await publish({ account, answer })
  await toasts(page, '发布成功')
  await closes(page)
  await leadsTo(page, ...targets)
  // Asked for separately, because the comparison above lets surplus fields pass.
  if (account === 'company') expect(opened(page)[0]?.query).not.toHaveProperty('data_version')
})

test('whoever pays after publishing comes to the positions', async () => {
  const page = await publish({ account: 'paying' })
  await leadsTo(page, memberCentre)
  // The link is an address inside a query. If it were missing, the empty text would make `URL`
  // throw and fail the test.
  const next = new URL(opened(page)[0]?.query.pay_success_link ?? '')
  expect(next.pathname).toBe('/jobs/b/job_management_page')
  // `client` is added for the newer workbench only, so it also shows that the version was known
  // before the link was built.
  expect(Object.fromEntries(next.searchParams)).toMatchObject({
    fr: 'recruiter_ai_exposure',
    uid: '1004',
    client: 'app',
  })
})

test('an offer comes even if nobody knows what was paid for; closed, it leads to the positions', async () => {
  const answer = change('payment_status', { result: 'error', error_msg: '服务开小差了' })
  const page = await publish({ account: 'elite', answer })
  await page.findByText('可享专属职位智能邀约特权')
  // Closing counts as having turned down the membership, so a recruiter without one comes to the
  // positions, not to the member centre.
  fireEvent.click(page.getByLabelText('关闭'))
  await leadsTo(page, positions)
  await closes(page)
})

test.each([
  ['company', 6, '你已关闭该职位的智能邀约服务'],
  ['recruiter', 5, '该职位不可触发智能邀约'],
] as const)('%s: invitations are declined', async (account, mem_id, text) => {
  const sent: unknown[] = []
  const page = await publish({
    account,
    answer(path, reply) {
      // Makes the dialog appear for both accounts; otherwise the form could go on with a toast
      // alone.
      if (path.includes('add_job?')) return { ...(reply as object), need_popup_leads_collect: 1 }
      if (!path.includes('publish/invite')) return reply
      sent.push(path)
      // Only member kind 6 gets the real reply here; the refusal for 5 brings the other toast, yet
      // both are led on to the positions.
      return mem_id === 6 ? reply : { result: 'error', error_msg: '不行' }
    },
  })
  await page.findByText('职位发布成功')
  await tap(page, '暂不需要')
  await toasts(page, text)
  await leadsTo(page, positions)
  expect(sent).toHaveLength(1)
})

test.each([
  ['android', true],
  ['ios', false],
] as const)('on %s a refused adviser leaves the dialog open: %s', async (platform, isLeft) => {
  // Android closes the dialog after the answer, so a refusal leaves it open with no choice made,
  // and 升级会员 still works. On iOS it was closed before asking, and the way on is the positions.
  const answer = change('publish/consult', { result: 'error', error_msg: '顾问都在忙' })
  const page = await publish({ account: 'career', platform, answer })
  await page.findByText('限免职位发布成功')
  await tap(page, '咨询专属顾问')
  await toasts(page, '顾问都在忙')
  if (isLeft) {
    await tap(page, '升级会员')
    await leadsTo(page, memberCentre)
  } else await leadsTo(page, positions)
  await closes(page)
})
