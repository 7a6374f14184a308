/*
 * Plays through unlocking people in search results, from the tap to the request and the changed
 * card. A small list component keeps the people in state and applies each unlock as the real
 * callbacks deliver it. The tests then read three traces: the host's log for requests and
 * tracking, its pages for where a tap led, and the rendered text. Time is moved by hand between
 * taps.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { applyListUpdate } from '@/core/util/lists'
import { unlockHighTalentFactory } from '@/page/member/unlockHighTalentFactory'
import { unlockProfile } from '@/page/member/unlockProfile'
import { SearchPersonCard } from '@/page/network/card/SearchPersonCard'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

type Page = Awaited<ReturnType<typeof openPage>>
/**
 * Matches the end of a log title and returns the details, so the length of the result is the
 * number of such calls.
 */
const named = ({ host }: Page, name: string) =>
  host.log.entries.filter(({ title }) => title.endsWith(name)).map(({ detail }) => detail)

/**
 * Given fields come last and replace the defaults, lock_style as a whole.
 */
const locked = (fields?: ContactCardData): ContactCardData => ({
  ...{ id: 1031, ktid: 'e-1031', name: '陆野', dist: 4, outofrel: true },
  lock_style: { type: 'search_oor_lock_v2', text: '解锁' },
  ...fields,
})
const equity = { high_talent_equity: { has_right: true, left_num: '3' } }
const hidden = (id: number): ContactCardData => ({
  ...{ id, ktid: `e-${id}`, name: `人${id}`, show_high_talent_block: 1, blur_name: true },
  ...equity,
})

/**
 * Updates start from the latest list in state, not from the one rendered, so unlocks that follow
 * closely do not undo one another.
 */
function Results({ people }: { people: ContactCardData[] }) {
  const [list, setList] = useState(people)
  return list.map((person, index) => (
    <SearchPersonCard
      key={person.id}
      item={person}
      index={index}
      sid="s1"
      searchText="产品"
      searchFr="webview#/search/contacts"
      onProfileUnlock={(unlock, token) => setList(list => applyListUpdate(list, unlock, unlockProfile, token))}
      onHighTalentUnlock={unlock => setList(list => applyListUpdate(list, unlock, unlockHighTalentFactory))}
    />
  ))
}

test('an unlock is spent once, however hastily one taps, and opens the person', async () => {
  const page = await openPage(<Results people={[locked()]} />)
  // Three taps, 300 ms apart, on the lock as well as the name: the guard has to hold across both
  // targets.
  for (const target of ['解锁', '陆野', '解锁']) {
    fireEvent.click(page.getByText(target))
    passTime(300)
  }
  await page.findByText('好友')
  expect(named(page, 'search_unlock/consume')).toHaveLength(1)
  expect(named(page, 'vip_center_entry')).toContainEqual(
    expect.objectContaining({ target_type: 'click', uid2: 'e-1031', fr: 'search_oor_2', query_word: '产品' }),
  )
  // Still the page it began with, so no tap led away to the membership page.
  expect(page.host.pages.pages).toHaveLength(1)
})

// For an expired answer no message is checked, hence the undefined reason.
test.each([
  ['expired', undefined],
  ['offline', '网络'],
  ['failing', '开小差'],
] as const)('a person stays locked when the answer is %s, and the member learns why', async (mood, reason) => {
  const page = await openPage(<Results people={[locked()]} />, { mood })
  fireEvent.click(page.getByText('解锁'))
  await waitFor(() => expect(named(page, 'search_unlock/consume')).toHaveLength(1))
  if (reason) await waitFor(() => expect(page.host.overlays.toast?.text).toContain(reason))
  expect(page.queryByText('好友')).toBeNull()
  // Lets a second go by, after which a new tap must send a second request: a failed try may not
  // block the card for good.
  passTime(1000)
  fireEvent.click(page.getByText('解锁'))
  await waitFor(() => expect(named(page, 'search_unlock/consume')).toHaveLength(2))
})

test('without an unlock left, or one that helps, a tap leads to where memberships are sold', async () => {
  // Its lock type differs from the first person's. Two taps on two cards make one consume request
  // in the end.
  const others = locked({ id: 1032, name: '夏知秋', lock_style: { type: 'default', text: '查看资料' } })
  const page = await openPage(<Results people={[locked(), others]} />, { account: 'lapsed' })
  for (const [name, number] of [
    ['陆野', 1],
    ['夏知秋', 2],
  ] as const) {
    fireEvent.click(page.getByText(name))
    // The stack starts with one page and grows by one per tap, to 2 and then 3.
    await waitFor(() => expect(page.host.pages.pages).toHaveLength(number + 1))
    expect(page.host.pages.front?.target).toContain('uh_memlist?tpl=show&fr=search_oor_2')
    passTime(1000)
  }
  expect(named(page, 'search_unlock/consume')).toHaveLength(1)
  expect(page.getByText('解锁')).toBeTruthy()
})

// The lock's text differs from the usual one here, and the tap goes to the picture, found by its
// label.
test('the picture beside a lock leads to the member centre, and spends nothing', async () => {
  const lock_style = { type: 'search_oor_lock_v2', text: '查看资料' }
  const page = await openPage(<Results people={[locked({ lock_style })]} />)
  fireEvent.click(await page.findByLabelText('极速联系'))
  await waitFor(() => expect(page.host.pages.front?.target).toContain('fr=search_fast_contact_nomem'))
  expect(named(page, 'search_unlock/consume')).toEqual([])
})

test('somebody much sought after is opened from the sheet, and all others know how many unlocks are left', async () => {
  const page = await openPage(<Results people={[hidden(1031), hidden(1032)]} />, { account: 'paying' })
  // A blurred name must be absent from the text itself, not merely covered.
  expect(page.container.textContent).not.toContain('人1031')
  const [lock] = page.getAllByLabelText('已锁定')
  fireEvent.click(lock as HTMLElement)
  const ok = await page.findByText('马上解锁')
  expect(ok.textContent).toContain('本月剩余3次')
  // Both taps hit the same button with no time between them, yet one request may go out.
  for (const _tap of [1, 2]) fireEvent.click(ok)
  // The name differs from the one the sample was given, so it shows that data from the answer has
  // reached the card.
  await page.findByText('陆野')
  expect(named(page, 'high_talent_unlock')).toHaveLength(1)

  passTime(1000)
  // This query fails if it finds more than one match, so it also proves that the first card has
  // lost its lock. The count on the other card has gone from 3 to 2, although that person was not
  // the one unlocked.
  fireEvent.click(page.getByLabelText('已锁定'))
  expect((await page.findByText('马上解锁')).textContent).toContain('本月剩余2次')
})
