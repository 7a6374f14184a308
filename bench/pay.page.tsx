/*
 * Measures what the pay pages cost in requests, in redraws and in things left behind after
 * closing. For the last of these, each redux store made is noted through a weak reference, and a
 * forced garbage collection shows which of them are still held. The other rows read the host's log
 * and the render counts. Each waits until the host rests, so late work is counted as well.
 */
import { setFlagsFromString } from 'node:v8'
import { runInNewContext } from 'node:vm'
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { DeviceEventEmitter } from 'react-native'
import { expect, vi } from 'vitest'
import { PayCom } from '@/page/member/pay/kind/PayCom'
import { PayComType } from '@/page/member/pay/model/payTypes'
import { row } from './row'

/**
 * Weak, so that the list itself does not keep a store alive.
 */
const stores: WeakRef<object>[] = []
vi.mock(import('redux'), async load => {
  const redux = await load()
  // Vitest lifts the mock above the imports, so its factory may run before the list exists; only
  // this inner function, called later, may touch it.
  const create = (...args: Parameters<typeof redux.legacy_createStore>) => {
    const store = redux.legacy_createStore(...args)
    stores.push(new WeakRef(store))
    return store
  }
  return { ...redux, legacy_createStore: create as typeof redux.legacy_createStore }
})

const requests = ({ host }: OpenedPage, path: string) =>
  host.log.entries.filter(({ kind, title }) => kind === 'request' && title.includes(path)).length

const { Package, ModalWithPackage, ModalWithMulti, PayButton, ModalWithEquity } = PayComType
const kinds = [Package, ModalWithPackage, ModalWithMulti, PayButton, ModalWithEquity]

row(
  `requests for offers and coupons, on a page with ${kinds.length} pay components`,
  async () => {
    const page = await openPage(kinds.map(type => <PayCom key={type} type={type} mem_id={3} equityType="addfr" />))
    await page.findByText(/^立即支付/)
    await hostRests()
    // The limit of 2 leaves room for one request of each kind for the whole page, where five
    // components on their own would make 10.
    return { app: requests(page, 'pay_h5_info') + requests(page, 'coupon_list'), bare: 2 * kinds.length }
  },
  2,
)

/** What a pay sheet is made of. */
const parts = [
  ...['PackageModal', 'PaySheet', 'OfferChoices', 'OfferList', 'OfferItemCard', 'SelectedOfferDesc', 'CouponRow'],
  ...['PayMethods', 'PayMethodRow', 'PayFoot', 'OfferPriceLine', 'BuyButton', 'MemberAgreementCheck'],
]

const countParts = async (change: () => unknown) => {
  const drawn = await countRenders(async () => {
    await change()
    await hostRests()
  })
  return parts.reduce((sum, part) => sum + (drawn[part] ?? 0), 0)
}

row(
  'parts of a pay sheet drawn for another offer, and for the sheet',
  async () => {
    let page: OpenedPage | undefined
    // Goes first, because it also opens the sheet that the click below needs.
    const bare = await countParts(async () => {
      page = await openPage('MemberPayPop?target_mem_id=3', {
        answer: (path, reply) => (path.includes('coupon_list') ? { result: 'ok', coupons: [] } : reply),
      })
      await page.findByText(/^立即支付/)
    })
    const other = await page?.findByText('6个月')
    return { app: await countParts(() => fireEvent.click(other as HTMLElement)), bare }
  },
  // Two tiles, the description, the price and the button that says it; and the offer has coupons of its own.
  6,
)

const pages = 20

row(
  `stores, listeners and timers left by ${pages} pay pages`,
  async () => {
    const under = await openPage(null)
    // V8 gives gc only to contexts made after the flag is set, so it is taken from a fresh one.
    setFlagsFromString('--expose-gc')
    const collect = runInNewContext('gc') as () => void
    const openAndClose = async () => {
      under.host.open('MemberPayPop?target_mem_id=3')
      const sheet = await under.openTop()
      // What a test has waited for is kept until its end: no part of the page may be among it.
      await expect.poll(() => sheet.queryAllByText(/^立即支付/).length).toBe(1)
      await hostRests()
      fireEvent.click(sheet.getByLabelText('关闭'))
      await expect.poll(() => under.host.pages.pages.length).toBe(1)
    }
    const count = async () => {
      await hostRests()
      collect()
      return (
        stores.filter(store => store.deref()).length +
        DeviceEventEmitter.listenerCount('action.to.webview') +
        process.getActiveResourcesInfo().filter(kind => kind === 'Timeout').length
      )
    }
    // A first round before the reading takes in whatever is made once and then kept, so only what
    // each further page adds is counted.
    await openAndClose()
    const before = await count()
    for (let page = 0; page < pages; page++) await openAndClose()
    // One listener left by each page would give 20 here, and the limit is 0.
    return { app: (await count()) - before, bare: pages }
  },
  0,
)
