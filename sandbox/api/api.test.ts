/*
 * Sends requests straight to the demo API, with no server between, and checks the replies. Every
 * test starts with a new API over a world of its own, so likes and refreshes in one test do not
 * reach the next. The helpers build on each other: `signed` makes the query, `ask` sends it and
 * reads the JSON, `home` and `detail` add a path. Tests of signing in and of routing put together
 * a small app of their own instead.
 */
import { Hono } from 'hono'
import { beforeEach, expect, test, vi } from 'vitest'
import { type BlockKey, cardBlocks } from '@/page/record/feed/cardBlocks'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { createWorld } from '../world/createWorld'
import type { ApiEnv } from './ApiEnv'
import { createApi } from './api'
import { families, pathsOf } from './families'
import { findRepeated } from './findRepeated'
import { layoutsHeader, usualLayouts, writeLayouts } from './layouts'
import { routerOf } from './routerOf'
import { signIn } from './signIn'

let api: ReturnType<typeof createApi>
beforeEach(() => {
  api = createApi()
})

/**
 * The number and the token agree by default. What a test passes comes last and wins: `{
 * access_token: 'session-1002' }` leaves `u` at 1001, and the two no longer match.
 */
const signed = (params: object, u = 1001) =>
  `?${new URLSearchParams({ u: String(u), access_token: `session-${u}`, version: '6.8.0', ...params })}`

/**
 * Everything goes out as a GET with its parameters in the query, likes included. The status is not
 * looked at, so a refusal comes back as a value to compare, not as an exception.
 */
async function ask<Fields>(path: string, params: object = {}, u?: number) {
  const response = await api.request(`/open/${path}${signed(params, u)}`)
  return response.json() as Promise<Fields & { result: string; error_code?: number; error_msg?: string }>
}

const home = (params: object = {}) => ask<FeedEnvelope>('feed/v6/home_feeds', params)
const detail = (fid: unknown, u?: number) => ask<{ feed: FeedItem }>('feed/v6/feed_detail_header', { fid }, u)

const barOf = (item?: FeedItem) => item?.common?.action_bar
/**
 * Undefined while nobody has given that kind of like, which is why the test below falls back to 0.
 */
const countOf = (kind: number, item?: FeedItem) => barOf(item)?.like_results?.find(({ type }) => type === kind)?.count

test('a like counts once, in the list and in the post, and can be taken back', async () => {
  const { feeds = [] } = await home()
  // It must be a post that the member has not liked yet, or the first like would not raise the
  // count.
  const before = feeds.find(item => !barOf(item)?.liked) as FeedItem
  const fid = before.id
  const likes = barOf(before)?.like_cnt ?? 0

  await ask('feed/v5/like', { fid, like: 1 })
  // The second like only changes the kind. With 5 likes before, the post must have 6 after both
  // calls, not 7.
  await ask('feed/v5/like', { fid, like: 1, like_type: 2 })
  const { feed } = await detail(fid)
  expect(barOf(feed)).toMatchObject({ liked: 1, like_cnt: likes + 1, selected_like_type: 2 })
  expect(countOf(2, feed)).toBe((countOf(2, before) ?? 0) + 1)
  expect(feed.style1?.like_list?.[0]).toMatchObject({ id: 1001, name: '林晚' })
  expect(barOf((await home()).feeds?.find(({ id }) => id === fid))).toEqual(barOf(feed))
  // Another member sees the higher count, but not the like as their own.
  expect(barOf((await detail(fid, 1002)).feed)).toMatchObject({ liked: 0, like_cnt: likes + 1 })

  // Taking the like back must restore the whole bar, the counts of each kind included.
  await ask('feed/v5/like', { fid, like: 0 })
  expect(barOf((await detail(fid)).feed)).toEqual(barOf(before))
})

test.each(['feed/v6/feed_detail_header', 'feed/v5/like'])('%s of a deleted post says so', async path => {
  expect(await ask(path, { fid: 1, like: 1 })).toMatchObject({ result: 'error', error_code: 30023 })
})

