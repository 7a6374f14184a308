/*
 * Tests the spending of traffic packs through the whole `CreatorSpreadFeeds` page. Each test bends
 * the replies with `answer`, taps as a member would, and then checks both the texts and the
 * requests that `spent` finds in the host's log. Counting requests matters because a doubled spend
 * need not show on the page.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

/** What was sent to spend packs. */
const spent = ({ host }: OpenedPage) =>
  host.log.entries
    .filter(({ kind, title }) => kind === 'request' && title.includes('spread_fid'))
    .map(({ detail }) => (detail as { body: string }).body)

/** Taps in haste, both times. */
async function useFirst(page: OpenedPage) {
  const [button] = await page.findAllByRole('button', { name: '使用流量包' })
  fireEvent.click(button as Element)
  const confirm = await page.findByText('使用')
  // The second tap follows without a wait and must not cause another request.
  fireEvent.click(confirm)
  fireEvent.click(confirm)
}

test('a traffic pack is spent once, however quickly one taps', async () => {
  // Replaced once the spend request arrives. Until the test calls it, that request hangs and the
  // row stays in its sending state.
  let reply = () => {}
  const page = await openPage('CreatorSpreadFeeds', {
    answer: async (path, known) => {
      if (path.includes('spread_fid')) await new Promise<void>(resolve => (reply = resolve))
      return known
    },
  })
  await useFirst(page)
  const busy = await page.findByRole('button', { busy: true })
  await expect.poll(() => page.queryByText('使用')).toBeNull()
  // A tap on the busy button must not bring the question back.
  fireEvent.click(busy)
  expect(page.queryByText('使用')).toBeNull()

  reply()
  await page.findByText('已使用流量包')
  await expect.poll(() => page.container.textContent).toContain('可用流量包 2 个')
  expect(spent(page)).toHaveLength(1)

  fireEvent.click(page.getByText('使用记录'))
  await page.findByText('动态 · 刚刚使用 1 个流量包')
})

test('a pack whose answer was lost is not spent again', async () => {
  let isOnline = true
  const page = await openPage('CreatorSpreadFeeds', {
    answer(path, reply) {
      // The spend request itself cuts the network, so the log that is asked for next fails too.
      // That is what leads to the unsure state rather than back to a free one.
      if (path.includes('spread_fid')) isOnline = false
      if (!isOnline) throw new TypeError('Network request failed')
      return reply
    },
  })
  await useFirst(page)
  const look = await page.findByText('查看结果')
  // Still offline: this look fails as well, and the button has to return for another try.
  fireEvent.click(look)
  await page.findByText('查看结果')
  isOnline = true
  fireEvent.click(await page.findByText('查看结果'))
  await page.findByText('已使用流量包')
  expect(spent(page)).toHaveLength(1)
})

test('a service that refuses in a code of its own has not said that there are no posts', async () => {
  const page = await openPage('CreatorSpreadFeeds', {
    answer: (path, reply) => (path.includes('creator_submitted') ? { code: 500, msg: '内容服务维护中' } : reply),
  })
  await page.findByText('内容服务维护中')
  expect(page.queryByText('还没有发布动态')).toBeNull()
})

test('a post and an anonymous one with the same number each get their own pack', async () => {
  const page = await openPage('CreatorSpreadFeeds', {
    answer(path, reply) {
      if (path.includes('spread_fid')) return { result: 'ok' }
      const { feeds } = reply as { feeds?: { id: unknown; style44?: { id: number } }[] }
      if (!path.includes('creator_submitted') || !feeds) return reply
      // Gives the first post of either list the number 7, so only `src_type` tells them apart: the
      // keys are `1_7` and `2_7`.
      const [first] = feeds
      if (first?.style44) first.style44.id = 7
      else if (first) first.id = 7
      return reply
    },
  })
  await useFirst(page)
  await page.findByText('已使用流量包')

  fireEvent.click(page.getByText('匿名动态'))
  await page.findByText('实习圈')
  await useFirst(page)
  await expect.poll(() => page.getAllByText('已使用流量包')).toHaveLength(2)
  expect(spent(page)).toEqual(['fid=7&src_type=1', 'fid=7&src_type=2'])
})
