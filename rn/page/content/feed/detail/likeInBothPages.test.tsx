/*
 * Opens whole pages on a test host and checks that a like given in one place shows in another:
 * from post to feed, from picture viewer to card, and from viewer to the post's likers. Changes
 * arrive later, so the tests poll for them.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

/**
 * The optional group matches the button in both states, before a like and after it.
 */
const like = /^(取消)?点赞/

test('a like on the page of a post shows in the feed below it', async () => {
  const feed = await openPage('MainFeedListV7')
  const [comment] = await feed.findAllByLabelText(/^评论/)
  const [inFeed] = feed.getAllByLabelText(like)
  const before = inFeed?.textContent

  fireEvent.click(comment as HTMLElement)
  const post = await feed.openTop()
  fireEvent.click((await post.findAllByLabelText(like))[0] as HTMLElement)
  await expect.poll(() => inFeed?.textContent).not.toBe(before)

  fireEvent.click(post.getByLabelText('返回'))
  // No like button left means that the post's page is gone. The feed's button must still be the
  // same connected element, so it was updated in place and not drawn anew.
  await expect.poll(() => post.queryAllByLabelText(like)).toEqual([])
  expect(inFeed?.isConnected).toBe(true)
})

test('a like in the picture viewer shows on the card that opened it', async () => {
  const { host, ...feed } = await openPage('MainFeedListV7')
  const [picture] = await feed.findAllByLabelText(/^图片1/)
  const [onCard] = feed.getAllByLabelText(like)
  const before = onCard?.textContent

  fireEvent.click(picture as HTMLElement)
  const viewer = () => host.overlays.shown.find(shown => shown.kind === 'images')
  // The viewer may be shown before its actions are there, so viewer() looks it up afresh on each
  // try.
  await expect.poll(() => viewer()?.actions).toBeTruthy()
  await viewer()?.actions?.like()
  await expect.poll(() => onCard?.textContent).not.toBe(before)
})

test('a like in the picture viewer of a post shows among its likers, until it is taken back', async () => {
  const { host, ...post } = await openPage('FeedDetailPage?id=51301')
  const myFace = () => post.getByText(/赞过$/).parentElement?.innerHTML.includes('avatar/1001')
  fireEvent.click((await post.findAllByLabelText(/^图片1/))[0] as HTMLElement)
  const viewer = () => host.overlays.shown.find(shown => shown.kind === 'images')
  await expect.poll(() => viewer()?.actions).toBeTruthy()
  const press = () => viewer()?.actions?.like()

  // The member has already liked this post. The first press therefore takes the like back, the
  // second gives it again and the third takes it back, and the member's picture must come and go
  // with it.
  await post.findByText(/^你和其他/)
  await press()
  await post.findByText(/^\d.*人赞过/)
  await press()
  await post.findByText(/^你和其他/)
  await expect.poll(myFace).toBe(true)
  await press()
  await expect.poll(myFace).toBe(false)
})
