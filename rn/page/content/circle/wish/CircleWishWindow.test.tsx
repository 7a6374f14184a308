/*
 * Checks the wish window twice: alone with its own store, from invitation to published post, and
 * as part of a company's circle, where it leads on to the wishes of others.
 */
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, onTestFinished, test } from 'vitest'
import { CircleWishWindow } from '@/page/content/circle/wish/CircleWishWindow'
import { OpenWishCardStore } from '@/page/content/circle/wish/OpenWishCardStore'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { type PublishedFromPage, publishedFromPage } from '@/page/content/publish/queue/publishedFromPage'

test('a wish of the circle goes into the circle that invited, comes back to its list, and friends may help', async () => {
  const store = new OpenWishCardStore()
  const page = await openPage(<CircleWishWindow store={store} />)
  const published: PublishedFromPage[] = []
  // Listening starts before anything is sent, so the post can't be missed.
  onTestFinished(publishSucceeded.hear(post => published.push(post as PublishedFromPage)))
  await store.invite('10000')

  // Text and the choice of the real name are entered before the second invite, so the post checked
  // at the end also shows that a refresh keeps them.
  fireEvent.change(await page.findByLabelText('我的愿望'), { target: { value: '每天都有好天气' } })
  fireEvent.click(page.getByText('实名'))
  // A refresh of the same circle leaves the window open.
  await store.invite('10000')
  fireEvent.click(page.getByText('确定'))
  await page.findByText('邀请好友')
  expect(store.showPublishWishModal).toBe(false)
  // publishedFromPage is given this page's react_id, and the match expects exactly one post, with
  // the member's name and the circle's title.
  await waitFor(() =>
    expect(published.map(post => publishedFromPage(post, page.react_id)?.gossip)).toMatchObject([
      { text: '每天都有好天气', author_info: { name: '林晚' }, circle_info: { title: '实习圈' } },
    ]),
  )
})

// Following the link has to close the window too: the invitation must be gone from the first page
// once the second is open.
test('the circle of the member’s company invites once, and leads to the wishes of others', async () => {
  const page = await openPage('CompanyCircle')
  fireEvent.click(await page.findByText('看看其他人的愿望'))
  const wishes = await page.openTop()
  expect(await wishes.findByText('声音收集者')).toBeTruthy()
  await waitFor(() => expect(page.queryByText('许下一个愿望')).toBeNull())
})
