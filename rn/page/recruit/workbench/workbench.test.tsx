/*
 * Drives the recruiter workbench from two sides. Some tests open the whole page as RecruiterIndex
 * against a simulated host and find their way by the texts on it; others start a host and work on
 * a WorkbenchStore without drawing. In both, a decision about an applicant goes to the server, the
 * applicant leaves the list and the count falls. An answer function may replace single server
 * replies, and without takes methods from the host. Replies arrive asynchronously, so the tests
 * poll for a result before they check that something is absent.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { tallScreen } from '@test/tallScreen'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { PASS_PRIMARY_FILTER } from '@/page/recruit/recruiterConstants'
import { processResume } from '@/page/recruit/resume/processResume'
import { resumeHandled } from '@/page/recruit/talent/resumeHandled'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'
import { WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'
import { fetchApplicants, firstFilters } from '@/page/recruit/workbench/workbenchLists'
import { workbenchRows } from '@/page/recruit/workbench/workbenchRows'

/**
 * This account starts with 35 undecided applicants, and the counts 35, 34 and 33 below rest on
 * that.
 */
const account = 'recruiter'

// Two clicks at once must open one chat, which makes two pages together with the workbench.
test('a recruiter begins a chat with an applicant once, and the button says so', async () => {
  const page = await openPage('RecruiterIndex', { account })
  await page.findByText('投递 35')
  const [first] = await page.findAllByText('立即沟通')
  fireEvent.click(first as HTMLElement)
  fireEvent.click(first as HTMLElement)
  await expect.poll(() => page.host.pages.front?.target).toMatch(/messagebox\?id=1501&mid=91501/)
  expect(page.host.pages.pages).toHaveLength(2)
  await expect.poll(() => first?.textContent).toBe('继续沟通')

  // Counts the requests for a chat in the host's log.
  const asked = () => page.host.log.entries.filter(({ title }) => title.includes('getDirectChat')).length
  // Sets the third click apart from the first two, which count as one.
  passTime(1000)
  fireEvent.click(first as HTMLElement)
  // The chat exists by now, so the button opens it under another address and the server is not
  // asked a second time.
  await expect.poll(() => page.host.pages.front?.target).toMatch(/messagebox\?id=1501&fr=resume_handle/)
  expect(asked()).toBe(1)
})

// The click goes to the fourth button, so at least four applicants have to be drawn; hence the
// tall screen.
test('a paid chat begins only after a yes', async () => {
  tallScreen()
  const page = await openPage('RecruiterIndex', { account })
  const buttons = await page.findAllByText('立即沟通')
  fireEvent.click(buttons[3] as HTMLElement)
  const yes = await page.findByText('确认使用')
  // The one page is the workbench itself: the question alone must not open the chat.
  expect(page.host.pages.pages).toHaveLength(1)
  fireEvent.click(yes)
  await expect.poll(() => page.host.pages.front?.target).toMatch(/messagebox\?id=1506/)
})

/** The workbench with one applicant, and what the server says of them. */
function openApplicant(applicant: object, replies: Record<string, object> = {}, without: string[] = []) {
  // The applicant's own fields come last and may replace the uid and the name.
  const data = { list: [{ uid: 1501, name: '林亦舒', ...applicant }], total: 1 }
  // The keys are parts of paths. A reply under the same key as the list of applicants takes its
  // place.
  const all = Object.entries({ 'workbench/applicants': { result: 'ok', data }, ...replies })
  // The first key found in the path decides; a path that matches none keeps the reply it would
  // have had.
  const answer = (path: string, reply: unknown) => all.find(([part]) => path.includes(part))?.[1] ?? reply
  return openPage('RecruiterIndex', { account, answer, without })
}

// Each applicant is made so that the named button appears, and the click then needs the one method
// that the host lacks. The toast must come instead of silence.
test.each([
  ['open_schema', '发消息', { contact_btn_type: 1 }],
  ['open_web', '极速联系', { contact_btn_type: 5 }],
  ['native_show_tagged_dialog', '前端', { group_name: '前端' }],
])('a host without %s says where %s goes on', async (method, name, applicant) => {
  const page = await openApplicant(applicant, {}, [method])
  fireEvent.click(await page.findByText(name))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('请在栖栖客户端中打开')
})

