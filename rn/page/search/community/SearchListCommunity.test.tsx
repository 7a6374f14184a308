/*
 * Opens the community results as a page and checks them from outside, by text on the screen and by
 * the requests that go out. The `answer` switch sees the path and the reply of a request; the
 * tests use it to note either one and return the reply unchanged. Changes from other pages are
 * played by sending broadcasts. One test skips the page and calls the function that turns a reply
 * into rows.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import { gossipActionChanged, gossipDeleted } from '@/page/post/actions/gossipBroadcasts'
import { processCommunitySearchResult } from '@/page/search/request/processCommunityResult'

const open = (word: string, switches?: TestSwitches) =>
  openPage(`SearchListCommunity?search_type=community&search_keyword=${word}`, switches)

/**
 * Taps a tab, waits for its option and taps that. The last match is taken because the same words
 * may also stand elsewhere on the page.
 */
async function choose(page: OpenedPage, tab: string, option: string) {
  passTime(1000)
  fireEvent.click(page.getByText(tab))
  fireEvent.click((await page.findAllByText(option)).at(-1) as HTMLElement)
}

test('filters narrow what the community says; who finds nothing takes them back', async () => {
  let query = ''
  // Keeps the path of the latest community search, so the checks below speak of the last request
  // and not of the first.
  const answer = (path: string, reply: unknown) => {
    if (path.includes('community_search')) query = path
    return reply
  }
  const page = await open('产品', { answer })
  await page.findByText('路过的产品狗')
  await choose(page, '内容类型', '企业点评')
  await choose(page, '发布时间', '1天内')
  // Both fields in one path show that the second choice was added to the first and did not replace
  // it.
  await waitFor(() => expect(query).toContain('content_type=company_review&publish_time=1day'))
  fireEvent.click(await page.findByText('清空筛选'))
  await page.findByText('路过的产品狗')
  // Throws if the text is missing: the tab bears its title again only when no option of it is
  // chosen.
  page.getByText('内容类型')
  expect(query).not.toContain('publish_time')
})

test('posts of both kinds follow what other pages do to them', async () => {
  let found: { id: number }[] = []
  const answer = (path: string, reply: unknown) => {
    if (path.includes('community_search')) found = (reply as { data: typeof found }).data
    return reply
  }
  const page = await open('产品', { answer })
  await page.findByText('路过的产品狗')
  // Relies on the order of the reply: the first entry is known by `fid`, the second is a gossip.
  const [post, gossip] = found.map(({ id }) => id)
  // Numbers that are easy to tell apart on the page, so that each one found proves its own
  // broadcast arrived.
  feedActionChanged.send({ fid: Number(post), praise_count: 777 })
  gossipActionChanged.send({ id: Number(gossip), likes: 888 })
  await page.findByText('777')
  await page.findByText(/888/)
  gossipDeleted.send({ id: Number(gossip) })
  // The name that was waited for above belongs to the second entry, so it goes with the deletion.
  await waitFor(() => expect(page.queryByText('路过的产品狗')).toBeNull())
})

// The question comes as the last row, after ten entries of page 0. Nine entries are too few, and
// page 1 does not ask even with ten.
test.each([
  [9, 0, false],
  [10, 0, true],
  [10, 1, false],
])('%i entries of page %i ask how content one is: %o', (count, page, isAsked) => {
  const data = Array.from({ length: count }, (_, id) => ({ id, egid: `e${id}` }))
  const { data: rows } = processCommunitySearchResult({ data }, page)
  expect(rows.at(-1)?.comp_card_type === 'score').toBe(isAsked)
})

testDamagedReplies('community', answer => open('鹿栈', { answer }))
