/*
 * Plays one scenario on an opened page with a real GossipDetailStore: the tip appears after a
 * comment, its button ends the following, and neither a later follow nor a second request for the
 * turn brings it back.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { runInAction } from 'mobx'
import { expect, test } from 'vitest'
import { FollowGuideStorage } from '@/page/content/anonymous/detail/follow/FollowGuideStorage'
import { UnfollowTips } from '@/page/content/anonymous/detail/follow/UnfollowTips'
import { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'

const words = '评论后已为你关注该内容'

async function openTips() {
  const store = new GossipDetailStore()
  store.headerData = { gossip: { id: 51302, followed: 1 } }
  const page = await openPage(<UnfollowTips detailStore={store} />)
  expect(page.queryByText(words)).toBeNull()
  // Set after the page has opened, so that the change from false to true is what runs the effect
  // under test.
  runInAction(() => (store.followedByComment = true))
  return { ...page, store }
}

test('who follows a post by a comment may stop, and is not told again in the same week', async () => {
  const page = await openTips()
  await page.findByText(words)
  fireEvent.click(page.getByText('取消关注'))
  await expect.poll(() => page.queryByText(words)).toBeNull()
  expect(page.host.log.entries.some(({ title }) => title.includes('gossip/v3/follow'))).toBe(true)
  // By the button above the post, and not by a comment.
  await act(() => page.store.followGossip({ status: 1 }))
  expect(page.queryByText(words)).toBeNull()

  // takeTurn can be taken off its instance because it never reads `this`. The tip has already
  // saved the unprefixed key, so a week's pause refuses it; the prefixed key is a different one
  // and still free.
  const { _cmtUnfollowStorageKey, takeTurn } = new FollowGuideStorage()
  expect(await takeTurn(_cmtUnfollowStorageKey, 7 * 24 * 60 * 60_000)).toBe(false)
  expect(await takeTurn(new FollowGuideStorage('other_')._cmtUnfollowStorageKey, 1)).toBe(true)
})
