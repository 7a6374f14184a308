/*
 * Plays purchases in the pay sheet from the first tap to the end, against a simulated host.
 * openSheet opens the sheet from the NetworkElite page and returns the steps and observations that
 * the tests combine: agree, buy, answer, then what was asked, bought or told. Payment has two
 * sides, the overlay that asks for money and the server's word on the deal, and the tests set them
 * against each other.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { membershipBought } from '@/core/events/membershipBought'
import { AddFriendQuotaPopup } from '@/page/network/limit/AddFriendQuotaPopup'

type Switches = Parameters<typeof openPage>[1]

/**
 * Matches the start only, because the price follows in the same text, as in 立即支付 ￥764.
 */
const textOfButton = /^立即支付/

/** What comes of the other app that asks for the money. */
async function answerPayment({ overlays }: Awaited<ReturnType<typeof openPage>>['host'], text: string) {
  // The throw makes waitFor try again until the payment sheet is the first overlay shown.
  const overlay = await waitFor(() => {
    const [overlay] = overlays.shown
    if (overlay?.kind !== 'sheet') throw new Error('Nobody asks for money')
    return overlay
  })
  // A text that no option bears counts as cancelling, so a misspelt answer would not raise an
  // error here.
  overlays.close(overlay, overlay.options.find(option => option.text === text)?.onPress ?? overlay.onCancel)
}

async function openSheet(switches?: Switches) {
  const page = await openPage('NetworkElite', switches)
  fireEvent.click(await page.findByText('去开通'))
  const sheet = await page.openTop()
  const { host } = page
  const bought: unknown[] = []
  // Heard before any tap on the button, so the list holds each purchase from the start, and its
  // length shows whether one was announced twice.
  membershipBought.hear(purchase => bought.push(purchase))

  // Counts requests by the end of their logged title, so asked('to_pay') gives one entry for each
  // order sent.
  const asked = (end: string) => host.log.entries.filter(({ title }) => title.endsWith(end))
  const buy = async () => {
    fireEvent.click(await sheet.findByText(textOfButton))
    // Moves the clock on after the tap, so two calls in a row are two separate taps a second
    // apart.
    passTime(1000)
  }
  const agree = async () => void fireEvent.click(await sheet.findByRole('checkbox'))
  const answer = (text: string) => answerPayment(host, text)
  const isOpen = () => host.pages.pages.some(({ react_id }) => react_id === sheet.react_id)
  return { page, sheet, bought, asked, agree, buy, answer, isOpen, toast: () => host.overlays.toast?.text }
}

/** How the server thinks of every deal. */
const dealsAre = (st: number): Switches => ({
  // Replaces only the answer about the deal; every other path keeps its usual reply.
  answer: (path, reply) => (path.includes('get_memdeal_data') ? { result: 'ok', memdeal: { st } } : reply),
})

test('who pays gets what the button said, once; then the sheet goes, and the page behind it knows', async () => {
  const { page, sheet, bought, asked, agree, buy, answer, isOpen } = await openSheet()
  fireEvent.click(await sheet.findByText('12个月'))
  await agree()
  // With the best coupon of that offer.
  await sheet.findByText('立即支付 ￥764')
  await buy()
  // The second tap comes while the first payment is still unanswered, and must not send another
  // order.
  await buy()
  await answer('成功')
  await page.findByText('你已拥有优选人脉')
  await waitFor(() => expect(isOpen()).toBe(false))
  expect(bought).toHaveLength(1)
  expect(asked('to_pay')).toHaveLength(1)
  expect(asked('to_pay')[0]).toMatchObject({ detail: { reply: { pay_info: { subject: '12个月', amount: 764 } } } })
}, 30_000)

test('a payment that fails is told, buys nothing, and leaves the button live', async () => {
  const { sheet, bought, asked, agree, buy, answer, isOpen, toast } = await openSheet()
  await sheet.findByText(textOfButton)
  await agree()
  await buy()
  await answer('失败')
  await expect.poll(toast).toBe('支付失败，请稍后重试')
  await buy()
  // A second order proves that the button works again after the failure.
  await expect.poll(() => asked('to_pay')).toHaveLength(2)
  expect(bought).toEqual([])
  expect(isOpen()).toBe(true)
})

// The server's word outweighs that of the other app: with st 1 the purchase counts although 失败 was
// answered.
test('what the other app calls failed is bought when the server says so', async () => {
  const { sheet, bought, agree, buy, answer, isOpen, toast } = await openSheet(dealsAre(1))
  await sheet.findByText(textOfButton)
  await agree()
  await buy()
  await answer('失败')
  await expect.poll(() => bought).toHaveLength(1)
  await waitFor(() => expect(isOpen()).toBe(false))
  expect(toast()).toBe('购买成功')
})

