/*
 * Taps likes on posts and checks that open pages, the shown bar and later list replies end with
 * the same like. The usual course is to start the host, open one or two listening lists, pick a
 * post without a like and tap it through `clickLikeOption`, `handleFeedLike` or `sendLike`. Lists
 * learn of a tap by broadcast, which may arrive later, so many expectations poll. The host has to
 * be started before a list is asked for.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { clickLikeOption } from '@/page/post/actions/cardActions'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import { broadcastFeedActionChanged } from '@/page/post/actions/feedNews'
import { getFeedListApi } from '@/page/post/actions/feedRequests'
import { handleFeedLike } from '@/page/post/actions/handleFeedLike'
import { sendLike } from '@/page/post/actions/likeSync'
import { actionBarOf, showLike, showUntilHeard } from '@/page/post/actions/shownLike'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'
import { nextLike } from '@/page/record/feed/nextLike'
import { type Switches, travels } from '../../../../sandbox/host/Switches'

/**
 * Also reads the server back: with no tap pending, the reply holds the server's own like, while a
 * pending tap is laid over it, as a later test shows.
 */
const askList = () => getFeedListApi({ page_tab: 'home', reason: 'first_load', page: 0, count: 10 })

/** An open page that lists the same posts as any other. */
async function openList() {
  const store = Object.assign(new FeedListBase(), { list: (await askList()).feeds })
  store.listen()
  return store
}

const barIn = ({ list = [] }: { list?: readonly FeedItem[] }, id: FeedItem['id']) => {
  const { liked, like_cnt, selected_like_type } = list.find(item => item.id === id)?.common?.action_bar ?? {}
  return { liked, like_cnt, selected_like_type }
}

/**
 * The list must hold at least one post without a like; the cast hides the undefined that would
 * come back otherwise.
 */
const fresh = (list: readonly FeedItem[]) => list.find(({ common }) => !common?.action_bar?.liked) as FeedItem

test.each(Object.keys(travels) as Switches['broadcasts'][])(
  'after six quick taps every page and the server agree; broadcasts travel %s',
  async broadcasts => {
    const { log } = startHost({ broadcasts })
    const [page, other] = await Promise.all([openList(), openList()])
    const feed = fresh(page.list)
    const { like_cnt = 0 } = barIn(page, feed.id)
    // Set only after both lists have loaded, so that timers started by the taps wait for the
    // advance below.
    vi.useFakeTimers()

    const seen: unknown[] = []
    feedActionChanged.hear(({ is_praised }) => seen.push(is_praised))
    let bar = { ...feed.common?.action_bar }
    for (const like_type of [0, 0, 3, 5, 0, 2]) {
      // Not awaited, so the next tap falls while earlier requests are still out. `bar` is passed
      // along because each tap has to start from what the last one showed, not from the bar that
      // `feed` came with.
      clickLikeOption({ feed, ...bar, like_type })
      bar = { ...bar, ...nextLike(bar, like_type) }
    }
    await vi.advanceTimersByTimeAsync(10_000)

    const expected = { liked: 1, like_cnt: like_cnt + 1, selected_like_type: 2 }
    expect(bar).toMatchObject(expected)
    expect(barIn(page, feed.id)).toEqual(expected)
    expect(barIn(other, feed.id)).toEqual(expected)
    expect(barIn({ list: (await askList()).feeds }, feed.id)).toEqual(expected)
    // A 0 among them would mean that listeners were told of a like taken back, although the last
    // tap sets one.
    expect(new Set(seen)).toEqual(new Set([1]))
    expect(log.entries.filter(({ title }) => title.endsWith('/v5/like'))).toHaveLength(6)
  },
)

test('requests go out in the order of the taps, one after the other, and a refusal stops none', async () => {
  const { overlays } = startHost()
  const course: string[] = []
  const request =
    (name: string, isRefused = false) =>
    async () => {
      course.push(`${name} asked`)
      await new Promise(resolve => setTimeout(resolve, 5))
      course.push(`${name} answered`)
      if (isRefused) throw { msg: '操作太频繁' }
    }
  const like = (fid: number, request: () => Promise<void>) =>
    sendLike({ before: { fid }, now: { fid, is_praised: 1 }, request })
  // All four start in one go. The refusal of `b` resolves as an outcome instead of rejecting, so
  // `c`, which waits behind it, still goes out.
  await Promise.all([like(1, request('a')), like(1, request('b', true)), like(1, request('c')), like(2, request('d'))])

  const ofFirst = course.filter(step => !step.startsWith('d'))
  expect(ofFirst).toEqual(['a asked', 'a answered', 'b asked', 'b answered', 'c asked', 'c answered'])
  // Turns are kept for each post by itself: `d` belongs to post 2, which has no earlier tap, so it
  // is asked right after `a` and before `a` is answered.
  expect(course.indexOf('d asked')).toBe(1)
  await expect.poll(() => overlays.toast?.text).toBe('操作太频繁')
})

