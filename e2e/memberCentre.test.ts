/*
 * Tests two pages around membership as iOS shows them. A card that is swiped to the front must
 * rest where the one before it stood, with prices that belong to it, and a right must open its
 * sheet.
 */
import { expect, test } from 'vitest'
import { openPhone, pageOf, placeOf } from './openApp'

test('the member centre: cards rest with room beside them, and the page follows the one in front', async () => {
  const phone = await openPhone('VipCenter', { platform: 'ios' })
  const page = pageOf(phone, 'VipCenter')
  const first = page.getByText('结识更多同行，拓展商务人脉')
  const { x } = await placeOf(first)
  // The wheel acts on what lies under the mouse, so the mouse has to be over the cards.
  await first.hover()
  await phone.mouse.wheel(360, 0)
  await page.getByText('开通VIP会员').click()
  expect((await placeOf(page.getByText('解锁高端人脉，精准找到想认识的人'))).x).toBeCloseTo(x, 0)
  await page.getByText('3个月').click()
  await page.getByText('立即支付 ￥264.6').waitFor()
})

test('rights for coins: the sheet of a right lies over its page', async () => {
  const phone = await openPhone('enterpriseRecruitmentMember', { platform: 'ios' })
  const page = pageOf(phone, 'enterpriseRecruitmentMember')
  await page.getByText('极速联系').click()
  await page.getByText('栖点余额：30栖点').waitFor()
})
