/*
 * Tests that closing an ad in the home feed or among comments removes the ad and leaves posts,
 * comments and their counts as they were. Two helpers serve the page tests: one builds an ad with
 * a single reason, the other closes an ad through its control and that reason. The last test opens
 * no page and looks one item up in two card maps.
 */
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { AdPostCard } from '@/page/content/feed/cards/ad/AdPostCard'
import { findCard } from '@/page/content/feed/cards/maps/findCard'
import { PostFeedCardMap } from '@/page/content/feed/cards/maps/PostFeedCardMap'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { feedItem } from '@/page/record/feed/FeedItem'

const reason = { text: '看过太多次了', type: 2 }
const ad = (title: string, fields: object = {}) => ({
  title,
  template_id: 2,
  extra: { unwill: { unwill_click_ping: 'https://ads.example.com/unwill', items: [reason] } },
  ...fields,
})

/**
 * Takes the nearest div around the title that holds a control, so that the right ad closes when
 * several are on the page. It resolves once the title has gone, so callers can compare counts
 * straight after it.
 */
async function close(title: string) {
  const words = await screen.findByText(title)
  const card = words.closest('div:has([aria-label="不感兴趣"])') as HTMLElement
  fireEvent.click(card.querySelector('[aria-label="不感兴趣"]') as HTMLElement)
  fireEvent.click(await screen.findByText(reason.text))
  await expect.poll(() => screen.queryByText(title)).toBeNull()
}

test('an ad that is closed leaves the feed, with an id or without; one that nothing draws takes no place', async () => {
  const page = await openPage('MainFeedListV7', {
    answer(path, reply) {
      if (!path.includes('home_feeds')) return reply
      const { feeds } = reply as { feeds: object[] }
      // One ad with an id, one without, and one whose template 41 is expected to draw nothing.
      const ads = [
        { id: 'a1', newAdStyle: ad('有编号') },
        { newAdStyle: ad('没有编号') },
        { newAdStyle: ad('画不了', { template_id: 41 }) },
      ]
      return { ...(reply as object), feeds: [...ads, ...feeds.slice(0, 2)], remain: 0 }
    },
  })
  await page.findByText('有编号')
  expect(page.queryByText('画不了')).toBeNull()
  // Posts are counted by their comment buttons once the ads are drawn, and again after both have
  // been closed.
  const posts = page.getAllByLabelText(/^评论/).length
  await close('有编号')
  await close('没有编号')
  expect(page.getAllByLabelText(/^评论/)).toHaveLength(posts)
})

test('an ad among comments is none of them, and takes no post with its number along', async () => {
  const feed = await openPage('MainFeedListV7')
  const [comment] = await feed.findAllByLabelText(/^评论/)
  fireEvent.click(comment as HTMLElement)
  const post = await feed.openTop()
  const title = '看评论看饿了？楼下的菜还新鲜。'
  await post.findByText(title)
  // The count in the heading and the number of reply buttons are both noted before the ad closes,
  // as either could change without the other.
  const { textContent: count } = post.getByText(/^评论 \d+$/)
  const rows = post.getAllByLabelText('回复').length

  // The feed is still there beneath the post, so its posts are counted as well.
  const before = feed.getAllByLabelText(/^评论/).length
  await close(title)
  expect(post.getByText(/^评论 \d+$/).textContent).toBe(count)
  expect(post.getAllByLabelText('回复')).toHaveLength(rows)
  expect(feed.getAllByLabelText(/^评论/)).toHaveLength(before)
})

test('an ad in the form of a post is drawn as a post where there is no card for it', () => {
  const item = feedItem({ style1: { ad_card: {} } }) ?? {}
  // One item, two maps: the home feed has a card for such an ad, the other map gives the ordinary
  // post card.
  expect([MainFeedCardMap, PostFeedCardMap].map(map => findCard(item, map))).toEqual([AdPostCard, FeedPostCard])
})
