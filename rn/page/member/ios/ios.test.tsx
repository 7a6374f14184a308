/*
 * Checks three things apart from each other: which offer the pay state puts in front after a run
 * of actions, on which platforms and versions the help entry shows, and how the choice to pay with
 * coins follows the balance. The first works on plain values through the reducer and its
 * selectors, the second opens a page, and the third renders the hook inside a context whose
 * balance the test changes.
 */
import { openPage } from '@test/openPage'
import { act, renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { expect, test } from 'vitest'
import { iosPayReducer, offerInFront, selectedCard } from '@/page/member/ios/iosPayReducer'
import { PayHelpEntry } from '@/page/member/ios/PayHelpEntry'
import { type IOSAction, type IOSPayState, PayIOSContext } from '@/page/member/ios/PayIOSContext'
import { useIsKelCoin } from '@/page/member/ios/useIsKelCoin'

const month = { cnt: 1, cost: 98, product_id: 'm1' }
const season = { cnt: 3, cost: 260, product_id: 'm3' }
const vip = { mem_id: 3, offer: [month, season] }
const sale = { mem_id: 8, offer: [{ cnt: 1, cost: 298, product_id: 's1' }] }

/**
 * Folds the actions in order over an empty state, so each case starts without cards, a choice or
 * packs.
 */
const after = (...actions: IOSAction[]) => actions.reduce(iosPayReducer, {} as IOSPayState)
const cards = (...mem_info: (typeof vip)[]): IOSAction => ({
  type: 'set-member-info-ios-v2',
  payload: { value: { mem_info } },
})
const pick = (value: object): IOSAction => ({ type: 'set-ios-select-offer', payload: { value } })
/**
 * The card has to be found first: without it `offerInFront` would fall back on
 * `ios_select_mem_info`, which stays unset until a card is chosen.
 */
const front = (state: IOSPayState) => offerInFront(state, selectedCard(state))

// A choice is matched again by `product_id` and `cnt`, so a reload that prices `m3` at 240 gives
// 240, not the 260 that was picked. Choosing another card clears the choice, which leaves `s1` as
// the first offer. The last case loads no packs, hence undefined rather than an offer of the card.
test.each([
  ['the first offer, until another is chosen', [cards(vip, sale)], month],
  ['the chosen one', [cards(vip, sale), pick(season)], season],
  [
    'never one of the card before',
    [cards(vip, sale), pick(season), { type: 'set-ios-select-mem-info', payload: { value: sale } }],
    sale.offer[0],
  ],
  [
    'the chosen one at the price that was loaded last',
    [cards(vip), pick(season), cards({ ...vip, offer: [month, { ...season, cost: 240 }] })],
    { ...season, cost: 240 },
  ],
  [
    'the first where the chosen one is sold no more',
    [cards(vip), pick(season), cards({ ...vip, offer: [month] })],
    month,
  ],
  [
    'what was there when loading anew fails',
    [cards(vip), { type: 'set-member-info-ios-v2', payload: { value: {} } }],
    month,
  ],
  [
    'nothing for a right without packs',
    [cards(vip), { type: 'set-ios-select-equity', payload: { value: { type: 'uh' } } }],
    undefined,
  ],
] as [string, IOSAction[], object | undefined][])('what is on sale: %s', (_what, actions, offer) => {
  expect(front(after(...actions))).toEqual(offer)
})

// The entry begins at 6.1.68 on iOS. 6.10.0 counts as later, because 10 is compared with 1 as a
// number.
test.each([
  ['ios', '6.1.67', 0],
  ['ios', '6.1.68', 1],
  ['ios', '6.10.0', 1],
  ['android', '6.8.0', 0],
] as const)('help with paying on %s %s: %i entry', async (platform, version, count) => {
  const page = await openPage(<PayHelpEntry />, { platform, version })
  expect(page.queryAllByText('支付帮助')).toHaveLength(count)
})

test('whether coins pay follows the balance, until the member decides and again after the next change', async () => {
  // The wrapper reads this variable at each render, so assigning it and calling `rerender` is what
  // changes the balance.
  let kel_coin_balance: number | undefined
  const wrapper = ({ children }: PropsWithChildren) => (
    <PayIOSContext value={{ kel_coin_balance }}>{children}</PayIOSContext>
  )
  const { result, rerender } = renderHook(useIsKelCoin, { wrapper })
  // Waits, because the hook sets the shared value in an effect after rendering.
  const paysWithCoins = (expected: boolean) => waitFor(() => expect(result.current.is_kel_coin_balance).toBe(expected))
  await paysWithCoins(false)
  kel_coin_balance = 1
  rerender()
  await paysWithCoins(true)
  await act(async () => void (await result.current.changeIsKelCoinBalance(false)))
  await paysWithCoins(false)
  // Both 1 and 8 are above zero, yet the effect runs again because it depends on the amount
  // itself, and so overrides the member's false.
  kel_coin_balance = 8
  rerender()
  await paysWithCoins(true)
})
