import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import type { ContactMethods } from '@/core/host/methods/ContactMethods'
import { friendSearch } from '@/page/network/ownFriends/friendSearch'
import { tellParted } from '@/page/network/relations'

testDamagedReplies('network/friends', answer => openPage('FriendsPage', { account: 'paying', answer }))
testDamagedReplies('friends_occupied', answer => openPage('FrontFriendsPage', { account: 'paying', answer }))

const everybody = { dtypes: '', rank: '' } as const

test('the first page fixes the order: nobody comes twice when it changes meanwhile', async () => {
  startHost({ account: 'paying' })
  const host: ContactMethods = NativeModules.KeltoNative
  // Taken out before it is replaced, since the replacement calls it. Reading it from `host` inside
  // would make the function call itself.
  const { sortFriends } = host
  let asked = 0
  host.sortFriends = (uids, rank, answer) => {
    asked += 1
    // Odd calls get the order as it is, even ones get it reversed. Were the host asked for each
    // page, page 1 would hold places 14 down to 5 of the 25, and places 5 to 9 would come a second
    // time.
    sortFriends(uids, rank, ids => answer(asked % 2 ? ids : ids.toReversed()))
  }
  const searchFriends = friendSearch()
  const pages = [
    await searchFriends(0, everybody),
    await searchFriends(1, everybody),
    await searchFriends(2, everybody),
  ]
  const entries = pages.flatMap(([{ list }]) => list)
  expect(entries.slice(0, 2).map(({ type }) => type)).toEqual(['companyEntry', 'frontFriends'])
  // Two blocks and 25 friends, each id once: anybody who came twice would make the set smaller.
  expect(new Set(entries.map(({ id }) => id)).size).toBe(2 + 25)
  // Pages end at 10, 20 and 30. The first two ends are below 25, the third is not.
  expect(pages.map(([{ remain }]) => remain)).toEqual([true, true, false])
  expect(asked).toBe(1)
})

test('a filter is asked for again once it has failed, or another list came between', async () => {
  let asked = 0
  startHost({
    account: 'paying',
    // Only the first request for kinds fails; other requests pass through and are not counted.
    answer: (path, reply) => {
      if (!path.includes('get_multi_d1_types')) return reply
      asked += 1
      return asked === 1 ? { result: 'error', error_msg: '服务开小差了' } : reply
    },
  })
  const colleagues = { dtypes: 'colleagues', rank: '' } as const
  const searchFriends = friendSearch()
  const found = async () => (await searchFriends(0, colleagues))[0].list.filter(({ type }) => !type).length
  // Page 0 drops the kept order, so each call gets as far as the remembered kinds. The first fails
  // and remembers nothing, the second asks again and finds 4, the third takes these from memory:
  // two requests for three calls.
  expect([await found(), await found(), await found()]).toEqual([0, 4, 4])
  expect(asked).toBe(2)
  await searchFriends(0, everybody)
  // The list of everybody has overwritten the remembered kinds, so `colleagues` is asked for a
  // third time. `asked` is read after the await before it, and so includes that request.
  expect([await found(), asked]).toEqual([4, 3])
})

test('whoever is no friend any more leaves the list, also when that is told before the list is there', async () => {
  let release = () => {}
  const late = new Promise<void>(resolve => {
    release = resolve
  })
  const page = await openPage('FriendsPage', {
    // Holds back only the friends' cards. The news of the parting therefore arrives while the page
    // has no friends yet, and must still count when they come.
    answer: (path, reply) => (path.includes('network/friends?') ? late.then(() => reply) : reply),
  })
  await act(async () => tellParted({ id: 1008 }))
  release()
  // Waiting for another friend first proves that the list is there; otherwise the absence checked
  // next would mean nothing.
  await page.findByText('谢闻川')
  expect(page.queryByText('唐小满')).toBeNull()

  fireEvent.click(page.getAllByLabelText('更多操作')[0] as HTMLElement)
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'sheet', options: [{ text: '解除好友' }] }])
})

test('friends wait for the block that stands above them: nobody moves under the finger', async () => {
  let release = () => {}
  const late = new Promise<void>(resolve => {
    release = resolve
  })
  let areFriendsHere = false
  const page = await openPage('FriendsPage', {
    account: 'paying',
    answer(path, reply) {
      // Notes that the friends were asked for, though their reply is let through at once. Only the
      // block's reply is held.
      areFriendsHere ||= path.includes('network/friends?')
      return path.includes('friends_high_cons') ? late.then(() => reply) : reply
    },
  })
  await expect.poll(() => areFriendsHere).toBe(true)
  // A request that was seen is not yet a reply on screen. Without this further wait, the row could
  // be missing for that reason alone.
  await hostAnswers()
  // The company row needs no data of its own, but it is an entry of the same list and waits with
  // the friends.
  expect(page.queryByText('按公司查看好友')).toBeNull()
  release()
  await page.findByText(/很多人都想认识/)
  page.getByText('按公司查看好友')
})

// One reply serves all four screens: it carries the same friend under `contacts` and
// `friends_occupied`, and `remain: 0` so that no page follows.
test.each([
  ['FriendsPage', '暂无好友'],
  ['FrontFriendsPage', '暂无热门好友'],
  ['RecommendAcquaintPage', '暂无可添加的好友'],
  ['AcquaintFriendManagePage', '好友圈暂无好友'],
])('%s says so when the last friend is none any more', async (screen, text) => {
  const friend = { id: 1008, name: '唐小满', dist: 1 }
  const page = await openPage(screen, {
    answer: (path, reply) =>
      /friends\?|friends_occupied\?|friends_list\?/.test(path)
        ? { result: 'ok', contacts: [friend], friends_occupied: [friend], remain: 0 }
        : reply,
  })
  await page.findAllByText(friend.name)
  // The text for an empty list must not be there beforehand, or finding it after the parting would
  // prove nothing.
  expect(page.queryByText(text)).toBeNull()
  await act(async () => tellParted({ id: friend.id }))
  await page.findByText(text)
  expect(page.queryByText(friend.name)).toBeNull()
})

test('a double tap on a way on is recorded once, and opens one page', async () => {
  const page = await openPage('FriendsPage')
  const entry = page.getByText('待处理请求')
  fireEvent.click(entry)
  fireEvent.click(entry)
  // Two pages: FriendsPage itself and the one that was opened.
  await expect.poll(() => page.host.pages.pages.length).toBe(2)
  expect(page.host.log.entries.filter(({ title }) => title.endsWith('icon.pending.click'))).toHaveLength(1)
})

// Without `sortFriends` the fetcher has no ids for everybody, so no friend is shown, and the
// footer offers the link to the host's list in place of the text for no friends.
test('a host that cannot sort friends lists them itself', async () => {
  const page = await openPage('FriendsPage', { without: ['sortFriends'] })
  fireEvent.click(await page.findByText('查看全部好友'))
  await expect.poll(() => page.host.pages.front?.target).toMatch(/^vornkelto:\/\/friends/)
})
