/*
 * Checks the discount card, its modal and the stories carousel on pages opened with a hand-made
 * pay context, from what is pressed to the callbacks and texts that follow.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { type IOSPay, PayIOSContext } from '@/page/member/ios/PayIOSContext'
import { MemberTalkCarousel } from '@/page/member/upsell/MemberTalkCarousel'
import UpgradeBusinessVipCard from '@/page/member/upsell/UpgradeBusinessVipCard'

const inCentre = (element: React.ReactNode, pay: IOSPay = {}) => <PayIOSContext value={pay}>{element}</PayIOSContext>

test('who wins a discount buys at its price, which the server knows', async () => {
  const changeVisible = vi.fn()
  const setOfferList = vi.fn()
  const page = await openPage(
    inCentre(<UpgradeBusinessVipCard mem_card={{}} changeVisible={changeVisible} setOfferList={setOfferList} />),
  )
  fireEvent.click(await page.findByText('查看折扣'))
  // The countdown row is drawn once the end time has come back, so this text shows that the win
  // was answered.
  await page.findByText('折扣价于')
  passTime(1000)
  fireEvent.click(page.getByText('立即升级'))
  await expect.poll(() => changeVisible.mock.calls).toEqual([[true]])
  // `setOfferList` runs before `changeVisible`, so its call is there by now. The expected 15.92 is
  // 19.9 times 0.8.
  const [offers] = setOfferList.mock.calls[0] ?? []
  // A month of 19.9.
  expect(offers).toContainEqual(expect.objectContaining({ title: '1个月', cost: 15.92 }))
})

test('a discount that has ended asks anew once, however often the card is drawn', async () => {
  const initVipCenterDetail = vi.fn()
  // Drawn twice, this one element gives two cards with their own countdowns, both ended five
  // seconds ago; they share the set of handled ends.
  const card = <UpgradeBusinessVipCard mem_card={{ has_discount: 1, expire_time: Date.now() - 5000 }} />
  const page = await openPage(
    inCentre(
      <>
        {card}
        {card}
      </>,
      { initVipCenterDetail },
    ),
  )
  expect(await page.findAllByText('折扣价于00:00.0后失效')).toHaveLength(2)
  // The first tick comes after 100 ms and the reload 1000 ms later, so the poll needs more than
  // its default second.
  await expect.poll(() => initVipCenterDetail.mock.calls, { timeout: 3000 }).toHaveLength(1)
})

test('stories of members belong to the card in front; a kind without any has no heading', async () => {
  const page = await openPage(inCentre(<MemberTalkCarousel />, { ios_select_mem_info: { mem_id: 2 } }))
  await page.findByText(/三位采购负责人/)
  expect(page.queryByText(/两周拿到/)).toBeNull()
  const none = await openPage(inCentre(<MemberTalkCarousel cur_mem_id={8} />))
  // The heading is also absent before the stories are asked for, so the request must be seen in
  // the log first.
  await expect.poll(() => none.host.log.entries.some(({ title }) => title.endsWith('get_member_talk'))).toBe(true)
  expect(none.queryByText('会员成功案例')).toBeNull()
})
