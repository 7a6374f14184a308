/*
 * Drives the company notice page through a test host and checks what the member sees, what is
 * requested and what the host logs. The helper open gathers the query of each request for company
 * notices in asked, in order, so a test can compare the first with the next. The badge cases need
 * no page: they raise a host event and listen.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { CompanyNoticeBadge, type CompanyNoticeEntry } from '@/page/content/notice/company/CompanyNoticeBadge'

const path = '/company_msgs'

/** Opens the page, and notes what it asks for. */
async function open(switches: Parameters<typeof openPage>[1] = {}) {
  const asked: Record<string, string>[] = []
  const page = await openPage('CompanyNoticeList?fr=asking', {
    ...switches,
    answer(address, reply) {
      // Noted before the reply is chosen, so requests that fail count too.
      if (address.includes(path)) asked.push(fromQuery(address.split('?')[1] ?? ''))
      // A test's own answer goes first; where it gives none, the prepared reply stands.
      return switches.answer?.(address, reply) ?? reply
    },
  })
  return { ...page, asked }
}

/**
 * Entries whose detail is no array become empty text, so the matchers below can run over the whole
 * log.
 */
const opened = ({ host }: Awaited<ReturnType<typeof open>>) =>
  host.log.entries.map(({ detail }) => (Array.isArray(detail) ? String(detail[1]) : ''))

test('what is unread comes first and unfolds; the badge is cleared, and older ones follow on demand', async () => {
  const page = await open()
  fireEvent.click(await page.findByText('还有3条消息'))
  await expect.poll(() => page.getAllByLabelText('头像')).toHaveLength(6)
  expect(opened(page)).toContainEqual(expect.stringMatching(/clearbadge\?badges_type=company_tab&badges_uptime=\d+/))

  fireEvent.click(page.getByText('查看更早的通知'))
  await waitFor(() => expect(page.asked).toHaveLength(2))
  expect(page.asked[0]).toMatchObject({ fr: 'asking', enable_group: '1' })
  // The first request asks for unread notices, and fetchNoticeList then leaves out unread,
  // min_count and before_id.
  expect(page.asked[0]).not.toHaveProperty('unread')
  expect(page.asked[1]).toMatchObject({ unread: '0', min_count: '20', before_id: '89098' })
})

test('where nothing is unread, the older notices come by themselves; two quick taps open one', async () => {
  const page = await open({ account: 'paying' })
  const [notice] = await page.findAllByText('鹿栈数据')
  // The lists must be equally long, so exactly two requests went out: the first came back without
  // notices, and the second began with the latest, before_id 0.
  expect(page.asked).toMatchObject([{}, { unread: '0', before_id: '0' }])
  fireEvent.click(notice as HTMLElement)
  fireEvent.click(notice as HTMLElement)
  // The list itself and one opened page; a second tap that got through would make three.
  await waitFor(() => expect(page.host.pages.pages).toHaveLength(2))
  const clicks = page.host.log.entries.filter(({ title }) => title === 'company_notice_list')
  expect(clicks.at(-1)?.detail).toMatchObject({ action: 'notice_click', msg_id: '89100', type: '1' })
})

test.each([
  [
    { company_tab: 100, company_avatar: 'a' },
    { count: 100, text: '99+条消息通知', icon: 'a' },
  ],
  [{ company_tab: '99' }, { count: 99, text: '99条消息通知' }],
  [{}, { count: 0, text: '0条消息通知', icon: undefined }],
])('a badge of %j', (badge, entry) => {
  const host = startHost()
  const heard: CompanyNoticeEntry[] = []
  // Listens before the event is raised, since the expectation counts on hearing it.
  CompanyNoticeBadge.addBadgeChangeListener(entry => heard.push(entry))
  host.raise('push.badge.change', badge)
  // One entry in the expected list also proves that the listener was called once.
  expect(heard).toMatchObject([entry])
  expect(heard[0]?.click_pings).toEqual([expect.stringContaining(`action=click&notice_num=${entry.count}`)])
})

test('without a connection it says so', async () => {
  const page = await open({ mood: 'offline' })
  await page.findByText('网络连接失败，请检查网络')
})

testDamagedReplies(path, answer => openPage('CompanyNoticeList', { answer }))
