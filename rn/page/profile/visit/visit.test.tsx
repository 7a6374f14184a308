/*
 * Runs the visitor list against a host whose replies and events the tests steer, and checks what
 * the viewer sees, which pages open and which requests go out. Most tests open the whole page, tap
 * buttons found by their labels and wait for the outcome. Two drive VisitHistoryStore directly to
 * pin down how replies merge, and the last ones check plain functions. Where timing matters, a
 * reply is held back or the clock is moved by hand.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'
import { VisitHistoryStore } from '@/page/profile/visit/VisitHistoryStore'
import { VisitorUnlocks } from '@/page/profile/visit/VisitorUnlocks'
import type { VisitRecord } from '@/page/profile/visit/VisitRecord'
import { formatIncreaseCount, formatVisitorCount, parseTitleCount } from '@/page/profile/visit/visitorCounts'
import { experimentLayout, invisibleText } from '@/page/profile/visit/visitorRules'

/**
 * Counts the unlock buttons by their label. It gives an empty array when none is left, so a test
 * can compare lengths.
 */
const locked = (page: OpenedPage) => page.queryAllByRole('button', { name: '解锁' })
const unlockFirst = (page: OpenedPage) => fireEvent.click(locked(page)[0] as HTMLElement)

test('the last unlock shows a visitor, the next tap leads to the shop, and a membership shows all', async () => {
  const page = await openPage('NewVisitHistoryView')
  await page.findByText('贺**')
  const before = locked(page).length
  // Only the unlocked card may be drawn anew. A higher count means that a change to one record
  // redraws its neighbours.
  const drawn = await countRenders(async () => {
    unlockFirst(page)
    await waitFor(() => expect(locked(page)).toHaveLength(before - 1))
  })
  expect(drawn.VisitorCard).toBe(1)
  // The first unlock stays on the list. A second page here would mean that the tap went to the
  // shop although an unlock was left.
  expect(page.host.pages.pages).toHaveLength(1)

  unlockFirst(page)
  await waitFor(() => expect(page.host.pages.front?.target).toMatch(/uh_memlist\?fr=visitor_history_lock$/))
  // The purchase comes before the event, since the event merely makes the list ask again. In the
  // other order the new reply could still lack the membership.
  await kel_get('bizmember/buy/membership', null, AppConfig.node)
  page.host.raise('action.to.webview', { action: 'buy_vip_success', data: {} })
  await page.findByText('贺知遥')
  expect(locked(page)).toHaveLength(0)
})

test.each(['@@BuyVisitEquitySuccess', '@@BuyEquitySuccess'])(
  'unlocks that are bought are asked for anew: %s',
  async action => {
    const page = await openPage('NewVisitHistoryView')
    await page.findByText('贺**')
    const asked = () => page.host.log.entries.filter(({ title }) => title.endsWith('visit_history')).length
    // Taken after the first load, so that a rise can come only from a later request.
    const before = asked()
    // The listener for general packs reacts to no other equity_type than search_unlock.
    page.host.raise('action.to.webview', { action, data: { equity_type: 'search_unlock' } })
    await waitFor(() => expect(asked()).toBeGreaterThan(before))
  },
)

test('a card and its button spend one unlock between them', async () => {
  const page = await openPage('NewVisitHistoryView', { account: 'newcomer' })
  const [face] = await page.findAllByLabelText('未解锁的访客')
  const before = locked(page).length
  // Both taps happen before any wait, so the second one falls while the first unlock is still
  // under way.
  unlockFirst(page)
  fireEvent.click(face as HTMLElement)
  await waitFor(() => expect(locked(page)).toHaveLength(before - 1))
  // The shorter list alone would not show a double spend, so the requests are counted too.
  expect(page.host.log.entries.filter(({ title }) => title.endsWith('search_unlock/consume'))).toHaveLength(1)
})