// The dialog brings no words of its own, so the text has to come from error_msg, and the code
// alone decides the button: 202 offers to go on, 201 only to close.
test.each([
  [202, '确认使用'],
  [201, '我知道了'],
])('a chat that is refused with %i and an empty dialog says why, and what the button does', async (code, button) => {
  const data = { dc_limited_code: code, dc_limit_dialog: {} }
  const getDirectChat = { result: 'error', error_code: 1, error_msg: '今日沟通次数已用完', data }
  const page = await openApplicant({ contact_btn_type: 4 }, { getDirectChat })
  fireEvent.click(await page.findByText('立即沟通'))
  await page.findByText('今日沟通次数已用完')
  await page.findByText(button)
})

// The first tip has nothing to show; the second has a title, but the host lacks the dialog for it.
// Either way the chat with mid 5 must open.
test.each([
  [{}, []],
  [{ title: '沟通小贴士' }, ['dialog_v5_a']],
])('a tip that cannot be shown, %j, keeps no chat closed', async (tips_dialog, without) => {
  const getDirectChat = { result: 'ok', mid: 5, tips_dialog }
  const page = await openApplicant({ contact_btn_type: 4 }, { getDirectChat }, without)
  fireEvent.click(await page.findByText('立即沟通'))
  await expect.poll(() => page.host.pages.front?.target).toMatch(/messagebox\?id=1501&mid=5/)
})

// The one entry has a time but tells of no move, so the sheet must treat it like an empty list.
test('where nothing is new about somebody, the sheet of moves says so', async () => {
  const moves = { 'dynamic/detail': { result: 'ok', data: { list: [{ uptime: '昨天' }] } } }
  const page = await openApplicant({ is_job_hunting_dynamic: 1 }, moves)
  fireEvent.click(await page.findByText('近期有动向 ›'))
  await page.findByText('近期没有新动向')
})

/**
 * Hands the store over only after its first load has succeeded, so a test may take dataList[0] at
 * once. The options go to the host.
 */
async function openStore(options: object = {}) {
  const host = startHost({ account, ...options })
  const store = new WorkbenchStore()
  store.open()
  await vi.waitFor(() => expect(store.loaderStatus).toBe('success'))
  return { host, store }
}

// The first page holds 20 of the 35, so the other 15 have to be loaded while people keep leaving
// the list.
test('however many applicants are passed, the others still come, and the count falls', async () => {
  const { store } = await openStore()
  const met = new Set<unknown>()
  while (store.dataList.length > 0) {
    const [talent] = store.dataList as [TalentItem]
    met.add(talent.uid)
    await processResume(talent, PASS_PRIMARY_FILTER)
    // The next round takes whoever is first, so the one who was decided on must be gone by then.
    await vi.waitFor(() => expect(store.dataList[0]).not.toBe(talent))
    // The list may be empty for a moment while a page is under way; without this wait the loop
    // could end too early.
    await vi.waitFor(() => expect(store.loadMoreStatus).not.toBe('loading'))
  }
  // The set holds each uid once, so 35 means that nobody was left out.
  expect(met.size).toBe(35)
  expect([store.total, store.applyResumeTotal]).toEqual([0, 0])
})

// Two cases with one applicant: first the server refuses, then news arrives with the same uid but
// another ejid. Neither may remove the card or change its rstatus.
test('an applicant stays when the server refuses the decision, and when it is about another application', async () => {
  const answer = (path: string, reply: unknown) =>
    path.includes('jobs_resume_process') ? { result: 'error', error_code: 1, error_msg: '请先完成认证' } : reply
  const { host, store } = await openStore({ answer })
  const [first] = store.dataList as [TalentItem]
  expect(await processResume(first, PASS_PRIMARY_FILTER)).toBe(false)
  await expect.poll(() => host.overlays.toast?.text).toBe('请先完成认证')
  resumeHandled.send({ uid: first.uid, ejid: 'job-1', ptype: 2 })
  // Nothing is expected to change, so the news needs time to take effect before the check means
  // anything.
  await hostRests()
  expect(store.dataList[0]).toBe(first)
  expect(first.rstatus).toBe(0)
})

