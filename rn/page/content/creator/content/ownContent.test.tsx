/*
 * Opens the gossip tab of a creator's content and sends the broadcasts other pages would send, to
 * see the list follow them.
 */
import { openPage } from '@test/openPage'
import { expect, test } from 'vitest'
import { gossipItemRemoved } from '@/page/content/gossip/gossipRemoved'
import { feedDeleted } from '@/page/post/actions/feedBroadcasts'
import { gossipActionChanged, gossipDeleted } from '@/page/post/actions/gossipBroadcasts'

test('what happens to posts on other pages shows among the content of a creator, by kind', async () => {
  const page = await openPage('CreatorContent?tab=1')
  await page.findByText('实习圈')
  gossipActionChanged.send({ id: 71002, likes: 777 })
  await page.findByText('777')

  // The feed bears the same number as the gossip, which must stay. Waiting for the other gossip to
  // vanish first gives the list time to react.
  feedDeleted.send({ fid: 71002 })
  gossipDeleted.send({ id: 73104 })
  await expect.poll(() => page.queryByText('实习圈')).toBeNull()
  expect(page.getByText('777')).toBeTruthy()

  gossipItemRemoved.send({ gid: 71002 })
  await expect.poll(() => page.queryByText('777')).toBeNull()
})
