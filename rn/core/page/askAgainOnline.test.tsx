/*
 * Runs a whole page whose first request fails offline, then plays the network's return and waits
 * for the answer to be drawn.
 */
import { openPage } from '@test/openPage'
import useSWR from 'swr'
import { expect, test, vi } from 'vitest'

/**
 * vi.mock is lifted above the imports, so what its factory uses must be hoisted too.
 */
const network = vi.hoisted(() => ({ tell: (_type: string) => {} }))
vi.mock('@/core/device/hearNetwork', () => ({
  hearNetwork(handler: (type: string) => void) {
    network.tell = handler
    return () => {}
  },
}))

const server = { isOffline: true, asked: 0 }
async function ask() {
  server.asked += 1
  if (server.isOffline) throw new Error('offline')
  return '今天的访客'
}

function Visitors() {
  const { data = '' } = useSWR('visitors', ask)
  return data
}

test('what has failed without a network is asked for again once that is back', async () => {
  const page = await openPage(<Visitors />)
  await expect.poll(() => server.asked).toBe(1)
  await expect.poll(() => network.tell.length).toBe(1)
  network.tell('none')
  // The server must answer before 'wifi' is told, or the repeated request would fail as well.
  server.isOffline = false
  network.tell('wifi')
  await page.findByText('今天的访客')
})
