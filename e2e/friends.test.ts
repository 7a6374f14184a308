/*
 * Scrolls to the end of the friends' list and counts requests in the log: five for the friends,
 * but a single one for their order.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, scrollTo } from './openApp'

test('all friends come as the member scrolls, in an order that is asked for once', async () => {
  const phone = await openPhone('FriendsPage', { account: 'paying' })
  await phone.getByText('好友 25').waitFor()
  await scrollTo(phone, phone.getByText('- 我是有底线的 -'))
  expect(await phone.getByLabel('更多操作').count()).toBeGreaterThan(0)
  expect(await loggedAs(phone, 'network/friends')).toHaveLength(5)
  expect(await loggedAs(phone, 'sortFriends')).toHaveLength(1)
})
