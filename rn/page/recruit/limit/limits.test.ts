/*
 * Tests the two dialogs on publish limits and the requests for the take-down notice against a
 * simulated host. Dialogs appear some time after the call, so the tests wait for one, press a
 * button by its words and then look at what the host has opened.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { currentPage } from '@/core/page/currentPage'
import { fetchJobHoldNoticeState, markNoticeShown } from '@/page/recruit/limit/jobHoldNotice'
import { showJobHoldNoticeDialog, showJobPostLimitDialog } from '@/page/recruit/limit/jobPostLimit'

/**
 * Throws while no dialog is on top, which makes `vi.waitFor` try again until there is one. `press`
 * closes the dialog with the handler of the button that bears the text.
 */
function shownBy(host: ReturnType<typeof startHost>) {
  const top = host.overlays.shown.at(-1)
  if (top?.kind !== 'dialog') throw new Error('No dialog is shown')
  return { ...top, press: (text: string) => host.overlays.close(top, top.buttons.find(b => b.text === text)?.onPress) }
}
/**
 * Keeps the first two details of each entry, the address and the title of the web page.
 */
const opened = ({ log }: ReturnType<typeof startHost>) =>
  log.entries.filter(({ title }) => title === 'open_web').map(({ detail }) => (detail as string[]).slice(0, 2))

/**
 * `limited` is text here on purpose: the notice reads it as the number 1, so the dialog still
 * shows.
 */
const hold = { limited: '1', show_popup: 1 }

test('positions that will be taken down are told with the way to keep them', async () => {
  const host = startHost()
  const dot = vi.fn()
  const onConfirm = vi.fn()
  // Travels inside the notice. The options name no membership, so the records take it from there.
  const member = { mem_info: { mem_id: 5, mem_st: 2 } }
  expect(showJobHoldNoticeDialog({ job_hold_notice: { ...hold, ...member } }, { dot, ejid: 'job-1', onConfirm })).toBe(
    true,
  )
  await vi.waitFor(() => shownBy(host))
  const { title, message, press } = shownBy(host)
  expect([title, message]).toEqual(['职位下线提醒', expect.stringContaining('系统将于下线您当前的在招职位')])
  press('保留我的职位')
  await vi.waitFor(() =>
    expect(opened(host)).toEqual([[expect.stringMatching(/uh_memlist\?fr=job_hold_pop$/), '购买会员']]),
  )
  expect(onConfirm).toHaveBeenCalledOnce()
  const facts = { ejid: 'job-1', mem_id: 5, mem_st: 2 }
  // The showing is recorded first with action 0, then the answer with action 1, where area 2 is
  // the confirm button and 1 would be cancel.
  expect(dot.mock.calls).toMatchObject([
    ['job_close_pop_app', { ...facts, action: 0 }],
    ['job_close_pop_app', { ...facts, action: 1, area: 2 }],
  ])
})

test('the publish limit leads where the server says', async () => {
  const host = startHost()
  const notice = { limited: 1, jump_url: 'https://pay.example/list?a=1', is_mem_pop: 1 }
  expect(showJobPostLimitDialog({ job_post_limit: notice })).toBe(true)
  await vi.waitFor(() => shownBy(host))
  shownBy(host).press('升级会员')
  // The address has a query already, so `fr` and `is_mem_pop` join it with `&`. No `jump_title`
  // came, hence the usual title.
  const address = 'https://pay.example/list?a=1&fr=job_post_limit&is_mem_pop=1'
  await vi.waitFor(() => expect(opened(host)).toEqual([[address, '购买会员']]))
})

// Each of the first three breaks one condition of a take-down notice: the popup is off, `limited`
// is not 1, or the kind is another. The last has no reply at all, which counts as an empty one.
test.each([
  [showJobHoldNoticeDialog, { ...hold, show_popup: 0 }],
  [showJobHoldNoticeDialog, { ...hold, limited: 'yes' }],
  [showJobHoldNoticeDialog, { ...hold, limit_type: 'other' }],
  [showJobPostLimitDialog, { job_post_limit: { limited: 0 } }],
  [showJobPostLimitDialog, undefined],
])('%o shows nothing for %j', (show, reply) => {
  startHost()
  expect(show(reply)).toBe(false)
})

test('a take-down is told once, and nobody is kept by a server that is out of order', async () => {
  startHost({ account: 'lapsed' })
  const { auth_info } = currentPage
  const { job_hold_notice } = await fetchJobHoldNoticeState({ auth_info })
  expect(job_hold_notice).toMatchObject({ limited: 1 })
  markNoticeShown(job_hold_notice?.frequency_key, { auth_info })
  // `markNoticeShown` returns no promise to wait for, so the state is asked for again until the
  // server has counted the showing.
  await vi.waitFor(async () =>
    expect(await fetchJobHoldNoticeState({ auth_info })).toMatchObject({ job_hold_notice: { limited: 0 } }),
  )
  startHost({ mood: 'failing' })
  // The failed request is turned into an empty state instead of an error.
  expect(await fetchJobHoldNoticeState()).toEqual({})
})
