/*
 * Walks through the gift screens with accounts in different states, and reads from the log how
 * often the server was asked.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, pageOf, scrollTo } from './openApp'

test('received gifts load on while one scrolls, and each page that is seen is asked for once', async () => {
  const phone = await openPhone('GiftHistory', { account: 'paying' })
  const gifts = pageOf(phone, 'GiftHistory').getByLabel(/^一(朵|杯|块|团|枚)/)
  // The 23rd gift is reached only after further pages have loaded; three requests in all means
  // none was repeated.
  await scrollTo(phone, gifts.nth(22))
  const asked = await loggedAs(phone, 'kel-gift-history')
  expect(asked).toHaveLength(3)
  const seen = (await loggedAs(phone, 'my_recieve.gift_list')) ?? []
  expect(seen.length).toBeGreaterThan(0)
})

test('a gift that costs one coin too much: a cancelled top-up, one that is paid, and then the gift', async () => {
  const phone = await openPhone('GiftMallPage', { account: 'hiring' })
  const mall = pageOf(phone, 'GiftMallPage')
  // The balance tells each step: 9 coins are one short of the price of 10, the paid top-up makes
  // 69, and the gift leaves 59.
  await mall.getByText('9', { exact: true }).waitFor()
  await mall.getByText('一杯咖啡').click()
  await mall.getByText('购买', { exact: true }).click()
  await phone.getByText('立即充值').click()
  await phone.getByText('失败', { exact: true }).click()
  await phone.getByText('立即充值').click()
  await phone.getByText('成功', { exact: true }).click()
  await mall.getByText('69', { exact: true }).waitFor()
  // Two quick presses must buy one gift, as the single request below confirms.
  await mall.getByText('购买', { exact: true }).dblclick()
  await mall.getByText('59', { exact: true }).waitFor()
  expect(await loggedAs(phone, 'buy_gift')).toHaveLength(1)
})

test.each(['KelcoinRechargePage', 'KelcoinModal?min_balance=10', 'GrainWalletPage', 'GiftBag', 'GiftRankingPage'])(
  '%s is laid out as on the device',
  async screen => {
    const phone = await openPhone(screen)
    await phone
      .getByText(/60|栖粒余额|一朵玫瑰|贺知遥/)
      .last()
      .waitFor()
  },
)
