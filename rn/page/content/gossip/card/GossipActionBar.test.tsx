/*
 * Renders the action bar on a page and clicks its like button, found by its accessibility label,
 * to check double taps and a post's own like picture.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { changeRecord } from '@/core/store/sharedRecord'
import { GossipActionBar } from '@/page/content/gossip/card/GossipActionBar'
import type { Gossip } from '@/page/record/gossip/Gossip'

test('the second tap of a double tap takes no like back, however fast the answer was', async () => {
  // Only Date is faked, so both taps fall on the same instant while real timers keep running for
  // the page.
  vi.useFakeTimers({ toFake: ['Date'] })
  const gossip: Gossip = { id: 51310, mylike: 0 }
  // The like takes effect at once, through changeRecord, so the second tap already meets a liked
  // post.
  const like = vi.fn(() => changeRecord(gossip, () => (gossip.mylike = gossip.mylike ? 0 : 1)))
  const page = await openPage(<GossipActionBar gossip={gossip} onLikePress={like} />)
  // The button is looked up anew for each tap, and the pattern fits both 点赞 and 取消点赞.
  for (let taps = 0; taps < 2; taps++) fireEvent.click(page.getByLabelText(/点赞/))
  expect(page.getByLabelText(/^取消点赞/)).toBeTruthy()
  expect(like).toHaveBeenCalledOnce()
})

test('a post with a like of its own shows it, with the bare count', async () => {
  const like = vi.fn()
  const icon = { uri: 'https://pictures.example/cheer.png', width: 20, height: 20 }
  const gossip: Gossip = { id: 51310, likes: 3, like_style: 6, like_style_2: { pre_icon: icon, post_icon: icon } }
  const page = await openPage(<GossipActionBar gossip={gossip} onLikePress={like} />)
  const button = page.getByLabelText(/^点赞/)
  expect([button.textContent, button.querySelector('img')?.src]).toEqual(['3', icon.uri])
  fireEvent.click(button)
  expect(like).toHaveBeenCalledOnce()
})
