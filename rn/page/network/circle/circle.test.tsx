/*
 * Tests the pages of the friend circle through what the member sees, with replies that a test can
 * replace, delay or count by their path. The cases cover moving friends between tabs, searching,
 * changes told by a web page, and adding all recommended friends at once.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { circleChanged } from '@/page/network/circle/friendCircle'
import { getManagePageTabDataUrl, getManagePageTabEmptyBannerText } from '@/page/network/circle/manageTabs'

const open = (answer?: (path: string, reply: unknown) => unknown) =>
  openPage('AcquaintFriendManagePage', { account: 'paying', answer })

testDamagedReplies('anquaint_friends_list', open)
testDamagedReplies('recommend_anquaint_friends', answer =>
  openPage('RecommendAcquaintPage', { account: 'paying', answer }),
)

test('a tab that nobody knows asks for nothing and says nothing', () => {
  expect([getManagePageTabDataUrl('friends', 0), getManagePageTabEmptyBannerText('friends')]).toEqual(['', undefined])
})

test('whoever is moved stands in the other tabs at once, and keeps the place in this one', async () => {
  const page = await open()
  await page.findByText('裴照')
  const show = (name: string) => fireEvent.click(page.getByRole('tab', { name }))
  const timesSeen = (text: string) => expect.poll(() => page.queryAllByText(text).length)

  show('全部好友')
  for (const name of ['夏知秋', '冯既白']) {
    await page.findByText(name)
    // An added friend's button reads 已添加, which the exact match skips, so the first 添加 belongs to
    // the next friend.
    fireEvent.click(page.getAllByText('添加')[0] as HTMLElement)
    // Two, because the name stays in this tab and also appears in 好友圈, which loads anew after an
    // add.
    await timesSeen(name).toBe(2)
  }
  expect(page.getAllByText('已添加')).toHaveLength(2)

  show('好友圈')
  fireEvent.click(page.getAllByText('移出')[0] as HTMLElement)
  await page.findByText('已移出')
  // The row taken out stays in 好友圈 with its mark, while 全部好友 has loaded anew without it. The tab
  // 不关注 then brings the second one.
  await timesSeen('夏知秋').toBe(1)
  show('不关注')
  await timesSeen('夏知秋').toBe(2)
})

test('the last one taken out leaves an empty circle, with the way to fill it', async () => {
  const page = await openPage('AcquaintFriendManagePage')
  // Waiting for the number to drop keeps the next round from tapping the same button again.
  for (const left of [2, 1, 0]) {
    fireEvent.click((await page.findAllByText('移出'))[0] as HTMLElement)
    await expect.poll(() => page.queryAllByText('移出')).toHaveLength(left)
  }
  await page.findByText('好友圈暂无好友')
  fireEvent.click(page.getByText('去添加'))
  await page.findAllByText('添加')
})

test('of two searches the later one counts, whichever answer comes last', async () => {
  // Holds back the answer for the first word until the test lets it go, so that it comes after the
  // second.
  let release = () => {}
  const late = new Promise<void>(resolve => {
    release = resolve
  })
  const words: string[] = []
  const page = await open((path, reply) => {
    const word = new URLSearchParams(path.split('?')[1]).get('word')
    if (word) words.push(word)
    return word === '裴' ? late.then(() => reply) : reply
  })
  const field = await page.findByPlaceholderText('输入好友姓名')
  const type = (value: string) => fireEvent.change(field, { target: { value } })
  type('裴')
  await expect.poll(() => words).toEqual(['裴'])
  // The progress has to be gone at the end, although the first search was overtaken.
  const isWaiting = () => page.host.overlays.progress !== undefined
  await expect.poll(isWaiting).toBe(true)
  type('司')
  await expect.poll(() => page.queryByText('裴照')).toBeNull()
  await page.findByText('司徒文澜')
  await act(async () => release())
  expect(page.queryByText('裴照')).toBeNull()
  await expect.poll(isWaiting).toBe(false)
  type('')
  await page.findByText('裴照')
  // Clearing the field brings the list back without a request for an empty word.
  expect(words).toEqual(['裴', '司'])
})

test('whoever is taken out of the circle in a search is marked in the list too, in whatever kind their id comes', async () => {
  const friend = { id: 1030, name: '裴照', dist: 1 }
  const page = await open((path, reply) => {
    // The list gives the id as the number 1030, the search as the text '1030'. Only a comparison
    // that accepts both marks the row in the list.
    if (path.includes('anquaint_friends_list')) return { result: 'ok', contacts: [friend, { id: 1031, name: '司徒' }] }
    if (path.includes('search_acquaint')) return { result: 'ok', contacts: [{ ...friend, id: '1030' }] }
    return path.includes('change_acquaint') ? { result: 'ok' } : reply
  })
  const field = await page.findByPlaceholderText('输入好友姓名')
  fireEvent.change(field, { target: { value: '裴' } })
  // Once 司徒 is gone, the search result is on show and its 移出 is the only one to find.
  await expect.poll(() => page.queryByText('司徒')).toBeNull()
  fireEvent.click(await page.findByText('移出'))
  await page.findByText('已移出')
  fireEvent.change(field, { target: { value: '' } })
  await page.findByText('司徒')
  // One mark and not two: 司徒 stays as before.
  expect(page.getAllByText('已移出')).toHaveLength(1)
})

test.each([
  ['add', 1],
  ['remove', 0],
])('the circle loads anew when a web page tells "%s": %i times', async (oper, times) => {
  let asked = 0
  const page = await open((path, reply) => {
    if (path.includes('anquaint_friends_list')) asked += 1
    return reply
  })
  await page.findByText('司徒文澜')
  // Forgets the first load, so that only requests after the broadcast are counted.
  asked = 0
  circleChanged.send({ oper })
  // A count of 0 would hold at once, so the test has to wait before it looks, or a wrong refresh
  // would be missed.
  await hostAnswers()
  await expect.poll(() => asked).toBe(times)
})

test('all recommended friends come into the circle with one tap, but for those who are there', async () => {
  const page = await openPage('RecommendAcquaintPage', { account: 'paying' })
  fireEvent.click((await page.findAllByText('添加'))[0] as HTMLElement)
  // One friend was added singly before, and the button has to count only the 12 who remain.
  fireEvent.click(await page.findByText('一键添加 12 位好友'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('已添加 12 位好友')
})