test('a confirmation that never comes: nothing is called failed, and nobody pays twice', async () => {
  const { page, sheet, bought, asked, agree, buy, answer, isOpen, toast } = await openSheet(dealsAre(0))
  await sheet.findByText(textOfButton)
  await agree()
  await buy()
  await answer('成功')
  // The sheet must already be asking about the deal before the next tap; otherwise the test would
  // not reach the unconfirmed state.
  await expect.poll(() => asked('get_memdeal_data').length).toBeGreaterThan(0)
  await buy()
  fireEvent.click(sheet.getByLabelText('关闭'))
  await waitFor(() => expect(isOpen()).toBe(false))

  // A newly opened sheet must still know of the unconfirmed payment, so a tap there leaves the
  // count of orders at one.
  fireEvent.click(page.getByText('去开通'))
  const again = await page.openTop()
  fireEvent.click(await again.findByRole('checkbox'))
  fireEvent.click(await again.findByText(textOfButton))
  await hostRests()
  expect(asked('to_pay')).toHaveLength(1)
  // Neither a purchase nor a message: the outcome stays open as long as the deal is at st 0.
  expect([bought, toast()]).toEqual([[], undefined])
})

test('who pays after the sheet was closed has bought it all the same', async () => {
  const { sheet, bought, agree, buy, answer, isOpen, toast } = await openSheet(dealsAre(1))
  fireEvent.click(await sheet.findByText('微信支付'))
  await agree()
  await buy()
  // The payment has to be on show before the sheet is closed, or there would be nothing left to
  // answer afterwards.
  await waitFor(() => expect(sheet.host.overlays.shown).toHaveLength(1))
  fireEvent.click(sheet.getByLabelText('关闭'))
  await waitFor(() => expect(isOpen()).toBe(false))
  await answer('成功，消息迟到')
  await expect.poll(() => bought).toHaveLength(1)
  expect(toast()).toBe('购买成功')
})

test('without the tick the member is asked first, and goes on with one tap', async () => {
  const { sheet, asked, buy } = await openSheet()
  fireEvent.click(await sheet.findByText('连续包月'))
  await buy()
  await sheet.findByText('请阅读并同意《会员服务协议》和《自动续费协议》')
  // No order goes out before the agreement, and the one tap on 同意并继续 both agrees and sends it.
  expect(asked('to_pay')).toEqual([])
  fireEvent.click(sheet.getByText('同意并继续'))
  await expect.poll(() => asked('to_pay')).toHaveLength(1)
})

test('an order that finds the sheet closed asks nobody for money', async () => {
  let reply = () => {}
  const { page, sheet, agree, buy, asked } = await openSheet({
    // Holds back the answer to the order until reply is called, so the sheet can be closed in
    // between.
    answer: (path, answer) =>
      path.includes('to_pay') ? new Promise(resolve => (reply = () => resolve(answer))) : answer,
  })
  await sheet.findByText(textOfButton)
  await agree()
  await buy()
  // Waits until the order is under way: either it is in the log, or reply has been replaced by the
  // function whose source contains the word resolve. The empty function at the start does not
  // contain it.
  await expect.poll(() => asked('to_pay').length + Number(String(reply).includes('resolve'))).toBeGreaterThan(0)
  fireEvent.click(sheet.getByLabelText('关闭'))
  reply()
  await hostRests()
  expect(page.host.overlays.shown).toEqual([])
})

test('offers that did not come can be asked for again', async () => {
  // Read anew at each request, so setting it to false lets the retry through on the same page.
  let isBroken = true
  const { sheet } = await openSheet({
    answer: (path, reply) => (isBroken && path.includes('pay_h5_info') ? { result: 'error' } : reply),
  })
  const retry = await sheet.findByText('点击重试')
  isBroken = false
  fireEvent.click(retry)
  await sheet.findByText(textOfButton)
})

test('a pack of requests tops up the quota list that offers it', async () => {
  const page = await openPage(<AddFriendQuotaPopup visible onClose={() => {}} />, { account: 'paying' })
  const before = (await page.findByText(/^会员额度/)).textContent
  fireEvent.click(page.getByText('充值'))
  const sheet = await page.openTop()
  fireEvent.click(await sheet.findByText('50次加好友'))
  fireEvent.click(await sheet.findByRole('checkbox'))
  fireEvent.click(await sheet.findByText('立即支付 ￥45'))
  await answerPayment(page.host, '成功')
  await waitFor(() => expect(page.getByText(/^会员额度/).textContent).not.toBe(before))
  expect(before).toContain('60')
  // The quota of 60 grows by the 50 requests of the pack to 110.
  page.getByText(/^会员额度 110/)
})

testDamagedReplies(answer => openPage('MemberPayPop?target_mem_id=3', { answer }))
