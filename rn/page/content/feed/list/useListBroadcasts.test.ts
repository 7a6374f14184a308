/*
 * Mounts `useListBroadcasts`, swaps its handlers by a second drawing, then sends broadcasts as
 * another page would. The hook subscribes once, so this shows that a message finds the handlers of
 * the latest drawing.
 */
import { inPage } from '@test/inPage'
import { renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import {
  gossipActionHandler,
  type ListBroadcastListener,
  useListBroadcasts,
} from '@/page/content/feed/list/useListBroadcasts'
import { feedUnwilled } from '@/page/post/actions/feedBroadcasts'
import { gossipActionChanged } from '@/page/post/actions/gossipBroadcasts'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const listenerOf = (): ListBroadcastListener => ({
  onFeedActionChanged: vi.fn(),
  onFeedRemoved: vi.fn(),
  onGossipDeleted: vi.fn(),
  onGossipUpdated: vi.fn(),
  onGossipActionChanged: vi.fn(),
  onContentVoted: vi.fn(),
  onFeedCollected: vi.fn(),
})

test('a list of its own kind follows a post in each of its forms, with the handlers that it gave last', async () => {
  const items: FeedItem[] = [
    { id: 'gossip_15', style44: { id: '15', likes: 1 }, common: { action_bar: { like_cnt: 1 } } },
    { id: 15, egid: 'e15' },
    { id: 15, style1: {} },
  ]
  // The gossip handler is the real one, fed with an update over `items`; the other handlers stay
  // mocks that only record.
  const older = listenerOf()
  const latest = {
    ...listenerOf(),
    onGossipActionChanged: gossipActionHandler((matches, change) => items.filter(matches).forEach(change)),
  }
  const { rerender, unmount } = renderHook(useListBroadcasts, { initialProps: older, wrapper: inPage() })
  rerender(latest)

  // One change reaches both places of the first item: `style44.likes` and `like_cnt` go from 1 to
  // 2. The second item has no block, so it gains the counts on itself.
  gossipActionChanged.send({ id: 15, likes: 2, mylike: 1 })
  feedUnwilled.send({ fid: 'gossip_15' })
  await expect.poll(() => vi.mocked(latest.onFeedRemoved).mock.calls).toMatchObject([[{ fid: 'gossip_15' }]])
  expect(items).toMatchObject([
    { style44: { likes: 2, mylike: 1 }, common: { action_bar: { like_cnt: 2, liked: 1 } } },
    { likes: 2, mylike: 1 },
    { id: 15, style1: {} },
  ])
  // These were in place when the subscription was made, so a handler captured at that moment would
  // show up here.
  for (const handler of Object.values(older)) expect(handler).not.toHaveBeenCalled()
  unmount()
})
