import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const like = /^(取消)?点赞$/

test('a like on the page of a post shows in the feed below it', async () => {
  const feed = await openPage('MainFeedListV7')
  const [comment] = await feed.findAllByLabelText('评论')
  const [inFeed] = feed.getAllByLabelText(like)
  const before = inFeed?.textContent

  fireEvent.click(comment as HTMLElement)
  const post = await feed.openTop()
  fireEvent.click(await post.findByLabelText(like))
  await expect.poll(() => inFeed?.textContent).not.toBe(before)

  fireEvent.click(post.getByLabelText('返回'))
  await expect.poll(() => post.queryByLabelText(like)).toBeNull()
  expect(inFeed?.isConnected).toBe(true)
})
