/*
 * Runs the membership centre and the page of recruiting rights against a simulated host, from the
 * tap to what the member sees. Helpers open a page, answer the payment sheet and gather announced
 * purchases; the tests then compare the toast, the host's log, the front page and that list.
 * Single replies are replaced through the answer switch to play failures, empty balances and late
 * answers.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { equityBought } from '@/core/events/equityBought'
import { membershipBought } from '@/core/events/membershipBought'

type Switches = NonNullable<Parameters<typeof openPage>[1]>

/**
 * Anchored at the start only, so it finds the pay button whatever price follows.
 */
const pay = /^立即支付/
/**
 * Log entries whose title ends with the given text, so a path before the name does not matter.
 */
const asked = ({ host }: OpenedPage, end: string) => host.log.entries.filter(({ title }) => title.endsWith(end))

/** What the phone's shop, or the sale of coins, comes to. */
async function answerShop({ host: { overlays } }: OpenedPage, text: string) {
  // Throwing makes waitFor try again until a sheet is shown; the message appears only if none
  // comes in time.
  const overlay = await waitFor(() => {
    const [overlay] = overlays.shown
    if (overlay?.kind !== 'sheet') throw new Error('Nobody asks for money')
    return overlay
  })
  // Closes with the handler of the option that bears the text; if there is no such option, the
  // sheet is cancelled instead.
  overlays.close(overlay, overlay.options.find(option => option.text === text)?.onPress ?? overlay.onCancel)
}

/**
 * Gathers memberships and rights in one list. It hears only what is announced after the call, so
 * it has to be called before the purchase.
 */
function countPurchases() {
  const bought: unknown[] = []
  membershipBought.hear(purchase => bought.push(purchase))
  equityBought.hear(purchase => bought.push(purchase))
  return bought
}

/**
 * The first tap follows the limited offer to its card, the second opens the sheet of offers for
 * it. The fr in the route is checked again after the purchase.
 */
async function openCentre(switches?: Switches) {
  const page = await openPage('VipCenter?fr=a/b', { platform: 'ios', ...switches })
  fireEvent.click(await page.findByText('去看看'))
  fireEvent.click(await page.findByText('开通VIP会员'))
  return page
}

test('another card brings its own benefits and offers; two taps buy the chosen one once', async () => {
  const page = await openCentre()
  const bought = countPurchases()
  page.getByText('专享 8 项特权')
  fireEvent.click(await page.findByText('3个月'))
  const button = page.getByText(pay)
  expect(button.textContent).toBe('立即支付 ￥264.6')
  fireEvent.click(button)
  // A second between the taps makes them two separate presses rather than one quick double tap;
  // still only one order may reach the shop.
  passTime(1000)
  fireEvent.click(button)
  await answerShop(page, '成功')
  await expect.poll(() => bought).toHaveLength(1)
  // Waits until the host is quiet, so that a second order would already be in the log when its
  // entries are compared.
  await hostRests()
  expect(asked(page, 'iap').map(({ detail }) => JSON.stringify(detail))).toEqual([
    expect.stringContaining('member_3_3_0_0'),
  ])
  expect(asked(page, 'buy_vip_success').map(({ detail }) => detail)).toEqual([
    { action: 'buy_vip_success', from: 'rn' },
  ])
  // After the purchase another page is in front, and it still carries the fr that the centre was
  // opened with.
  expect(page.host.pages.front).toMatchObject({ target: expect.stringMatching(/uh_memlist\?fr=a\/b$/) })
})

test('the page follows the card that comes to rest, and records it', async () => {
  const page = await openPage('VipCenter', { platform: 'ios' })
  let list = await page.findByText('结识更多同行，拓展商务人脉')
  // Climbs from the text to the nearest ancestor that scrolls sideways, which is the carousel.
  while (!/auto|scroll/.test(getComputedStyle(list).overflowX)) list = list.parentElement as HTMLElement
  list.scrollLeft = 702
  fireEvent.scroll(list)
  // The button title comes from the selected card, so this text shows that the selection has
  // followed the scroll.
  await page.findByText('开通招聘会员')
  expect(asked(page, 'member_vip_center').map(({ detail }) => detail)).toEqual([
    { target_type: 'member_show', mem_id: 5, select_cnt: 1, is_move: 1 },
  ])
})

test('a purchase that was cancelled is told, announced to nobody, and can be tried again', async () => {
  const page = await openCentre()
  const bought = countPurchases()
  fireEvent.click(await page.findByText(pay))
  // The sheet offers failure as an option of its own; the toast must tell it, and the button must
  // work again afterwards.
  await answerShop(page, '失败')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('支付失败，请稍后重试')
  passTime(1000)
  fireEvent.click(page.getByText(pay))
  await answerShop(page, '失败')
  await hostRests()
  expect(bought).toEqual([])
})

test('cards that did not come can be asked for again, as often as it takes', async () => {
  // Counts down only for requests of the cards, since && skips the decrement for other paths. With
  // 2, the first load and the first retry fail, and the second retry gets the real reply.
  let failures = 2
  const page = await openPage('VipCenter', {
    answer: (path, reply) => (path.includes('get_member_info_ios_v2') && failures-- > 0 ? { result: 'error' } : reply),
  })
  fireEvent.click(await page.findByText('点击重试'))
  passTime(1000)
  fireEvent.click(await page.findByText('点击重试'))
  await page.findByText('开通商务会员')
})

