/*
 * Drives whole pages through a simulated host to check how comments behave on a detail page:
 * writing and answering, counts on the card and the post, what is recorded as seen, how much is
 * redrawn, and the order asked for. Most tests open a page, act as a member would, and then look
 * at the screen or the host's log. Numbers that travel between pages are polled, since they arrive
 * some time after the action.
 */
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { layOut } from '@test/layOut'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { addCmtApi as addGossipCmtApi } from '@/page/content/gossip/api/gossipRequests'
import { addCmtApi } from '@/page/post/actions/commentApi'
import * as requests from '@/page/post/actions/feedRequests'
import { feedShotAsked } from '@/page/post/actions/scriptEvents'

type Page = Awaited<ReturnType<typeof openPage>>

/**
 * Expects the input to be open or about to open, so a caller first presses whatever leads to it.
 */
async function write(page: Page, text: string) {
  const input = await page.findByRole('textbox')
  fireEvent.change(input, { target: { value: text } })
  fireEvent.click(page.getByRole('button', { name: '发送' }))
}

const countOf = (page: Page) => page.getByText(/^评论 \d+$/).textContent
/**
 * The first card of the feed is the one compared. On a detail page the same label finds the post's
 * own button.
 */
const cardCount = (page: Page) => page.getAllByLabelText(/^评论/)[0]?.textContent

test('a comment stands first, and every number with it; an answer stands under its comment', async () => {
  const feed = await openPage('MainFeedListV7')
  const [comment] = await feed.findAllByLabelText(/^评论/)
  // Taken before anything is written, so the test rests on differences and not on a fixed number.
  const before = Number(cardCount(feed))
  fireEvent.click(comment as HTMLElement)
  const post = await feed.openTop()
  await post.findByText(`评论 ${before}`)

  fireEvent.click(post.getAllByLabelText(/^评论/)[0] as HTMLElement)
  await write(post, '先收藏，周末照着做一遍。')
  await post.findByText('先收藏，周末照着做一遍。')
  expect(countOf(post)).toBe(`评论 ${before + 1}`)
  // An answer counts like a comment: the card goes up by 1 here and by 2 after the answer below.
  await expect.poll(() => Number(cardCount(feed))).toBe(before + 1)

  fireEvent.click(post.getAllByLabelText('回复')[1] as HTMLElement)
  await write(post, '同感，第二步最难。')
  await post.findByText(/同感，第二步最难。/)
  await expect.poll(() => Number(cardCount(feed))).toBe(before + 2)
})

test('who writes before the post itself is here comments under their name all the same', async () => {
  // This promise never settles, so the page has nothing but the copy of the post handed to
  // `openSchema`.
  vi.spyOn(requests, 'getDetailHeaderApi').mockReturnValue(new Promise(() => {}))
  const below = await openPage(null)
  openSchema('', screenRoute('FeedDetailPage', { id: 51301 }), { feed: { id: 51301, style1: { text: '先看标题' } } })
  const post = await below.openTop()
  fireEvent.click((await post.findAllByLabelText('回复'))[0] as HTMLElement)
  await write(post, '学到了')
  const sent = () => post.host.log.entries.find(({ title }) => title.includes('addcmt'))
  // The body must carry the kind of name even though no answer about the post has come.
  await expect.poll(() => sent()?.detail).toMatchObject({ body: expect.stringContaining('username_type=6') })
})

test('a comment that was written before the others came is counted with them, on the card too', async () => {
  let fails = true
  const feed = await openPage('MainFeedListV7', {
    // Only the comments fail, while the post and the feed are answered as usual. The flag is read
    // at each request, so the retry gets through.
    answer: (path, reply) =>
      fails && path.includes('feed_detail_comment') ? { result: 'error', error_code: 500 } : reply,
  })
  await feed.findAllByLabelText(/^评论/)
  const before = Number(cardCount(feed))
  feed.host.open('FeedDetailPage?id=51301')
  const post = await feed.openTop()
  fireEvent.click(await post.findByText(/友善发言|栖友一场/))
  await write(post, '先占个座')
  await post.findByText('先占个座', { selector: ':not(textarea)' })
  // While the others are unknown, the heading must not pass the member's single comment off as the
  // total.
  expect(post.queryByText('评论 1')).toBeNull()
  fails = false
  fireEvent.click(post.getByText('加载失败，点击重试'))
  // The new comment is counted once, whether it comes from the page or from the server's answer:
  // 63 before must become 64, not 65.
  await post.findByText(`评论 ${before + 1}`)
  await expect.poll(() => [cardCount(feed), cardCount(post)]).toEqual(Array(2).fill(String(before + 1)))
})

