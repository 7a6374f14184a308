/*
 * Tests the help page of a theme in an app opened against the sandbox, mostly with the feeds cut
 * down to chosen posts. They check that likes agree between pages, that failures are told, that
 * double taps send one request, and that cards, rules, numbers and the retry text appear as they
 * should. Most steps wait by polling or findBy, because answers arrive later than the tap.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { createApi } from '../../../../../../sandbox/api/api'

/** Opens a page of an app whose home feed and theme page have some posts alone. That theme has a card of every kind. */
async function openWith(isWanted: (item: FeedItem) => unknown, target = 'WorkplaceHelpPage?mid=31') {
  // Asks for 200 posts at once, so the filter below chooses from far more than a first screen.
  const query = 'mid=31&count=200&u=1001&access_token=session-1001'
  const whole = await createApi().request(`/open/feed/v6/theme_feeds?${query}`)
  const feeds = ((await whole.json()) as { feeds: FeedItem[] }).feeds.filter(isWanted)
  const asked: string[] = []
  const page = await openPage(target, {
    // Each path is noted in order, query included, for the tests that count requests. Only theme
    // and home feed answers are changed: they get the chosen posts, and remain: 0 says that
    // nothing follows.
    answer(path, reply) {
      asked.push(path)
      return /theme_feeds|home_feeds/.test(path) ? { ...Object(reply), feeds, remain: 0 } : reply
    },
  })
  // The other page opens in the same host and app, which is what lets a test compare the likes of
  // several pages.
  const openOther = (other: string) => {
    page.host.open(other)
    return page.openTop()
  }
  return { page, asked, openOther, toasted: () => page.host.overlays.toast?.text }
}

type Page = Awaited<ReturnType<typeof openPage>>
const tap = async (page: Page, name: string | RegExp) =>
  fireEvent.click((await page.findAllByRole('button', { name }))[0] as HTMLElement)
const likesOf = async (page: Page) => (await page.findAllByRole('button', { name: /点赞/ }))[0]?.textContent

test('a like on a post shows on its own page and in the home feed, and back', async () => {
  const { page: home, openOther } = await openWith(({ id }) => id === 51301, 'MainFeedListV7')
  const theme = await openOther('WorkplaceHelpPage?mid=31')
  const detail = await openOther('FeedDetailPage?id=51301')
  const all = () => Promise.all([home, theme, detail].map(likesOf))
  const before = await all()
  await tap(theme, /点赞/)
  // Each page is compared with its own earlier text, so the test passes only once all three have
  // changed.
  await expect.poll(async () => (await all()).every((likes, at) => likes !== before[at])).toBe(true)
  passTime(500)
  await tap(detail, /点赞/)
  // The second like, given on the detail page, takes the first one back, and all three texts must
  // return to what they were.
  await expect.poll(all).toEqual(before)
})

test('a like that the server refuses says why', async () => {
  const { page, toasted } = await openWith(({ id }) => id === 51301)
  // The post must be there before the switch is set, or its loading could meet the failure instead
  // of the like.
  await likesOf(page)
  page.host.switches.mood = 'failing'
  await tap(page, /点赞/)
  await expect.poll(toasted).toBeTruthy()
})

test('a ready-made comment that fails says why, and then goes out once', async () => {
  const { page, asked, toasted } = await openWith(({ id }) => id === 53004)
  const chip = await page.findByText('恭喜恭喜！')
  page.host.switches.mood = 'failing'
  fireEvent.click(chip)
  await expect.poll(toasted).toBeTruthy()

  page.host.switches.mood = 'normal'
  // Marks where the second try begins, so that the request of the failed first one is not counted.
  const before = asked.length
  fireEvent.click(chip)
  // Two taps in a row must still lead to a single addcmt request.
  fireEvent.click(chip)
  await page.findByText(/林晚/)
  const comments = page.getAllByText(/^(林晚|唐小满|杜若)/).map(({ textContent }) => textContent)
  expect(comments[0]).toContain('林晚')
  expect(asked.slice(before).filter(path => path.includes('addcmt'))).toHaveLength(1)
})

