/*
 * Scrolls a feed of two columns down and up again. The first card must leave the tree and come
 * back, and the request for the next page must carry the posts that were seen.
 */
import { expect, test } from 'vitest'
import { openPhone, scroll } from './openApp'

test('two columns draw what is near the screen, and the server learns what was seen', async () => {
  const page = await openPhone('WaterfallSubTabPage')
  // Set up before the scrolling starts, since a request sent earlier than the wait would be
  // missed.
  const next = page.waitForRequest(request => /ask_way_feeds.*page=1/.test(request.url()))
  const likes = page.getByRole('button', { name: /点赞/ })
  await likes.first().waitFor()
  const first = page.getByText('让它写周报，它问我这周做了什么')
  await page.mouse.move(180, 400)

  await scroll(page, 0, 600)
  const told = new URLSearchParams((await next).postData() ?? '').get('expose_infos') ?? '{}'
  expect(Object.keys(JSON.parse(told).ai_trend ?? {})).not.toHaveLength(0)

  // Each try of the poll scrolls once more, so the way is as long as it takes for the card to go
  // or return.
  const scrolledBy = (distance: number) => async () => {
    await scroll(page, 0, distance)
    return first.count()
  }
  await expect.poll(scrolledBy(600)).toBe(0)
  await expect.poll(scrolledBy(-600)).toBe(1)
})