test('the home feed has eight pages with every kind of card, of which one only repeats', async () => {
  const pages: FeedItem[][] = []
  for (let remain = 1; remain > 0; ) {
    // The number of pages collected so far is the number of the next page. The loop ends when
    // `remain` is 0 or left out.
    const reply = await home({ page: pages.length, count: 10, reason: pages.length ? 'load_more' : 'first_load' })
    pages.push(reply.feeds ?? [])
    remain = reply.remain ?? 0
  }
  // The kind is part of the key, so that a gossip and a post with the same number stay apart.
  const keysOf = (items: FeedItem[]) => items.map(item => `${item.egid ? 'gossip' : 'feed'} ${item.id}`)
  const before = keysOf(pages.slice(0, 5).flat())
  expect(pages).toHaveLength(8)
  // Pages 0 to 4 are in `before` anyway. So this says that page 5 brings nothing new, while pages
  // 6 and 7 each hold something not seen before.
  expect(pages.map(page => keysOf(page).every(key => before.includes(key)))).toEqual(
    pages.map((_, number) => number < 6),
  )

  const items = pages.flat()
  // Friends in common are news of the friends' feed.
  const kinds = Object.keys(cardBlocks).filter(key => key !== 'style87')
  const missing = kinds.filter(key => !items.some(item => item[key as BlockKey]))
  expect(missing).toEqual([])
  expect(items.filter(({ id, config }) => id === undefined && config?.is_ad)).toHaveLength(3)
})

test('a refresh finds a newer post on top', async () => {
  const [old] = (await home({ page: 0, reason: 'first_load' })).feeds ?? []
  // Both calls reach the same world, so the old first post must have moved to second place.
  const [newest, next] = (await home({ page: 0, reason: 'pull_refresh' })).feeds ?? []
  expect(next?.id).toBe(old?.id)
  expect(newest?.style1?.header?.time_subtitle).toBe('刚刚')
})

test.each([
  ['normal', 200, { result: 'ok', remain: expect.any(Number), feeds: expect.arrayContaining([expect.anything()]) }],
  ['sleepy', 200, { result: 'ok', feeds: expect.arrayContaining([expect.anything()]) }],
  ['empty', 200, { result: 'ok', remain: 0, page: 0, feeds: [] }],
  ['failing', 500, { result: 'error', error_msg: '服务开小差了，请稍后再试' }],
  ['expired', 200, { result: 'error', error_code: 20002 }],
  ['captcha', 429, { result: 'error', error_code: 30000, block_info: expect.anything() }],
])('in the mood "%s" it answers %i', async (mood, status, reply) => {
  const response = await api.request(`/open/feed/v6/home_feeds${signed({})}`, { headers: { 'x-mood': mood } })
  expect(response.status).toBe(status)
  expect(await response.json()).toMatchObject(reply)
})

test.each([
  ['failingStart', '0'],
  ['failingThird', '2'],
])('in the mood "%s" only page %s of a list fails', async (mood, failing) => {
  const pages = ['0', '1', '2', '3']
  const replies = pages.map(page =>
    api.request(`/open/feed/v6/home_feeds${signed({ page })}`, { headers: { 'x-mood': mood } }),
  )
  // `ok` is true for a status from 200 to 299, so 'failingThird' must give true, true, false,
  // true.
  const answered = (await Promise.all(replies)).map(({ ok }) => ok)
  expect(answered).toEqual(pages.map(page => page !== failing))
})

test('remote variables are those of the phone where it has switched them', async () => {
  // One switch differs from the usual ones. It must come back changed, while another that is asked
  // for beside it stays as usual. The request carries no signature and is answered all the same.
  const switches = { ...usualLayouts, network_feed_card_info: '2' } as const
  const names = 'network_feed_card_info,feed_positionpostlayout,business_card_tag'
  const response = await api.request(`/open/pbs/vesper/get_variables?variables=${names}`, {
    headers: { [layoutsHeader]: writeLayouts(switches) },
  })
  expect(await response.json()).toMatchObject({ variables: { network_feed_card_info: '2', business_card_tag: '1' } })
})

