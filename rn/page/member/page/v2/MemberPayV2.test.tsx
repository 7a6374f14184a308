/*
 * Checks the newer sales page on two levels: first the pure functions that work out defaults and
 * cost, and the reducer, on a few small plans; then the whole page against a simulated host, with
 * prices, orders, switching of kinds, retries and answers that are held back or damaged.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { describe, expect, test } from 'vitest'
import { membershipBought } from '@/core/events/membershipBought'
import type { Plan } from '@/page/member/page/v2/newMember'
import {
  calcSelectedCost,
  emptySection,
  getDefaultPayType,
  getPlanAddonDefaults,
  paySectionReducer,
} from '@/page/member/page/v2/paySection'
import { newMemberPlans } from '../../../../../sandbox/world/newMemberPlans'

const open = (switches?: Parameters<typeof openPage>[1]) => openPage('MemberPayV2?target_mem_id=3&fr=test', switches)

/**
 * Add-on "b" has no cost, and "a" costs 0.1.
 */
const group = { visible: 1, offer_list: [{ offer_id: 'a', cost: 0.1 }, { offer_id: 'b' }] }
/**
 * The ids 1 and "1" are both there on purpose: number and text must not be taken for the same
 * plan.
 */
const plans: Plan[] = [
  { offer_id: 1, cost: 0.2, equity_offer: group, default_selected_offer_ids: ['a'], pay_type_list: [] },
  { offer_id: '1', cost: 9, equity_offer: { ...group, visible: 0 }, default_selected_offer_ids: ['a'] },
  { offer_id: 2, pay_type_list: [{ pay_type: 'wx_app' }, { pay_type: 'ali_app' }] },
  { offer_id: 3, pay_type_list: [{ pay_type: 'wx_app' }, { pay_type: 'balance' }] },
]

// Plan 1 costs 0.2 + 0.1 = 0.3, and toBe demands exactly that, though plain addition gives
// 0.30000000000000004. Plan "1" hides its group, so "a" is not chosen and 9 remains. Ali_app wins
// over a wx_app listed before it, and a plan without a cost, or none at all, comes to 0.
test.each([
  [1, ['a'], undefined, 0.3],
  ['1', [], undefined, 9],
  [2, [], 'ali_app', 0],
  [3, [], 'wx_app', 0],
  ['none', [], undefined, 0],
])('plan %j brings its add-ons, its way to pay and its cost', (id, addOns, payType, cost) => {
  const { equity_offer, selected_addon_ids } = getPlanAddonDefaults(plans, id)
  expect(selected_addon_ids).toEqual(addOns)
  expect(getDefaultPayType(plans, id)).toBe(payType)
  // The id "unknown" is added each time to show that an add-on the group lacks costs nothing.
  expect(calcSelectedCost(plans, equity_offer, id, [...selected_addon_ids, 'unknown'])).toBe(cost)
})

test('a selection that becomes empty waits for no price', () => {
  // The first plan is selected at once and a price is awaited; without plans no answer would ever
  // end that waiting, so the flag has to fall.
  const chosen = paySectionReducer(emptySection, { type: 'set-plan-list', payload: plans })
  expect(chosen).toMatchObject({ selected_plan_id: 1, calc_price_loading: true })
  expect(paySectionReducer(chosen, { type: 'set-plan-list', payload: [] })).toMatchObject({ calc_price_loading: false })
})