// Without send_broadcast the news of the decision cannot come back through the host. The list must
// still drop the applicant, for which the poll waits longer than its usual second.
test('an applicant who has passed leaves also where the host hands on no news of it', async () => {
  const { store } = await openStore({ without: ['send_broadcast'] })
  const [first] = store.dataList as [TalentItem]
  await processResume(first, PASS_PRIMARY_FILTER)
  await expect.poll(() => store.dataList.includes(first), { timeout: 3000 }).toBe(false)
  expect(store.applyResumeTotal).toBe(34)
})

/**
 * Holds the real reply back for 20 ms, long enough for another request to overtake it.
 */
const late = (reply: unknown) => new Promise(resolve => setTimeout(resolve, 20, reply))
/**
 * Throws away the reply and reports a timeout in its place.
 */
const lost = () => ({ result: 'error', error_msg: '请求超时' })

test.each([
  ['comes late', late],
  ['is lost', lost],
])('nobody is missed when the next page is asked for while the answer to a decision %s', async (_, change) => {
  // Only the answer to the decision is changed; the pages of the list come as usual.
  const answer = (path: string, reply: unknown) => (path.includes('jobs_resume_process') ? change(reply) : reply)
  const { store } = await openStore({ answer })
  // Taken before the decision, since the first applicant may have left the list by the time it is
  // read again.
  const met = new Set(store.dataList.map(({ uid }) => uid))
  const decision = processResume(store.dataList[0] as TalentItem, PASS_PRIMARY_FILTER)
  // A lost answer is awaited first, so that the page is asked for after the failure. A late one is
  // still open when the page is asked for.
  if (change === lost) await decision
  await Promise.all([decision, store.pages.loadMore()])
  while (store.loadMoreStatus !== 'empty') await store.pages.loadMore()
  for (const { uid } of store.dataList) met.add(uid)
  // Were pages counted over those still undecided, one decision among the 20 shown would move the
  // 21st person up into the first page, and the second page would skip them. The set would then
  // hold 34.
  expect(met.size).toBe(35)
})

test('a decision on the web résumé lets the card leave, and counts those whom no page has shown yet', async () => {
  const page = await openPage('RecruiterIndex', { account })
  await page.findByText('待处理·35')
  // A size of 40 brings all 35 at once, so that somebody beyond the first page of 20 can be
  // picked.
  const { list = [] } = await fetchApplicants({ ...firstFilters.apply, page: 0, size: 40, project_id: 0 })
  // Does what the web résumé does: tells the server, then lets the host raise the news. The uid
  // travels as a string there, while the list may hold a number.
  const refuse = async ({ uid, ejid }: TalentItem) => {
    await workbenchGet('sdk/jobs/jobs_resume_process', { uid2: uid, ejid, mark_not_fit: 1 })
    const data = { uid: String(uid), ejid, ptype: 2 }
    page.host.raise('action.to.webview', { action: 'broadcast_process_resume_detail', data })
  }
  await refuse(list[0] as TalentItem)
  await page.findByText('待处理·34')
  expect(page.queryByText('林亦舒')).toBeNull()
  // The 31st applicant has no card yet, so there is nothing to remove, but the count must still
  // fall from 34 to 33.
  await refuse(list[30] as TalentItem)
  await page.findByText('待处理·33')
})

// Nothing is awaited between the choices, so answers for tabs already left may arrive while
// another one is in front.
test('of tabs chosen in haste the last one counts, and each keeps its own list', async () => {
  const { store } = await openStore()
  store.fetchDataReloadData({ rtype: 3 })
  store.selectTabClick('recommend')
  store.selectTabClick('interaction')
  store.fetchDataReloadData({ job_application_type: 3 })
  store.selectTabClick('apply')
  await vi.waitFor(() => expect(store.dataList.length).toBeGreaterThan(0))
  // Lets the overtaken answers arrive too; one that was put into the wrong list would show in the
  // next check.
  await hostRests()
  expect(new Set(store.dataList.map(({ rstatus }) => rstatus))).toEqual(new Set([3]))
  store.selectTabClick('interaction')
  // The filter chosen in this tab has outlived the visit to the other one.
  expect(store.filter).toEqual({ job_application_type: 3 })
})