// A row gives the kinds tapped, whether the host agrees to each, and the like left at the end. For
// [2, 5] with [true, false] the second tap falls back to the outcome of the first, so the post
// stays liked and counts one more.
test.each([
  ['a like is refused', [0], [false], 0],
  ['another kind is refused', [2, 5], [true, false], 1],
  ['all taps are refused', [0, 0, 3], [false, false, false], 0],
  ['a newer tap is agreed to', [0, 3], [false, true], 1],
  ['a newer tap is refused', [2, 0], [true, false], 1],
])('when %s, every page shows what the server has', async (_name, kinds, agreed, isLiked) => {
  let asked = 0
  startHost({
    answer: (path, reply) => {
      if (!path.includes('/v5/like')) return reply
      asked += 1
      // Requests for one post go out in tap order, so the nth one asked belongs to the nth tap.
      return agreed[asked - 1] ? reply : { result: 'error', error_msg: '操作太频繁' }
    },
  })
  const [page, other] = await Promise.all([openList(), openList()])
  const feed = fresh(page.list)
  const { like_cnt = 0 } = barIn(page, feed.id)
  let bar = { ...feed.common?.action_bar }
  const taps = kinds.map(like_type => {
    const sent = clickLikeOption({ feed, ...bar, like_type })
    bar = { ...bar, ...nextLike(bar, like_type) }
    return sent
  })
  // A comment that was written meanwhile still counts.
  broadcastFeedActionChanged({ ...bar, comment_cnt: 77, fid: feed.id as number })
  await Promise.all(taps)

  const expected = { liked: isLiked, like_cnt: like_cnt + isLiked }
  await expect.poll(() => barIn(other, feed.id)).toMatchObject(expected)
  await expect.poll(() => barIn(page, feed.id)).toMatchObject(expected)
  // Going back to an earlier like replaces the like fields only, so a comment count broadcast
  // after the taps has to outlive it.
  expect(page.list.find(({ id }) => id === feed.id)?.common?.action_bar?.comment_cnt).toBe(77)
})

test('a bar shows the like while the server is asked; the item changes with the broadcast, or not at all', async () => {
  const { switches, overlays } = startHost()
  const page = await openList()
  const feed = fresh(page.list)
  const before = barIn(page, feed.id)
  const { like_cnt = 0 } = before
  const shown = () => actionBarOf(feed)

  switches.mood = 'failing'
  const refused = handleFeedLike(feed)
  expect(shown()).toMatchObject({ liked: 1, like_cnt: like_cnt + 1 })
  expect(await handleFeedLike(feed)).toBeUndefined()
  expect(barIn(page, feed.id)).toEqual(before)
  expect(await refused).toBeUndefined()
  expect([shown().liked, shown().like_cnt]).toEqual([0, like_cnt])
  await expect.poll(() => overlays.toast?.text).toContain('服务')

  switches.mood = 'normal'
  switches.broadcasts = 'late'
  expect(await handleFeedLike(feed)).toBe(true)
  // With late broadcasts the item keeps its old bar even after the server agreed; `actionBarOf`
  // already shows the new like.
  expect(barIn(page, feed.id)).toEqual(before)
  expect(shown()).toMatchObject({ liked: 1, like_cnt: like_cnt + 1 })
  expect(await handleFeedLike(feed)).toBe(false)
  expect(shown()).toMatchObject({ liked: 0, like_cnt })
})

test('the echo of a like does not end what a newer tap shows', async () => {
  const feed = feedItem({ id: 1, common: { action_bar: { liked: 0 } } }) as FeedItem
  showUntilHeard(1, { liked: 1 })
  feedActionChanged.send({ fid: 1, is_praised: 1 })
  showLike(1, { liked: 0, like_cnt: 7 })
  const heard = vi.fn()
  feedActionChanged.hear(heard)
  // The echo has to arrive before the bar is checked, or the test would pass without trying
  // anything.
  await expect.poll(() => heard.mock.calls).toHaveLength(1)
  expect(actionBarOf(feed)).toEqual({ liked: 0, like_cnt: 7 })
})

test('a list that is asked for while a like is on its way does not undo it', async () => {
  startHost()
  const page = await openList()
  const feed = fresh(page.list)
  let answer = () => {}
  const fid = feed.id as number
  // No earlier tap on this post is pending, so the request starts within this call and `answer` is
  // set when it returns. Until that is called, the tap stays on its way.
  const done = sendLike({
    before: { fid },
    now: { fid, is_praised: 1, praise_count: 8 },
    request: () => new Promise<void>(resolve => (answer = resolve)),
  })
  await expect.poll(() => barIn(page, feed.id).liked).toBe(1)

  const { feeds } = await askList()
  expect(barIn({ list: feeds }, feed.id)).toMatchObject({ liked: 1, like_cnt: 8 })
  answer()
  await done
  // The request never reached the host, so once the tap is settled nothing covers the host's
  // reply, which has no like.
  expect(barIn({ list: (await askList()).feeds }, feed.id).liked).toBe(0)
})

test.each(['style35', 'style44'])(
  'an anonymous post that is liked in a feed as %s is liked in its own lists too',
  async key => {
    let isRefused = false
    const refusal = { result: 'error', error_msg: '操作太频繁' }
    startHost({ answer: () => (isRefused ? refusal : { result: 'ok' }) })
    const read = (item: object) => feedItem(item) as FeedItem
    const own = Object.assign(new FeedListBase(), { list: [read({ id: 15, egid: 'e15', likes: 3 })] })
    own.listen()
    // The same post under two ids: `gossip_15` in the feed, 15 in the inner record and in its own
    // list. That list counts in `likes` and `mylike` instead of an action bar, so 3 has to become
    // 4 there.
    const feed = read({ id: 'gossip_15', [key]: { id: 15, likes: 3 }, common: { action_bar: { like_cnt: 3 } } })
    await clickLikeOption({ feed, liked: 0, like_cnt: 3 })
    await expect.poll(() => own.list[0]).toMatchObject({ likes: 4, mylike: 1 })
    isRefused = true
    clickLikeOption({ feed, liked: 1, like_cnt: 4 })
    await expect.poll(() => own.list[0]).toMatchObject({ likes: 4, mylike: 1 })
  },
)