describe('the page', () => {
  test('sells what is chosen at the price beside it, once, and closes', async () => {
    const under = await open({
      answer: (path, reply) => (path.includes('get_memdeal_data') ? { result: 'ok', memdeal: { st: 1 } } : reply),
    })
    // The same page is opened a second time on top, so that the upper one can close and leave a
    // page beneath it.
    under.host.open('MemberPayV2?target_mem_id=3&fr=test')
    const page = await under.openTop()
    const bought: unknown[] = []
    membershipBought.hear(purchase => bought.push(purchase))
    // A year with ten unlocks.
    await page.findByText('立即支付 ￥832')
    fireEvent.click(page.getByRole('checkbox', { name: /极速联系/ }))
    // The added right raises the price by 19.99, from 832 to 851.99, and the order below must ask
    // for that same amount.
    fireEvent.click(await page.findByText('立即支付 ￥851.99'))
    const agree = await page.findByText('同意并继续')
    fireEvent.click(agree)
    // Two taps in a row, without time between them, may create one order only.
    fireEvent.click(agree)
    const { overlays, log, pages } = page.host
    const overlay = await waitFor(() => {
      const [overlay] = overlays.shown
      if (overlay?.kind !== 'sheet') throw new Error('Nobody asks for money')
      return overlay
    })
    overlays.close(overlay, overlay.options.find(({ text }) => text === '成功')?.onPress)
    await expect.poll(() => bought).toHaveLength(1)
    const orders = log.entries.filter(({ title }) => title.endsWith('create_order'))
    expect(orders).toHaveLength(1)
    expect(orders[0]).toMatchObject({ detail: { reply: { pay_type: 'ali_app', pay_info: { amount: 851.99 } } } })
    // Looks for the react_id, since the page beneath has the same address and would still be found
    // by it.
    await waitFor(() => expect(pages.pages.some(({ react_id }) => react_id === page.react_id)).toBe(false))
  })

  test('shows the price of the last choice, whatever order the answers come in', async () => {
    // Holds the answers to the price requests, one for each choice: the plan selected at first,
    // one month, and three months.
    const waiting: (() => void)[] = []
    const page = await open({
      answer: (path, reply) =>
        path.includes('calc_price') ? new Promise(answer => waiting.push(() => answer(reply))) : reply,
    })
    fireEvent.click(await page.findByText('1个月'))
    passTime(1000)
    fireEvent.click(page.getByText('3个月'))
    await expect.poll(() => waiting).toHaveLength(3)
    expect(page.getByText('正在计算价格…')).toBeTruthy()
    // The newest request is answered first and the oldest last; a page that simply took the latest
    // arrival would end with the price of the first plan.
    for (const answer of waiting.toReversed()) answer()
    await page.findByText('立即支付 ￥264.6')
  })

  test('another kind brings its own plans; until they are there, nobody buys', async () => {
    const page = await open()
    await page.findByText('立即支付 ￥832')
    fireEvent.click(await page.findByLabelText('VIP会员，切换会员'))
    fireEvent.click(await page.findByText('职业发展会员'))
    passTime(1000)
    fireEvent.click(page.getByText('确定'))
    // Read at once, without waiting: the old plans must be gone as soon as the new kind is
    // confirmed.
    expect(page.queryByText(/^立即支付/)).toBeNull()
    await page.findByText('立即支付 ￥592')
  })

  test("the phone's shop sells a plan alone, whatever the server would add to it", async () => {
    const page = await open({
      platform: 'ios',
      // The server still sends add-ons and ways to pay here, so their absence is the work of the
      // page. The price is 784 instead of 832, without the 48 for the ten unlocks.
      answer: (path, reply) => (path.includes('offer_info') ? { result: 'ok', offer_list: newMemberPlans(3) } : reply),
    })
    await page.findByText('立即支付 ￥784')
    expect([page.queryByText('加购权益'), page.queryByText('支付宝支付')]).toEqual([null, null])
  })

  test.each(['offer_info', 'member_list'])('without an answer to %s there is a way to ask again', async part => {
    let isBroken = true
    // Opened without target_mem_id, because with one the page would know its kind and could do
    // without the member list.
    const page = await openPage('MemberPayV2', {
      answer: (path, reply) => (path.includes(part) && isBroken ? { result: 'error' } : reply),
    })
    const retry = await page.findByText('点击重试')
    isBroken = false
    fireEvent.click(retry)
    await page.findByText('立即支付 ￥832')
  })

  testDamagedReplies(answer => open({ answer }))
})
