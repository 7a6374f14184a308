/*
 * Checks how recommended people are closed, one by one and as a block. The first test runs
 * `useRecFriendCards` without a view and follows its list and its requests, the second taps the
 * drawn block, and the third closes the block on one page and opens another.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { RecFriendsBlock } from '@/page/network/people/RecFriendsBlock'
import { useRecFriendCards } from '@/page/network/people/useRecFriendCards'

/**
 * `friends(12, 10)` gives the uids 10 to 21. The `id` is the same for all, so only `rec_uid` tells
 * them apart.
 */
const friends = (count: number, first = 0) =>
  Array.from({ length: count }, (_, place) => ({ rec_uid: first + place, id: 1101, name: `人${first + place}` }))

test('whoever is closed makes room for others, who are asked for once ten are left, and does not come again', async () => {
  const asked: string[] = []
  await openPage(null, {
    answer(path) {
      asked.push(path)
      return { result: 'ok', style73: { rec_friend: [...friends(2), ...friends(12, 10)] } }
    },
  })
  const { result } = renderHook(() => useRecFriendCards(friends(12)))
  // Both calls use the `onCloseItem` of one render. They add up because the hook filters the list
  // it holds, not the one that was drawn.
  const close = (...uids: number[]) => act(async () => uids.forEach(result.current.onCloseItem))
  const shown = () => result.current.recFriendFeedsTop10.map(({ rec_uid }) => rec_uid)
  expect(shown()).toHaveLength(10)
  await close(0, 1)
  expect(shown()).toHaveLength(10)
  await close(2, 3)
  expect(shown()).toHaveLength(8)
  // Held are 4 to 11. The reply brings 0, 1 and 10 to 21, of which 12 to 21 are new, so 12 and 13
  // fill the two gaps and the closed 0 and 1 stay away.
  await expect.poll(shown).toEqual([4, 5, 6, 7, 8, 9, 10, 11, 12, 13])
  expect(asked).toHaveLength(1)
  expect(asked[0]).toMatch(/get_rec_friend_card.*[?&]page=2/)
})

test('a double tap closes one person, not the next one too', async () => {
  const page = await openPage(<RecFriendsBlock friends={friends(12)} from="test" />)
  const closeFirst = () => fireEvent.click(page.getAllByLabelText(/^不再推荐/)[0] as HTMLElement)
  // However slow the machine is.
  vi.useFakeTimers({ toFake: ['Date'] })
  closeFirst()
  closeFirst()
  expect(page.queryByText('人0')).toBeNull()
  expect(page.getByText('人1')).toBeTruthy()
})

test('the block that is closed stays away from the tab that is opened later', async () => {
  const page = await openPage('NetworkPage?isV7=0')
  fireEvent.click(await page.findByLabelText('七天内不再显示'))
  await expect.poll(() => page.queryByText('可能认识的人')).toBeNull()
  page.host.open('NetworkPage?isV7=0')
  const later = await page.openTop()
  const answers = () => page.host.log.entries.filter(({ title }) => title.includes('get_rec_friend_card'))
  // One request for each page opened: the later page has asked as well, and still shows no block.
  await expect.poll(answers).toHaveLength(2)
  await later.findByText('去看看')
  expect(later.queryByText('可能认识的人')).toBeNull()
})

testDamagedReplies('get_rec_friend_card', answer => openPage('NetworkPage?isV7=0', { answer }))