test('an anonymous post is liked here and in the home feed', async () => {
  // The posts are chosen by style44 here, not by an id, and the second like comes from the home
  // feed to test the other direction.
  const { page: home, openOther } = await openWith(({ style44 }) => style44, 'MainFeedListV7')
  const theme = await openOther('WorkplaceHelpPage?mid=31')
  const both = () => Promise.all([home, theme].map(likesOf))
  const before = await both()
  await tap(theme, /点赞/)
  await expect.poll(async () => (await both()).every((likes, at) => likes !== before[at])).toBe(true)
  passTime(500)
  await tap(home, /点赞/)
  await expect.poll(both).toEqual(before)
})

test('a theme is followed on every card that names it, with one request', async () => {
  const asked: string[] = []
  const page = await openPage('WorkplaceHelpPage?mid=35', {
    answer(path, reply) {
      asked.push(path)
      return reply
    },
  })
  // Only labels without a next sibling count as follow buttons; other elements with the same text
  // are left out.
  const buttons = () => page.queryAllByText('关注').filter(({ nextSibling }) => !nextSibling)
  // More than one button must be there first, or the test could not show that one tap changes all
  // the cards.
  await expect.poll(() => buttons().length).toBeGreaterThan(1)
  const [first] = buttons()
  fireEvent.click(first as HTMLElement)
  fireEvent.click(first as HTMLElement)
  await expect.poll(buttons).toHaveLength(0)
  // Both taps hit the same button, yet follow_theme may be asked for once only.
  expect(asked.filter(path => path.includes('follow_theme'))).toHaveLength(1)
})

test('an interest brings posts below its card, which can be closed', async () => {
  const { page } = await openWith(({ style32 }) => style32)
  fireEvent.click(await page.findByText('职场新人'))
  await page.findByText('马跃进')
  await tap(page, '关闭')
  await waitFor(() => expect(page.queryByText('职场新人')).toBeNull())
  // getByText throws when nothing matches, so this line checks that the posts stay after their
  // card is closed.
  page.getByText('马跃进')
})

test('the rest of a gathering card is opened', async () => {
  const { page } = await openWith(({ style25 }) => style25)
  fireEvent.click(await page.findByText('查看余下3篇'))
  await page.findByText(/曹小溪/)
})

test("the head tells the rules, and cards lead to a question of one's own", async () => {
  const { page } = await openWith(({ id }) => id === 51301)
  await tap(page, '规则')
  await page.findByText(/说清楚你遇到了什么/)
  await tap(page, '我知道了')
  // The rules have to be gone before the next tap, which is meant for the page below the dialog.
  await waitFor(() => expect(page.queryByText(/说清楚你遇到了什么/)).toBeNull())
  await tap(page, '我要提问')
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'editor' }])
})

test.each([
  [31, 2, true],
  [35, 1, false],
])('theme %i: its numbers stand there %i times, cards lead to a question: %s', async (mid, stats, asks) => {
  const page = await openPage(`WorkplaceHelpPage?mid=${mid}`)
  // Waiting for a like button makes sure that posts are listed. Without it, the check for no
  // question button could pass on a page still loading.
  await likesOf(page)
  expect(page.getAllByText('已解决')).toHaveLength(stats)
  expect(page.queryAllByText('我要提问').length > 0).toBe(asks)
})

test('a theme that is gone says so, and can be tried again', async () => {
  const page = await openPage('WorkplaceHelpPage?mid=99')
  await page.findByText('该话题已下线')
  // The retry text must be there together with the message, as getByText does not wait.
  page.getByText('点击重试')
})

test('a tap on the tab of the host loads the theme anew', async () => {
  const { page, asked } = await openWith(({ id }) => id === 51301)
  // The first load has to be over, so that the last theme_feeds request looked at below is the one
  // the tab caused.
  await likesOf(page)
  page.host.raise('top.tab.click', { react_id: page.react_id })
  // at(-1) takes the newest request, and its action=top_tab tells it apart from the first load.
  await waitFor(() => expect(asked.filter(path => path.includes('theme_feeds')).at(-1)).toContain('action=top_tab'))
})