// Both counts belong to the applicants, yet must follow the position while the recommendations are
// open.
test('the tabs count for the position that is chosen, whichever of them is open', async () => {
  const { store } = await openStore()
  store.selectTabClick('recommend')
  store.selectPositionClick(store.positionList[0])
  await vi.waitFor(() => expect([store.applyResumeTotal, store.badgeData.applyCount]).toEqual([7, 7]))
})

// After the reload there is no position, the filter is back at rtype 1 and the list holds one
// first page of 20.
test('with another team the workbench begins anew: what was chosen is not theirs', async () => {
  const { host, store } = await openStore()
  store.selectPositionClick(store.positionList[1])
  await store.fetchDataReloadData({ rtype: 3 })
  host.raise('action.to.webview', { action: 'job_rn_reload_workbench_data', data: {} })
  await vi.waitFor(() =>
    expect([store.selectPosition, store.filter.rtype, store.dataList.length]).toEqual([undefined, 1, 20]),
  )
})

// The ad stands before the fourth person, so three people get none. The mark of those seen before
// needs somebody after it: with 2 seen of 4 it follows the second, with 2 of 2 it is left out.
test.each<[people: number, hasAd: boolean, last_viewed: number, rows: unknown[]]>([
  [3, true, 0, [1, 2, 3]],
  [4, true, 0, [1, 2, 3, 'ad', 4]],
  [4, false, 2, [1, 2, 'lastSeen', 3, 4]],
  [2, false, 2, [1, 2]],
])('%i people, ad %s, %i seen before', (people, hasAd, last_viewed, rows) => {
  const dataList = Array.from({ length: people }, (_, at) => ({ uid: at + 1 }))
  const drawn = workbenchRows({ dataList, hasAd, last_viewed }).map(row => (typeof row === 'string' ? row : row.uid))
  expect(drawn).toEqual(['tabs', 'notices', ...rows])
})

// The page shows one tip at a time: the pointer to those who passed waits until the tip of the tab
// is closed.
test('where an applicant has gone is pointed at once the tip of the tab is closed', async () => {
  const page = await openPage('RecruiterIndex', { account })
  const tip = await page.findByText(/搬家到这里了/)
  fireEvent.click((await page.findAllByText('通过初筛'))[0] as HTMLElement)
  // The count proves that the decision has arrived; only then does the absence of the second tip
  // mean anything.
  await page.findByText('待处理·34')
  expect(page.queryByText(/在这里查看/)).toBeNull()
  // Looks for the button beside this tip only, as other things on the page may be closed by the
  // same label.
  fireEvent.click(within(tip.parentElement as HTMLElement).getByLabelText('关闭'))
  await page.findByText('通过初筛的候选人在这里查看')
  expect(page.queryByText(/点击切换/)).toBeNull()
})

test('without a position nobody is listed, and the first one is a tap away', async () => {
  const page = await openPage('RecruiterIndex', { account: 'newcomer' })
  fireEvent.click(await page.findByText('去发布'))
  await expect.poll(() => page.host.pages.front?.target).toBe('PublishJobForm')
})

// The reply lists nobody but sets is_show_import_enter, so the entrance must appear over an empty
// list as well.
test('the entrance to positions that are offered elsewhere is recorded by its own name', async () => {
  const answer = (path: string, reply: unknown) =>
    path.includes('ai/recommendation') ? { code: 0, data: { list: [], total: 0, is_show_import_enter: 1 } } : reply
  const page = await openPage('RecruiterIndex', { account, answer })
  fireEvent.click(await page.findByRole('tab', { name: /推荐/ }))
  fireEvent.click(await page.findByText('职位自动导入'))
  const names = () => page.host.log.entries.map(({ title }) => title)
  await expect.poll(names).toContain('recommend_list_move_job.import.click')
})

// Runs the shared checks on damaged replies against this page, opened with the answer function
// they supply.
testDamagedReplies(answer => openPage('RecruiterIndex', { account, answer }))
