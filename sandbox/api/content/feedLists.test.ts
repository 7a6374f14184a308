/*
 * Checks the feed routes through whole requests, from the query to the JSON reply. Each test gets
 * an ask function from signedIn, bound to one member and one api, so what one request changes is
 * there for the next. The tests cover paging and parsing of the lists, the top of the home feed,
 * removal from the history, the choice of a country, and posts that a refresh brought.
 */
import { expect, test } from 'vitest'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { createApi } from '../api'

/**
 * The fields of several routes in one type: total, for instance, is read from the history and
 * current_country from the overseas list.
 */
interface Reply {
  result: string
  feeds: FeedItem[]
  remain: number
  total: number
  current_country?: { name: string }
}

function signedIn(u = 1001) {
  // Made once per signedIn call and not per request: the tests that write first and read
  // afterwards need the same api for both.
  const api = createApi()
  return async (method: 'GET' | 'POST', path: string, params: object = {}) => {
    // The params go into the query for POST as well, and numbers become strings there. As they are
    // spread last, they could override u or the token.
    const query = new URLSearchParams({ u: String(u), access_token: `session-${u}`, ...params })
    const response = await api.request(`/open/${path}?${query}`, { method })
    return response.json() as Promise<Reply>
  }
}

test.each([
  ['POST', 'feed/v6/same_profession/feeds', { profession_id: 2 }],
  ['POST', 'feed/v6/overseas/feeds', {}],
  ['GET', 'feed/v6/home_feeds', { page_tab: 'discover_list' }],
  ['GET', 'feed/v6/follow_feed', {}],
  ['GET', 'feed/v6/get_browse_histories', {}],
  ['GET', 'feed/v6/theme_feeds', { mid: 31 }],
  ['GET', 'msg/v5/get_live_feeds', { room_id: 1 }],
  ['POST', 'feed/v6/ask_way_feeds', { custom_sub_tab_name: 'ai_trend' }],
  ['POST', 'feed/v6/ask_way_feeds', { custom_sub_tab_name: 'waterfall' }],
] as const)('%s %s brings a list that the app keeps whole', async (method, path, params) => {
  const ask = signedIn()
  const feeds: FeedItem[] = []
  // remain starts at 1 just to let the first request through. After that the replies decide, so a
  // list whose remain never reached 0 would run into the test's timeout.
  for (let page = 0, remain = 1; remain > 0; page += 1) {
    const reply = await ask(method, path, { ...params, page })
    feeds.push(...reply.feeds)
    remain = reply.remain
  }
  // Keeps an empty or nearly empty list from passing the next check for nothing.
  expect(feeds.length).toBeGreaterThan(2)
  // The app's own parser reads the collected items. Any item it left out would make the lengths
  // differ.
  expect(feedEnvelope({ feeds })?.feeds).toHaveLength(feeds.length)
})

test('a message leads to the home feed with its post on top, and other tabs tell of friends', async () => {
  const ask = signedIn()
  // No page is given, so this counts as page 0, where the post named by fid goes above the rest.
  const pushed = await ask('GET', 'feed/v6/home_feeds', { reason: 'push_refresh', fid: 51107 })
  expect(pushed.feeds[0]?.id).toBe(51107)
  const { feeds } = await ask('GET', 'feed/v6/home_feeds', { page_tab: 'friends' })
  expect(feeds.some(({ style53 }) => style53)).toBe(true)
})

/**
 * Names an item in the way the removal route reads it: a style1 block marks a post, 2, and its
 * absence an anonymous one, 1.
 */
const keyOf = ({ id, style1 }: FeedItem) => ({ content_id: id, src_type: style1 ? 2 : 1 })

// Of 25 entries two are named. Removing them leaves 23; with select_all they are the only 2 that
// stay.
test.each([
  ['the chosen ones go', 0, 23],
  ['all but the named ones go', 1, 2],
])('of the history %s', async (_, select_all, left) => {
  const ask = signedIn()
  const before = await ask('GET', 'feed/v6/get_browse_histories')
  expect(before.total).toBe(25)
  const named = [before.feeds[0], before.feeds[3]].map(item => keyOf(item as FeedItem))
  await ask('POST', 'feed/v6/remove_browse_histories', { select_all, feeds: JSON.stringify(named) })

  const { total, feeds } = await ask('GET', 'feed/v6/get_browse_histories')
  expect(total).toBe(left)
  const isListed = named.map(({ content_id }) => feeds.some(({ id }) => id === content_id))
  expect(isListed).toEqual(select_all ? [true, true] : [false, false])
})

test('a member looks at the chosen country, and at all before one is chosen', async () => {
  const ask = signedIn(1002)
  // Asked before any country is set, to have the full list that the chosen one must be shorter
  // than.
  const all = await ask('POST', 'feed/v6/overseas/feeds')
  expect(all.current_country).toBeUndefined()
  await ask('GET', 'feed/v6/overseas/update_overseas_country', { country_id: 971 })
  const chosen = await ask('POST', 'feed/v6/overseas/feeds')
  expect(chosen.current_country?.name).toBe('阿联酋')
  expect(chosen.feeds.length).toBeLessThan(all.feeds.length)
})

test('a post that a refresh brought is known to a phone that was started anew', async () => {
  // signedIn is called twice, so the second request goes to another api, on which no refresh has
  // been asked for.
  const { feeds } = await signedIn()('GET', 'feed/v6/home_feeds', { reason: 'pull_refresh' })
  const fid = feeds[0]?.id
  expect(await signedIn()('GET', 'feed/v6/feed_detail_header', { fid })).toMatchObject({ feed: { id: fid } })
})
