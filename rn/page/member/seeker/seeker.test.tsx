/*
 * Tests the order list, the order page and the ticket page by tapping on whole pages, with server
 * replies that a test can alter. `openDeals` opens the list, records the requests about orders and
 * hands out helpers for tapping and for reading the refunds sent. The tests compare what the
 * member sees with what was asked of the server, above all that a refund is not sent twice. At the
 * end each of the three pages is opened with damaged replies.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

type Switches = NonNullable<Parameters<typeof openPage>[1]>

/** The orders of a member, and what was asked of the server. */
async function openDeals({ answer = (_path, reply) => reply, ...switches }: Switches = {}) {
  // In the order of the requests, list requests included; the step is the last segment of the
  // path, and the fields are text because they come from the query.
  const asked: [step: string, fields: Record<string, string>][] = []
  const page = await openPage('JobPushDealListPage?fr=me', {
    ...switches,
    answer(path, reply) {
      const [address = '', query] = path.split('?')
      if (address.includes('/job_push_deal/')) {
        asked.push([address.split('/').at(-1) ?? '', Object.fromEntries(new URLSearchParams(query))])
      }
      // Runs after the request is recorded, so one whose answer throws still counts.
      return answer(path, reply)
    },
  })
  // The buttons exist only once the list has loaded, and `press` does not wait for them.
  await page.findByText('后端工程师')
  const refunds = () => asked.filter(([step]) => step === 'job_push_deal_apply_refund').map(([, fields]) => fields)
  // Several orders carry the same button, so `at` picks one: 0 is the first match, 1 the second.
  const press = (name: string, at = 0) => fireEvent.click(page.getAllByText(name)[at] as HTMLElement)
  return { page, asked, refunds, press }
}

const toastOf = ({ host }: OpenedPage) => host.overlays.toast?.text

test('who has somebody at work says why, in 50 characters, and gets the money back once', async () => {
  const { page, refunds, press } = await openDeals()
  press('申请退款')
  const reason = await page.findByLabelText('说说原因')
  fireEvent.change(reason, { target: { value: '久'.repeat(51) } })
  press('提交')
  await expect.poll(() => toastOf(page)).toBe('退款原因不能超过50个字')
  // Checked too early, the empty list below would prove nothing.
  await hostRests()
  expect(refunds()).toEqual([])

  fireEvent.change(reason, { target: { value: '久'.repeat(50) } })
  press('提交')
  // The second tap comes before the first is answered, so only one refund may be recorded.
  press('提交')
  await page.findByText('退款审核中')
  expect(refunds()).toMatchObject([{ deal_id: '1', refund_reason: '久'.repeat(50), reason_pic_fids: '', fr: 'me' }])
  await waitFor(() => expect(page.queryByLabelText('说说原因')).toBeNull())
})

test('an order for which nobody works yet is refunded at the tap, once for two taps', async () => {
  const { page, refunds, press } = await openDeals()
  press('申请退款', 1)
  press('申请退款', 1)
  await page.findByText('已退款')
  expect(refunds()).toMatchObject([{ deal_id: '2', refund_reason: '', reason_pic_fids: '' }])
  expect(page.queryByLabelText('说说原因')).toBeNull()
})

test('who taps again before the list knows of the refund gets no second one; a lost answer shows in the list', async () => {
  let isRefunded = false
  const held: (() => void)[] = []
  const { page, refunds, press } = await openDeals({
    answer(path, reply) {
      // The server has done it, and nobody hears so.
      if (path.includes('apply_refund') && isRefunded) throw new Error('lost')
      if (path.includes('apply_refund')) isRefunded = true
      // Holds back just the first list reply after the refund; once `held` has an entry, later
      // ones pass.
      const isLate = path.includes('page_info') && isRefunded && held.length === 0
      return isLate ? new Promise(resolve => held.push(() => resolve(reply))) : reply
    },
  })
  press('申请退款', 1)
  await expect.poll(() => held).toHaveLength(1)
  passTime(1000)
  // The refund is answered by now, so `underWay` no longer stops this tap. The order is still
  // noted as changed, though, and `takeDealStep` asks for the list anew instead of sending a
  // second refund.
  press('申请退款', 1)
  held[0]?.()
  await page.findByText('已退款')
  expect(refunds()).toHaveLength(1)

  // For this order the answer throws, so no success is ever reported; the refresh in the `catch`
  // of `takeDealStep` is what brings the new status to the list.
  press('申请退款')
  await page.findByLabelText('说说原因')
  press('提交')
  await page.findByText('退款审核中')
  expect(refunds()).toHaveLength(2)
})

test.each([
  [{ result: 'ok', ret: -1, err_msg: '内推人刚刚接单' }, '内推人刚刚接单'],
  [{ result: 'ok', ret: -1 }, '操作失败'],
])('who may not change the staff is told %j, and sees no form', async (refusal, words) => {
  const { page, press } = await openDeals({
    answer: (path, reply) => (path.includes('pre_change_u2') ? refusal : reply),
  })
  press('更换内推人')
  // The second case has no reason from the server, and `checkChange` names no text of its own, so
  // the general one appears.
  await expect.poll(() => toastOf(page)).toBe(words)
  await hostRests()
  expect(page.queryByLabelText('说说原因')).toBeNull()
})

test('a tab asks for its orders alone; what is done with one shows in the list behind', async () => {
  const { page, asked, press } = await openDeals()
  press('已关闭')
  await waitFor(() => expect(page.queryByText('后端工程师')).toBeNull())
  expect(asked.at(-1)?.[1]).toMatchObject({ tab_type: '4', page: '0', size: '10' })
  press('进行中')
  fireEvent.click(await page.findByText('后端工程师'))
  const order = await page.openTop()
  fireEvent.click(await order.findByText('确认完成'))
  fireEvent.click(order.getAllByText('确认完成').at(-1) as HTMLElement)
  await order.findByText('已完成')
  // The list behind is still on the tab for orders in progress, so a completed order has to leave
  // it.
  await waitFor(() => expect(page.queryByText('后端工程师')).toBeNull())
})

test('tickets are counted by what has become of them', async () => {
  const page = await openPage('ExposureTicketPage')
  await page.findByText('未使用 2')
  await page.findByText('今天 24:00 过期')
  expect(page.getByText('已使用 13')).toBeTruthy()
})

testDamagedReplies(answer => openPage('JobPushDealListPage', { answer }))
testDamagedReplies(answer => openPage('JobPushDealOrderPage?deal_id=4', { answer }))
testDamagedReplies(answer => openPage('ExposureTicketPage', { answer }))