test('a comment that was seen is recorded once, with its place among comments', async () => {
  const page = await openPage('FeedDetailPage?id=51301')
  await page.findByText(/^评论 \d+$/)
  const shown = () => page.host.log.entries.filter(({ title }) => title === 'feed_feeddetails_comments_show')
  const placesOf = () => shown().map(({ detail }) => Number((detail as { position: string }).position))
  // Rows are seen once the list has a place.
  for (const view of page.container.querySelectorAll('*')) {
    // react-native-web keeps this property on elements with an `onLayout`, so these are the ones
    // given a size.
    if ('__reactLayoutHandler' in view) layOut(view, { width: 375, height: 700 })
  }
  await expect.poll(() => shown().length).toBeGreaterThan(3)
  // Each recorded place must equal its own position in the log. 0, 1, 2, 3 passes, while a comment
  // recorded twice (0, 0, 1) or a guide counted as a comment (1, 2, 3) fails.
  expect(placesOf()).toEqual(placesOf().map((_, place) => place))
})

test('a like draws one line', async () => {
  const page = await openPage('FeedDetailPage?id=51301')
  await page.findByText(/^评论 \d+$/)
  // Passes over the first like button and takes the second, which belongs to a comment.
  const [, first] = page.getAllByLabelText(/^点赞/)
  const drawn = await countRenders(() => fireEvent.click(first as HTMLElement))
  // A component that was not drawn has no entry at all, hence undefined and not 0.
  expect(drawn.FeedCommentItem).toBeUndefined()
  expect(drawn.CommentActions).toBe(1)
})

test('a new comment can go to the own feed as a picture', async () => {
  const page = await openPage('FeedDetailPage?id=51301')
  const asked = vi.fn()
  // Stops listening when the test ends, also when it fails, so that later tests do not reach this
  // mock.
  onTestFinished(feedShotAsked.hear(asked))
  // Waits for the page to be drawn, because the `getAllByLabelText` that follows does not wait.
  await page.findByLabelText('礼物')
  fireEvent.click(page.getAllByLabelText(/^评论/)[0] as HTMLElement)
  await write(page, '周末就照着做。')
  fireEvent.click(await page.findByText('分享到动态'))
  expect(asked.mock.lastCall?.[0]).toMatchObject({ type: 'cmt', toChannel: 1, info: { t: '周末就照着做。' } })
  expect(page.queryByText('分享到动态')).toBeNull()
})

test('who has voted may say why, and the comment names the choice', async () => {
  const page = await openPage('FeedDetailPage?id=51310')
  fireEvent.click(await page.findByText('我先评估一下。'))
  fireEvent.click((await page.findAllByText('说说理由')).at(-1) as HTMLElement)
  await page.findByText('展示选择：')
  await write(page, '评估完就没有下文了')
  await page.findByText('评估完就没有下文了')
  await page.findByText(/^投给了.我先评估一下。.$/)
})

test.each([
  ['', '1'],
  ['&comments_orderby_mode=2', '2'],
])('a post that was opened with "%s" asks for its comments in the order %s', async (query, order) => {
  const asked: (string | null)[] = []
  const page = await openPage(`FeedDetailPage?id=51301${query}`, {
    answer(path, reply) {
      if (path.includes('feed_detail_comment'))
        asked.push(new URL(path, 'http://host').searchParams.get('orderby_mode'))
      return reply
    },
  })
  await page.findByText(/^评论 \d+$/)
  // Comparing the whole array also proves that the comments were asked for just once.
  expect(asked).toEqual([order])
})

// The event names a post by a number and an anonymous one by a string, and both must be
// understood. `type` and `id` are gathered into `post` for the event, while `to` is the address of
// the comment.
test.each([
  { screen: 'FeedDetailPage?id=51301', type: 1, id: 51301, send: addCmtApi, to: { fid: 51301 } },
  { screen: 'GossipDetailPage?gid=51301', type: '2', id: 51301, send: addGossipCmtApi, to: { gid: 51301 } },
])(
  'what was written in the picture viewer over $screen stands below the post',
  async ({ screen, send, to, ...post }) => {
    const page = await openPage(screen)
    // Cuts off the word and its space, three characters: "评论 63" gives 63.
    const before = Number((await page.findByText(/^评论 \d+$/)).textContent?.slice(3))
    const asked = () => page.host.log.entries.filter(({ title }) => /comment|cmts/.test(title)).length

    const beforeLike = asked()
    page.host.raise('img_preview_action_changed', { ...post, is_praised: 1, praise_count: 9, comment_count: before })
    await hostRests()
    // The like came with an unchanged `comment_count`, so the page must not load its comments
    // again.
    expect(asked()).toBe(beforeLike)

    // Sent around the page, which can learn of the comment only from the raised count that
    // follows.
    await send({ ...to, text: '第二张图里的是谁？', username_type: 6 })
    page.host.raise('img_preview_action_changed', { ...post, comment_count: before + 1 })
    await page.findByText('第二张图里的是谁？')
    expect(countOf(page)).toBe(`评论 ${before + 1}`)
  },
)
