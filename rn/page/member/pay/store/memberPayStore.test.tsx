/*
 * Runs the pay store inside a rendered page against a fake host, mostly through dispatched actions
 * and the state that results. `openStore` mounts loaders under one store, and `openSale` adds a
 * host reply and waits until an offer of kind 3 is chosen. Loading is asynchronous, so tests wait
 * for its results, while plain actions can be checked straight after the dispatch. Offers are told
 * apart by their cost.
 */
import { passTime } from '@test/clock'
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { act, renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { useStore } from 'react-redux'
import { expect, test } from 'vitest'
import { OfferType } from '@/page/member/pay/model/offerKinds'
import { PayComType, PayMethod } from '@/page/member/pay/model/payTypes'
import { getEquityLeft } from '@/page/member/pay/store/isMemberInfo'
import { type MemberPayDispatch, type MemberPayState, priceInFront } from '@/page/member/pay/store/MemberPayState'
import { useMemberPayDispatch, withMemberPayStore } from '@/page/member/pay/store/memberPayStore'
import { refreshLoadData, useLoadData } from '@/page/member/pay/store/useLoadData'

const Wrapped = withMemberPayStore<PropsWithChildren<{ modal_id?: string }>>(({ children }) => children)

/**
 * Draws nothing and only starts the loading. The fixed `modal_id` gives the visibility record a
 * key that can be predicted, `here`.
 */
function Loader({ type }: { type: PayComType }) {
  useLoadData({ type, dispatch: useMemberPayDispatch(), modal_id: 'here' })
  return null
}

/** The store of a page with as many pay components as are named. */
function openStore(...types: PayComType[]) {
  // Made once, outside the wrapper: a component type created on each render would make React mount
  // the whole page anew.
  const InPage = inPage()
  const { result } = renderHook(() => useStore<MemberPayState>(), {
    wrapper: ({ children }) => (
      <InPage>
        <Wrapped>
          {types.map((type, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: some are of one kind
            <Loader key={place} type={type} />
          ))}
          {children}
        </Wrapped>
      </InPage>
    ),
  })
  // `act` lets React finish its updates before the next assertion. The state is read from the
  // store on each call to `state()`, so it is not tied to a render.
  const dispatch: MemberPayDispatch = action => act(() => result.current.dispatch(action as never))
  return { dispatch, state: () => result.current.getState() }
}

/**
 * One offer for each case: a lottery offer that gets filtered out, a renewing month, a plain
 * month, and a year with instalments. Tests refer to them by position, so their order matters.
 */
const offers = [
  { mem_id: 3, cnt: 1, cost: 1, is_fly_wheel_activity: 1 },
  { mem_id: 3, cnt: 1, cost: 19.9, is_auto_renew: 1 },
  { mem_id: 3, cnt: 1, cost: 30 },
  { mem_id: 3, cnt: 12, cost: 100, hb_fq_list: [{ hb_fq_num: 3 }] },
]
/**
 * The default index 2 points at the offer for 30 in the unfiltered list. Kind 2 has no default
 * index, so its first offer is taken. Fields in `more` replace those at the top level.
 */
const payInfo = (list: object[] = offers, more = {}) => ({
  result: 'ok',
  balance: 30,
  offerInfo: { offer_list: { 3: list, 2: [{ mem_id: 2, cnt: 1, cost: 9 }] }, offer_default_index: { 3: 2 } },
  ...more,
})

/**
 * `reply` is called anew for each request, so a test can change what a later load brings.
 */
async function openSale(reply: () => unknown = payInfo) {
  const { log } = startHost({ answer: (path, answer) => (path.includes('pay_h5_info') ? reply() : answer) })
  const store = openStore(PayComType.Package)
  // If the offers have not come yet, this finds an empty list and chooses nothing.
  // `SetOfferDefaultIndex` then makes the choice once they are loaded.
  store.dispatch({ type: 'SetMemId', payload: 3 })
  await waitFor(() => expect(store.state().select_offer_item.cost).toBeDefined())
  return { ...store, log }
}

// Index 2 has one lottery offer before it and becomes 1. In the filtered list 19.9, 30, 100 that
// is still the offer for 30.
test('the default index counts the offers of the lottery, which are not sold here', async () => {
  const { state, dispatch } = await openSale()
  expect(state().select_offer_item.cost).toBe(30)
  const choose = async (type: OfferType, cost: number, mem_id?: number) => {
    dispatch({ type: 'SetOfferItemByOfferType', payload: { type, mem_id } })
    await waitFor(() => expect(state().select_offer_item.cost).toBe(cost))
  }
  await choose(OfferType.MonthAndAutoRenew, 19.9)
  await choose(OfferType.Year, 100)
  // There is none: the default one.
  await choose(OfferType.HalfYear, 30)
  await choose(OfferType.Default, 9, 2)
})

// Reversed, the list is 30, 19.9, lottery. No lottery offer precedes index 2, so it stays 2, which
// is past the end of the two offers left, and the first one is taken.
test('where the default offer is one of the lottery, the first of the others is chosen', async () => {
  const { state } = await openSale(() => payInfo(offers.slice(0, 3).toReversed()))
  expect(state().select_offer_item.cost).toBe(30)
})

test('another kind brings an offer of its own, or none; a reload brings the new price', async () => {
  let list = offers
  const { state, dispatch } = await openSale(() => payInfo(list))
  list = offers.map(offer => ({ ...offer, cost: offer.cost + 5 }))
  // `askTogether` hands out the same answer for 300 ms, so the reload has to come later than that
  // to bring the new prices.
  passTime(1000)
  refreshLoadData.send({})
  await waitFor(() => expect(priceInFront(state())).toBe(35))
  // Only the offers of kind 3 went up by 5, so kind 2 still costs 9. Kind 8 has no list at all,
  // which leaves an empty offer without a price.
  dispatch({ type: 'SetMemId', payload: 2 })
  expect(priceInFront(state())).toBe(9)
  dispatch({ type: 'SetMemId', payload: 8 })
  expect(priceInFront(state())).toBeUndefined()
})

test('a method takes the money only for what it may; else the first one that does has its place', async () => {
  const { state, dispatch } = await openSale()
  const [, renewing, month, year] = offers as typeof offers & [object, object, object, object]
  // As much as it costs is not more.
  expect(state().pay_method_status[PayMethod.Balance]).toBe(false)
  // The balance has to be raised first. With 30 the check that follows each selection would put
  // Ali back at once.
  dispatch({ type: 'InitBalance', payload: 30.01 })
  dispatch({ type: 'SetSelectPayMethod', payload: PayMethod.Balance })
  expect(state().select_pay_method).toBe(PayMethod.Balance)
  // 30.01 does not cover 100, so the balance gives way to the first method allowed.
  dispatch({ type: 'SetOfferItem', payload: year })
  expect(state().select_pay_method).toBe(PayMethod.Ali)
  expect(state().pay_method_status[PayMethod.HuaBei]).toBe(true)
  dispatch({ type: 'SetOfferItem', payload: renewing })
  expect(state().pay_method_status).toMatchObject({ [PayMethod.Balance]: false, [PayMethod.Wx]: true })
  dispatch({ type: 'SetOfferItem', payload: month })
  // Identity is compared, not content: a check that changes nothing must return the same object.
  const before = state()
  dispatch({ type: 'CheckPayMethod' })
  expect(state()).toBe(before)
})

test('coupon, instalments and tick stay with the offer that they were for', async () => {
  const { state, dispatch } = await openSale()
  dispatch({ type: 'SetCouponList', payload: [{ id: 'a', discount: 5 }, { id: 'b', discount: 40 }, { id: 'c' }] })
  dispatch({ type: 'SetDefUseCoupon' })
  dispatch({ type: 'ChangeAgreementCheckStatus', payload: true })
  // The coupon of 40 beats the one of 5, and the one without a discount counts as 0. 30 less 40 is
  // held at 0.
  expect([state().select_coupon_info.id, priceInFront(state())]).toEqual(['b', 0])
  // The year drops the coupon, hence the full 100, but keeps the tick because it does not renew.
  // The renewing offer after it clears the tick.
  dispatch({ type: 'SetOfferItem', payload: offers[3] as object })
  expect([priceInFront(state()), state().is_agreement_checked]).toEqual([100, true])
  dispatch({ type: 'SetOfferItem', payload: offers[1] as object })
  expect(state().is_agreement_checked).toBe(false)
})

test('WeChat comes first where the server says so, after whoever waited for the offers has seen them', async () => {
  startHost({ answer: (path, reply) => (path.includes('pay_h5') ? payInfo(offers, { variables: wechat }) : reply) })
  const { dispatch, state } = openStore()
  dispatch({ type: 'SetMemId', payload: 3 })
  // No loader is mounted here, so this action alone starts the load. `onLoaded` runs before the
  // switch to WeChat, which is dispatched without being awaited, so the state it sees still has
  // Ali.
  const seen = await new Promise<MemberPayState>(onLoaded => dispatch({ type: 'RefreshData', payload: { onLoaded } }))
  expect(seen).toMatchObject({ balance: 30, select_pay_method: PayMethod.Ali })
  await waitFor(() => expect(state().select_pay_method).toBe(PayMethod.Wx))
})
/**
 * Read only when the test above runs, by which time the module has been evaluated.
 */
const wechat = { default_wechat_pay: '1' }

test('five components of a page ask for their offers once', async () => {
  const { log } = startHost()
  const { Package, ModalWithPackage, ModalWithMulti, PayButton } = PayComType
  const { state } = openStore(Package, ModalWithPackage, ModalWithMulti, Package, PayButton)
  await waitFor(() => expect(state().all_member_info.offer_list).toBeDefined())
  await waitFor(() => expect(state().equity_info.uh).toBeDefined())
  // Counted after both the offers and the packs have arrived, so that requests made while loading
  // are in the log.
  expect(log.entries.filter(({ title }) => title.endsWith('pay_h5_info'))).toHaveLength(1)
})

// In the first row the title is made of count and unit, as the given title is empty. The second
// has no count, which reads as 0, and takes its cost from `current_price`. The third names no
// right in `payment`, so nothing is sold and no modal opens.
test.each([
  [
    { payment: { equity_type: 'uh', cnt: 3, cost: 9 }, equity_info: { title: '', unit: '次' } },
    { title: '3次', cnt: 3, cost: 9 },
  ],
  [
    { payment: { equity_type: 'uh' }, equity_info: { unit: '次', current_price: 5 } },
    { title: '0次', cost: 5 },
  ],
  [{ payment: {}, equity_info: { title: '极速联系' } }, undefined],
])('the member centre that offers %j sells %j', async (popup, item) => {
  startHost({
    answer: (path, reply) => (path.includes('center_popup') ? { result: 'ok', show_popup: 1, ...popup } : reply),
  })
  const { state } = openStore(PayComType.ModalWithSingleEquity)
  // The third row has no pack to wait for, so the arrival of the popup marks the point at which
  // visibility can be judged.
  await waitFor(() => expect(state().vip_center_popup).not.toBeNull())
  if (item) await waitFor(() => expect(state().select_equity_item).toMatchObject(item))
  expect(state().pay_com_visible).toEqual(item ? { here: true } : {})
})

// A failing host must still lead to a number, 0. Without a kind of right the function returns an
// empty record before it asks anything.
test('of a right that nobody can be asked about nothing is left', async () => {
  startHost({ mood: 'failing' })
  expect(await getEquityLeft({ equity_type: 'uh' })).toMatchObject({ equity_left: 0 })
  expect(await getEquityLeft({})).toEqual({})
})

test('offers are sold though the remote variables are nothing', async () => {
  const { state } = await openSale(() => payInfo(offers, { variables: null }))
  expect(state().select_offer_item).toMatchObject({ mem_id: 3 })
})