test('in the mood "slow" the reply takes more than a second', async () => {
  // The clock is moved by hand, so the test does not really wait. The reply must be open after
  // 1000 ms and there after 2000.
  vi.useFakeTimers()
  try {
    const answered = vi.fn()
    const reply = api.request(`/open/feed/v6/home_feeds${signed({})}`, { headers: { 'x-mood': 'slow' } })
    // Awaiting the reply here would hang, because nothing would move the clock on.
    Promise.resolve(reply).then(answered)
    await vi.advanceTimersByTimeAsync(1000)
    expect(answered).not.toHaveBeenCalled()
    await vi.advanceTimersByTimeAsync(1000)
    expect(answered).toHaveBeenCalled()
  } finally {
    // Done even when an expectation fails, or the tests that follow would run on a clock that
    // stands still.
    vi.useRealTimers()
  }
})

// No token, the token of another member, and a pair that agrees but names 7: all three are
// refused.
test.each([{ access_token: '' }, { access_token: 'session-1002' }, { u: '7', access_token: 'session-7' }])(
  'a request signed with %o is turned away',
  async signature => {
    expect(await home(signature)).toMatchObject({ result: 'error', error_code: 20002 })
  },
)

test('a handler finds the member, and the parameters of the query and of the body', async () => {
  const world = createWorld()
  const echo = new Hono<ApiEnv>()
    .use((c, next) => {
      // This app is asked without bindings, so its world is set by hand before `signIn` runs.
      c.set('world', world)
      return next()
    }, signIn)
    .post('/echo', c => c.json({ name: c.var.member.name, text: c.var.params.text, version: c.var.params.version }))

  // The `&` must survive the encoding. `text` comes from the body and `version` from the query,
  // and the handler finds both in one place.
  const body = new URLSearchParams({ text: '你好 & 再见' })
  const response = await echo.request(`/echo${signed({})}`, { method: 'POST', body })
  expect(await response.json()).toEqual({ name: '林晚', text: '你好 & 再见', version: '6.8.0' })
})

test.each([
  ['GET', '/open/feed/v9/nothing'],
  ['POST', '/web/orders'],
])('%s %s, which nobody has built, names itself', async (method, path) => {
  // These requests are not signed, and still they must get a 404 and not a demand to sign in.
  const response = await api.request(path, { method })
  expect(response.status).toBe(404)
  expect(await response.json()).toMatchObject({
    result: 'error',
    error_msg: expect.stringContaining(`${method} ${path}`),
  })
})

test('a path that two files have is refused, and both are named', async () => {
  expect(findRepeated(families)).toEqual([])

  const familyOf = (name: string) => ({
    name,
    router: new Hono<ApiEnv>().basePath('/open/feed').get('/v5/twice', c => c.json({ result: 'ok' })),
  })
  // The real families share no path, so two made-up ones do it here. The reply must name both, in
  // the order of the list.
  const router = routerOf([familyOf('content/one'), familyOf('job/other')])
  const response = await router.request('/open/feed/v5/twice', {}, { world: createWorld() })
  expect(await response.json()).toMatchObject({
    result: 'error',
    error_msg: expect.stringMatching('GET /open/feed/v5/twice.*content/one.*job/other'),
  })
})

test('the list of paths names each file once', async () => {
  const files: { name: string; paths: string[] }[] = await (await api.request('/paths')).json()
  // A set drops repeats, so equal sizes mean that no name occurs twice.
  expect(new Set(files.map(({ name }) => name)).size).toBe(files.length)
  expect(files.flatMap(({ paths }) => paths)).toHaveLength(families.flatMap(pathsOf).length)
})

test('every picture that a reply names can be drawn', async () => {
  // Page 5 is left out, as it only repeats what earlier pages have.
  const pages = await Promise.all([0, 1, 2, 3, 4, 6, 7].map(page => home({ page })))
  // The addresses are taken from the JSON text up to the closing quote, so it does not matter
  // which field holds them.
  const urls = new Set(JSON.stringify(pages).match(/\/pictures\/[^"]+/g))
  expect(urls.size).toBeGreaterThan(150)

  for (const url of urls) {
    const response = await api.request(url)
    expect(response.headers.get('content-type'), url).toContain('image/svg+xml')
    // Either word in a drawing means that a value was missing when it was put together. The
    // address is passed along to name the picture that fails.
    expect(await response.text(), url).not.toMatch(/undefined|NaN/)
  }
})
