/*
 * Opens three feed pages with the host offline and expects the network message on each.
 */
import { openPage } from '@test/openPage'
import { expect, test } from 'vitest'

test.each(['BrowseHistoryPage', 'CollectionList?id=1', 'LiveRoomPage?id=1'])(
  'without a network %s says so',
  async screen => {
    const page = await openPage(screen, { mood: 'offline' })
    expect(await page.findByText('网络连接失败，请检查网络')).toBeTruthy()
  },
)