test('phones with other ways to pay open their own sheet for the card in front', async () => {
  // No platform is given, and the tap leads to the separate page, the branch of sell for phones
  // other than iOS.
  const page = await openPage('VipCenter?target_mem_id=5')
  fireEvent.click(await page.findByText('开通招聘会员'))
  const sheet = await page.openTop()
  await sheet.findByText('开通招聘会员')
})

test('a discount that was won holds there too, in a sheet over the page', async () => {
  const page = await openPage('VipCenter')
  fireEvent.click(await page.findByText('查看折扣'))
  passTime(1000)
  fireEvent.click(await page.findByText('立即升级'))
  // The transparency comes from overCaller in VipCenter.
  await expect.poll(() => page.host.pages.front).toMatchObject({ target: 'MemberPayPop', transparent: true })
  const sheet = await page.openTop()
  // Three months of 53.73.
  await sheet.findByText('¥42.98')
})

async function openRights(switches?: Switches) {
  // The list of purchases starts after the page is open, so nothing from the opening is counted.
  const page = await openPage('enterpriseRecruitmentMember', { platform: 'ios', ...switches })
  return { page, bought: countPurchases() }
}
const choose = async (page: OpenedPage, right: string) => fireEvent.click(await page.findByText(right))

test('coins that suffice to the last one buy a right: the sheet goes, and what is left is up to date', async () => {
  const { page, bought } = await openRights()
  await choose(page, '极速联系')
  await page.findByText('栖点余额：30栖点')
  fireEvent.click(await page.findByText('购买'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('购买成功')
  // The sheet has to be gone before the count is read, which then shows the new number of rights.
  await waitFor(() => expect(page.queryByText(/^为你推荐/)).toBeNull())
  await page.findByText('7')
  expect(bought).toEqual([{ equity_type: 'uh' }])
})

test('with too few coins the member buys some first, and then the right', async () => {
  const { page, bought } = await openRights()
  await choose(page, '立即沟通')
  fireEvent.click(await page.findByText('充值栖点'))
  await waitFor(() => expect(page.queryByText(/^为你推荐/)).toBeNull())
  await answerShop(page, '成功')
  await choose(page, '立即沟通')
  // Buying coins raised the balance from 30, as in the test above, by 100 to 130. It announces
  // nothing: the list stays empty until the right itself is bought.
  await page.findByText('栖点余额：130栖点')
  expect(bought).toEqual([])
  fireEvent.click(await page.findByText('购买'))
  await expect.poll(() => bought).toEqual([{ equity_type: 'dc' }])
})

test('without coins a phone that has no shop of its own sells the right in another sheet', async () => {
  const { page } = await openRights({
    platform: 'android',
    // Only the balance is replaced; the other replies pass through unchanged.
    answer: (path, reply) => (path.includes('kelcoin_balance') ? { result: 'ok', balance: 0 } : reply),
  })
  await choose(page, '极速联系')
  await page.findByText('￥30')
  // Several buttons may bear this label; the last in document order is taken.
  fireEvent.click(page.getAllByText('立即购买').at(-1) as HTMLElement)
  await expect.poll(() => page.host.pages.front?.target).toBe('MemberPayPop')
  const sheet = await page.openTop()
  await sheet.findByText('5次极速联系')
})

test('a purchase that has cost coins is bought, though its reply is lost', async () => {
  const { page, bought } = await openRights({
    // The answer switch receives the reply already made, so the purchase has taken its coins and
    // just the answer is turned into an error.
    answer: (path, reply) => (path.includes('purchase_equity') ? { result: 'error' } : reply),
  })
  await choose(page, '极速联系')
  fireEvent.click(await page.findByText('购买'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('购买成功')
  expect(bought).toEqual([{ equity_type: 'uh' }])
})

test('a reply that comes late leaves the sheet that was opened since', async () => {
  // Does nothing at first; once the purchase is asked for, it is replaced by a function that lets
  // the held answer go.
  let reply = () => {}
  const { page } = await openRights({
    answer: (path, answer) =>
      path.includes('purchase_equity') ? new Promise(resolve => (reply = () => resolve(answer))) : answer,
  })
  await choose(page, '极速联系')
  fireEvent.click(await page.findByText('购买'))
  // The text of the function contains "resolve" only after that replacement, so this waits until
  // the request is really held.
  await expect.poll(() => String(reply)).toContain('resolve')
  fireEvent.click(page.getAllByText('立即沟通')[0] as HTMLElement)
  await page.findByText('为你推荐立即沟通充值方案')
  reply()
  await expect.poll(() => page.host.overlays.toast?.text).toBe('购买成功')
  // Gives the late answer time to do harm; the line after it throws if the newer sheet was closed.
  await hostRests()
  page.getByText('为你推荐立即沟通充值方案')
})

testDamagedReplies(answer => openPage('VipCenter', { answer, platform: 'ios' }))
testDamagedReplies(answer => openPage('enterpriseRecruitmentMember', { answer, platform: 'ios' }))
