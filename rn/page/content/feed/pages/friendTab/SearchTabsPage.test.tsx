/*
 * Runs the whole page against a simulated host and checks when its tabs ask for a first page
 * again, and for what reason. Most tests open the page with openFriends, which forgets the initial
 * load, and then leave and return, bring news or raise host events. The reasons list is the main
 * measure: an empty one means that the return caused no reload. Other tests follow a post being
 * written, the empty list and damaged replies.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { writePost } from '@test/writePost'
import { act, fireEvent } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import * as config from '@/core/config/getContentConfig'
import * as requests from '@/page/post/actions/feedRequests'

const minute = 60_000

/** The page as the host shows it in its tab, and why it has asked for first pages since it stood there. */
async function openFriends(switches?: TestSwitches) {
  // An absence of 60 minutes exceeds these intervals and one of 1 minute does not; the visits
  // below are built on that.
  vi.spyOn(config, 'getContentConfig').mockResolvedValue({
    data: { foreground_refresh_interval: 1800, appear_refresh_interval: 1800 },
  })
  // The spy lets requests through and just records them.
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const page = await openPage('SearchTabsPage', switches)
  // Waits for posts on the screen, so this helper can't open a page whose list is empty.
  await page.findAllByLabelText('头像')
  // Later pages carry a truthy page and are left out.
  const reasons = () =>
    ask.mock.calls.flatMap(([{ page_tab, page, reason }]) => (page ? [] : [`${page_tab} ${reason}`]))
  await expect.poll(reasons).toEqual(['friends first_load'])
  // From here on, reasons holds just what comes after the first load.
  ask.mockClear()
  const sent = (name: string) => page.host.log.entries.filter(({ title }) => title === name).length
  return { ...page, reasons, sent }
}

type Friends = Awaited<ReturnType<typeof openFriends>>

/** Leaves for another page, and is back after so many minutes. */
async function visit({ host }: Friends, target: string, minutes: number) {
  // The fake clock moves Date along with the timers, so an hour away takes no real time. Real
  // timers must be back afterwards, because the polling in the tests waits on them.
  vi.useFakeTimers()
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))
  host.open(target)
  await pass(minutes * minute)
  host.pages.close()
  // Gives the return time to start its requests while the clock is still fake.
  await pass(1000)
  vi.useRealTimers()
}

const collection = 'CollectionList?id=1'

// A post never causes a reload, not even after an hour; for another page the length of the absence
// decides.
test.each<[string, target: string, minutes: number, reasons: string[]]>([
  ['a post, however long that was', 'FeedDetailPage?id=51301', 60, []],
  ['another page after an hour', collection, 60, ['friends foreground_refresh']],
  ['another page after a minute', collection, 1, []],
])('a return from %s', async (_, target, minutes, reasons) => {
  const page = await openFriends()
  await visit(page, target, minutes)
  expect(page.reasons()).toEqual(reasons)
})

test('a return refreshes also when it is told twice, and the one before, from a post, too late', async () => {
  const page = await openFriends()
  const tell = (tag: string) => {
    const data = JSON.stringify({ tag, react_id: page.react_id, background: true })
    page.host.raise('action.to.rn.lifecircle', { data })
  }
  // This message comes before the pause, so it belongs to an earlier return and must not excuse
  // the coming one. The second resume must not add a second reload.
  const from_page = { kt_page_name: 'feed_detail_page' }
  page.host.raise('action.to.webview', { action: 'global_info_changed', data: { from_page } })
  tell('onHostPause')
  passTime(60 * minute)
  tell('onHostResume')
  tell('onHostResume')
  await expect.poll(page.reasons).toEqual(['friends foreground_refresh'])
})

test('a return from a post uses up the absence: the next one counts for itself', async () => {
  const page = await openFriends()
  await visit(page, 'FeedDetailPage?id=51301', 60)
  // If the hour spent on the post still counted, this one minute would trigger a refresh.
  await visit(page, collection, 1)
  expect(page.reasons()).toEqual([])
})

/** The host counts something new of friends, until it is seen. */
function bringNews({ host }: Friends) {
  // A count of -1 is a dot, and the item has no text, so the bubble falls back to its standard
  // words. The event and getBadges must agree, because the tab badge is read from the host again
  // after the event.
  const badge = { badges: { item_703: { items: [{ count: -1 }] } } }
  NativeModules.KeltoNative.getBadges = (_: string, answer: (text: string) => void) => answer(JSON.stringify({ badge }))
  host.raise('push.badge.change', { badge })
}

test('news of friends are loaded when the member returns, and nothing else is', async () => {
  const page = await openFriends()
  const cards = page.sent('GET /open/feed/v6/top_card')
  bringNews(page)
  await visit(page, collection, 60)
  expect(page.reasons()).toEqual(['friends badge_refresh'])
  // An hour away would otherwise be a foreground refresh; the news take its place, and the top
  // card is not requested again.
  expect(page.sent('GET /open/feed/v6/top_card')).toBe(cards)
})