test('who taps again because an unlock takes its time asks nobody to be friends', async () => {
  let unlock: (() => void) | undefined
  const page = await openPage('NewVisitHistoryView', {
    // Holds the answer to the unlock until the test calls unlock, and lets other replies through.
    answer: (path, reply) =>
      path.includes('search_unlock') ? new Promise(answer => (unlock = () => answer(reply))) : reply,
  })
  await page.findByText('贺**')
  const [button] = locked(page)
  fireEvent.click(button as HTMLElement)
  // The request must have reached the host first, or unlock would still be undefined and the
  // optional call below would do nothing.
  await expect.poll(() => unlock).toBeDefined()
  passTime(2000)
  unlock?.()
  // The same element changes its meaning under the finger: it unlocked a moment ago and now would
  // send a friend request.
  await waitFor(() => expect(button?.textContent).toBe('加好友'))
  fireEvent.click(button as HTMLElement)
  // Gives a request that was wrongly sent the time to show up before the label is checked again.
  await hostRests()
  expect(button?.textContent).toBe('加好友')
  // After another second the tap is taken as meant, and the friend request goes out.
  passTime(1000)
  fireEvent.click(button as HTMLElement)
  await waitFor(() => expect(button?.textContent).toBe('极速联系'))
})

test('a friend request of a visitor is accepted from the list, and then he can be written to', async () => {
  const page = await openPage('NewVisitHistoryView')
  fireEvent.click(await page.findByRole('button', { name: '通过' }))
  await waitFor(() => expect(page.queryByRole('button', { name: '通过' })).toBeNull())
  passTime(1000)
  fireEvent.click(page.getAllByRole('button', { name: '发消息' })[0] as HTMLElement)
  await waitFor(() => expect(page.host.pages.front?.target).toContain('messagebox'))
})

test('a friend request that is ignored on the profile is no longer offered in the list', async () => {
  const page = await openPage('NewVisitHistoryView')
  await page.findByRole('button', { name: '通过' })
  // The profile opens above the list, which stays mounted and hears of the answer by broadcast.
  page.host.open('ContactDetail?dstu=1011')
  fireEvent.click(await (await page.openTop()).findByText('忽略'))
  await waitFor(() => expect(page.queryByRole('button', { name: '通过' })).toBeNull())
})

test('a double tap on a face opens one profile', async () => {
  const page = await openPage('NewVisitHistoryView', { account: 'recruiter' })
  const face = await page.findByLabelText('贺知遥')
  for (const _tap of [1, 2]) fireEvent.click(face)
  await waitFor(() => expect(page.host.pages.front?.target).toBe('ContactDetail'))
  // The ping is counted as well as the page, because a throttle on navigation alone would still
  // let a double tap be tracked twice.
  expect(page.host.log.entries.filter(({ title }) => title.endsWith('visitor_flow.card.click'))).toHaveLength(1)
})

test('a membership that only the page knows of hides no visitors', async () => {
  const page = await openPage('NewVisitHistoryView', {
    account: 'recruiter',
    // Takes the viewer's card out of the list's reply, so the membership has to come from
    // elsewhere on the page.
    answer: (path, reply) => (path.includes('visit_history') ? { ...(reply as object), mycard: undefined } : reply),
  })
  await page.findByText('贺知遥')
  expect(page.queryByText('开通会员，查看全部访客')).toBeNull()
})

test('who visits unseen sees no visitors without a membership, until visits are seen again', async () => {
  // The answer reads this variable at each request, so changing it later changes the following
  // replies.
  let anonymous_visit = 1
  const page = await openPage('NewVisitHistoryView', {
    answer: (path, reply) =>
      path.includes('visit_history') ? { ...(reply as object), my_invisible: { anonymous_visit } } : reply,
  })
  await page.findByText('或关闭隐身模式')
  expect(page.queryByText('贺**')).toBeNull()
  // Set before the event is raised, so that a list which asks again gets the same news as the
  // event.
  anonymous_visit = 0
  page.host.raise('action.to.webview', { action: 'broadcast_update_user_conf', data: { anonymous_visit } })
  await page.findByText('贺**')
})

