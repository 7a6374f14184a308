/*
 * Opens four pages over one another as a member without a membership, buys one in either of two
 * ways, and expects all four to show it without being opened again. Each way to buy is a function
 * that gets the bottom page.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'

/** Pays in a sheet over the page in front. */
async function buyInSheet({ host, openTop }: OpenedPage) {
  host.open('MemberPayPop?target_mem_id=3')
  const sheet = await openTop()
  fireEvent.click(await sheet.findByRole('checkbox'))
  fireEvent.click(await sheet.findByText(/^立即支付/))
  // `waitFor` tries again as long as its callback throws, so the throw is what waits for the
  // payment sheet.
  const asked = await waitFor(() => {
    const [overlay] = host.overlays.shown
    if (overlay?.kind !== 'sheet') throw new Error('Nobody asks for money')
    return overlay
  })
  host.overlays.close(asked, asked.options[0]?.onPress)
}

/** The member centre on the web has sold it, in the phone's shop. */
async function buyOnWebPage({ host }: OpenedPage) {
  // The purchase is awaited before the event is raised, so pages that ask again on hearing it find
  // it made.
  await kel_get('bizmember/buy/membership', null, AppConfig.node)
  host.raise('action.to.webview', { action: 'member_iap_complete' })
}

test.each([
  ['in a sheet', buyInSheet],
  ['on a web page', buyOnWebPage],
])('a membership that is bought %s shows on every page that is open', async (_place, buy) => {
  const mine = await openPage('MinePage')
  const { host, openTop } = mine
  const openOver = (route: string) => {
    host.open(route)
    return openTop()
  }
  const profile = await openOver('ContactDetail?uid=1001&dstu=1001')
  const visitors = await openOver('NewVisitHistoryView')
  const people = await openOver('SearchListContact?search_type=contact&search_keyword=产品')
  await mine.findByText('立即开通')
  await profile.findByText('资料完善度')
  await visitors.findByText('贺**')
  await people.findByText('好友关系')
  // The page has drawn by now, as the text above was found, so a missing label means no membership
  // and not a slow load.
  expect(profile.queryByLabelText('VIP会员')).toBeNull()

  await buy(mine)
  passTime(1000)

  await mine.findByText('VIP会员 · 生效中')
  await profile.findByLabelText('VIP会员')
  await visitors.findByText('贺知遥')
  // Members choose the order, and reach more people.
  await people.findByText('排序方式')
  await people.findByText(/^会员搜索权益/)
})