test('news of friends wait beside the other tab, and stand there when the member comes back to them', async () => {
  const page = await openFriends()
  const [friends, others] = page.getAllByRole('tab')
  fireEvent.click(others as Element)
  await expect.poll(page.reasons).toEqual(['discover_list first_load'])
  const seen = page.sent('update_opportunity_badge')
  bringNews(page)
  await page.findByText('好友有新动态')
  // A tap on the tab itself, not on the bubble, has to load the news, mark them as seen once and
  // remove the bubble.
  fireEvent.click(friends as Element)
  await expect.poll(page.reasons).toEqual(['discover_list first_load', 'friends badge_refresh'])
  expect(page.sent('update_opportunity_badge')).toBe(seen + 1)
  await expect.poll(() => page.queryByText('好友有新动态')).toBeNull()
})

test('whoever has another job by now has other friends to hear of', async () => {
  const page = await openFriends()
  page.host.raise('action.to.webview', { action: 'user_exp_changed', data: { id: 1 } })
  await visit(page, collection, 1)
  // The change of job forces a refresh that one minute away would not. The second visit shows that
  // it is used up.
  expect(page.reasons()).toEqual(['friends foreground_refresh'])
  await visit(page, collection, 1)
  expect(page.reasons()).toHaveLength(1)
})

test('a tab that loads its news first still follows the new job when the member returns once more', async () => {
  const page = await openFriends()
  const [friends, others] = page.getAllByRole('tab')
  fireEvent.click(others as Element)
  await expect.poll(page.reasons).toEqual(['discover_list first_load'])
  fireEvent.click(friends as Element)
  page.host.raise('action.to.webview', { action: 'user_exp_changed', data: { id: 1 } })
  bringNews(page)
  await visit(page, collection, 1)
  const first = ['discover_list first_load', 'discover_list foreground_refresh', 'friends badge_refresh']
  // Sorted, because the order in which the two tabs ask does not matter here.
  expect(page.reasons().toSorted()).toEqual(first)
  // Takes the news away, so that the next return can't be explained by them. The friends had
  // loaded for their news and still owe the refresh for the new job; the other tab has had its
  // own.
  NativeModules.KeltoNative.getBadges = (_: string, answer: (text: string) => void) => answer('{}')
  await visit(page, collection, 1)
  expect(page.reasons().slice(3)).toEqual(['friends foreground_refresh'])
})

test('of a second tap on the tab of the network hears only the page in front', async () => {
  const page = await openFriends()
  const tap = () =>
    page.host.raise('action.to.webview', { action: 'notify.rn.tab.refresh', data: { tag: 'contact_tab_refresh' } })
  await act(async () => {
    page.host.open(collection)
  })
  // With another page on top, the tap must not reach this one.
  await act(async () => tap())
  expect(page.reasons()).toEqual([])
  await act(async () => {
    page.host.pages.close()
  })
  await act(async () => tap())
  expect(page.reasons()).toEqual(['friends foreground_refresh'])
})

test('what the member writes to friends stands on top while it is on its way, and afterwards', async () => {
  const page = await openFriends()
  const text = '今天第一次用新版本。'
  await writePost(page.host, { text, hash: '7', target: 'publish_friend_feed' })
  await page.findByText(/^正在发布/)
  // getByText throws when nothing matches, so this line is a check in itself, as is the last one.
  page.getByText(text)
  await expect.poll(() => page.queryByText(/^正在发布/)).toBeNull()
  page.getByText(text)
})

test('the last post that goes makes room for others', async () => {
  // Replaces the feed reply alone; other paths keep their normal one. With a single post and none
  // remaining, deleting it empties the list, and that makes the tab load from the start.
  const answer = (path: string, reply: unknown) =>
    path.includes('home_feeds') ? { result: 'ok', feeds: [{ id: 1, style1: { text: '正文' } }], remain: 0 } : reply
  const page = await openFriends({ answer })
  page.host.raise('action.to.webview', { action: 'broadcast_to_content', data: { tag: 'feed_deleted', fid: 1 } })
  await expect.poll(page.reasons).toEqual(['friends first_load'])
})

test('without news the member chooses whose to bring in, and sees how far that is', async () => {
  const answer = (path: string, reply: unknown) => (path.includes('home_feeds') ? { result: 'ok', feeds: [] } : reply)
  // Opened directly, since openFriends would wait for avatars that an empty feed does not have.
  const page = await openPage('SearchTabsPage', { answer })
  fireEvent.click(await page.findByText('去选择'))
  const groups = await page.openTop()
  fireEvent.click(await groups.findByText('导入动态'))
  await page.findByText('正在导入好友动态，稍后就能看到')
})

// The opener is openPage here too, as openFriends insists on visible posts, which a damaged feed
// reply need not give.
testDamagedReplies('/feed/v6/home_feeds', answer => openPage('SearchTabsPage', { answer }))