test('pages of visitors: repeats fold, and a first page clears what it does not say', () => {
  const store = new VisitHistoryStore({ FrVisitHistory: 1 }, new VisitorUnlocks())
  const docs = (...ids: number[]) => ids.map(id => ({ id, card: { id } }))
  const ids = () => store.docs.map(({ id }) => id)
  const visitor_unlock_info = { equity_left: 1 }
  store.mergeVisitHistoryReply({
    docs: docs(1, 2, 1),
    visit_history_tip: '新增 2 位访客',
    get_visitor_count: { total: 3 },
    visitor_unlock_info,
    more: 1,
  })
  // With true the reply is added as a further page: 1, 2 and 2, 3, 3 become 1, 2, 3. What this
  // page leaves out keeps its earlier value.
  store.mergeVisitHistoryReply({ docs: docs(2, 3, 3), more: 0 }, true)
  expect(ids()).toEqual([1, 2, 3])
  expect(store.blocks).toMatchObject({ visit_history_tip: '新增 2 位访客', get_visitor_count: { total: 3 } })
  expect(store.unlocks.visitorUnlockInfo).toBe(visitor_unlock_info)

  // Taking 2 from a balance of 1 stops at 0 and does not go below.
  store.unlocks.decrementVisitorUnlockEquityLeft(2)
  expect(store.unlocks.visitorUnlockInfo).toEqual({ equity_left: 0 })
  // Without true the reply counts as a first page: it replaces the records and clears the tip and
  // the unlocks, but the visitor count survives.
  store.mergeVisitHistoryReply({ docs: docs(4) })
  expect(ids()).toEqual([4])
  expect(store.blocks.visit_history_tip).toBeUndefined()
  expect(store.blocks.get_visitor_count).toEqual({ total: 3 })
  expect(store.unlocks.visitorUnlockInfo).toBeUndefined()
})

test('a refresh that began before a visitor was unlocked does not lock him again', async () => {
  let arrive: (() => void) | undefined
  const store = new VisitHistoryStore({ FrVisitHistory: 1 }, new VisitorUnlocks())
  startHost({
    answer: (path, reply) =>
      store.init && path.includes('visit_history')
        ? new Promise(resolve => {
            // This reply was made before the unlock, so it still carries the old lock when it
            // arrives.
            arrive = () => resolve(reply)
          })
        : reply,
  })
  await store.pages.load()
  const { id } = store.docs.find(({ lock }) => lock === 1) as VisitRecord
  const refreshed = store.pages.refresh()
  // The refresh has to be under way before the record changes, or there would be no race to test.
  await waitFor(() => expect(arrive).toBeDefined())
  store.updateDoc(id, { lock: 0 })
  arrive?.()
  await refreshed
  expect(store.docs.find(doc => doc.id === id)?.lock).toBe(0)
})

// The limit itself is not shortened. 10001 gives 1.0001 and reads 1.0w, while 20000 divides evenly
// and loses its decimal.
test.each([
  [9999, '9999'],
  [10_000, '10000'],
  [10_001, '1.0w'],
  ['12345', '1.2w'],
  [20_000, '2w'],
  [undefined, ''],
  ['abc', 'abc'],
])('%s visitors read %s', (count, shown) => expect(formatVisitorCount(count)).toBe(shown))

test('small rules of the list', () => {
  expect([1000, 1234, 3000].map(formatIncreaseCount)).toEqual(['1000', '1.2k', '3k'])
  expect(['新增 12 位访客', '新增12位访客', '新增位访客'].map(parseTitleCount)).toEqual([12, 12, 0])
  // Places count from 0, so place 2 is the third card and gets the other wording.
  expect([0, 1, 2, 3].map(place => invisibleText(true, true, place))).toEqual([
    '对TA隐身',
    '对TA隐身',
    '隐身访问',
    '对TA隐身',
  ])
  // Group 2 trades the banner for the fixed button, and group 4 drops both.
  expect(experimentLayout(2, true)).toEqual({
    showBuyVipBanner: false,
    showFixedButton: true,
    fixedButtonVariant: 'visitor_unlock',
  })
  expect(experimentLayout(4, true).showFixedButton).toBe(false)
})

testDamagedReplies('/profile/visit_history', answer => openPage('NewVisitHistoryView', { answer }))
