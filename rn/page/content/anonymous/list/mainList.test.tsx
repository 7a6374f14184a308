/*
 * Opens the main list of anonymous posts against a test host and follows it through its starts,
 * refreshes, deletions and the publishing of own posts. Each test drives the page from outside, by
 * the host's replies and broadcasts, and then reads the screen, the kept list or the overlays. The
 * action of each list request tells why it was made: empty for a first load, out_date for a kept
 * list that is too old, by_user for a refresh. Much of this happens after a delay, so the tests
 * poll before they go on.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { writePost } from '@test/writePost'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import * as config from '@/core/config/getContentConfig'
import { getCacheData, getCacheKey, setCacheData } from '@/page/content/anonymous/list/mainListCache'
import { tellNickname } from '@/page/content/anonymous/list/useOwnGossips'
import * as api from '@/page/content/gossip/api/getGossipApi'
import type { Gossip } from '@/page/record/gossip/Gossip'

const day = 86_400_000
const path = 'gossip/v3/get?'

testDamagedReplies(path, answer => openPage('GossipMainListPage', { answer }))
testDamagedReplies('get_outside_gossips', answer => openPage('GossipOutsideCircle?webcid=302', { answer }))

async function openList(switches?: Parameters<typeof openPage>[1]) {
  // The spy has to stand before the page opens, or the request of the start itself would be
  // missing from reasons.
  const ask = vi.spyOn(api, 'getGossipApi')
  const page = await openPage('GossipMainListPage', switches)
  const reasons = () => ask.mock.calls.map(([params]) => (params as { action: string }).action)
  return { ...page, reasons }
}

test('the posts of the last start stand there before any reply', async () => {
  const last = await openList()
  await last.findAllByLabelText(/^点赞/)
  // The list is kept some time after it is drawn. Opening the page again before the ten posts are
  // there would test an empty cache.
  await expect.poll(getCacheData).toMatchObject({ data: { length: 10 } })
  // No request of this opening is ever answered, so a page that waited for a reply would show no
  // posts.
  const next = await openList({ answer: () => new Promise(() => {}) })
  await next.findAllByLabelText(/^点赞/)
  expect(next.reasons()).toEqual([''])
})

test('an old list stays until a new one is here, and what was deleted of it is not back at the next start', async () => {
  // The limit is in seconds and the age in milliseconds: 86,400,000 is more than 300 * 1000, so
  // the kept list is outdated.
  vi.spyOn(config, 'getContentConfig').mockResolvedValue({ data: { expand_list_cache: 300 } })
  const posts = ['昨天的帖子', '删掉的帖子'].map((text, index) => ({ id: index + 1, egid: 'e', text }))
  // The time is given because the default is now, which would make the list fresh and lead to no
  // request.
  setCacheData({ data: posts, remain: 1 }, getCacheKey(), Date.now() - day)
  let answerNow = () => {}
  const { host, findByText, queryByText, reasons } = await openList({
    // The reply to the list request is held back until answerNow is called, which leaves time to
    // delete a post while the old list still stands. Other requests are answered at once.
    answer: (asked, reply) =>
      asked.includes(path) ? new Promise(resolve => (answerNow = () => resolve(reply))) : reply,
  })
  await findByText('昨天的帖子')
  await expect.poll(reasons).toEqual(['out_date'])
  host.raise('action.to.webview', {
    action: 'broadcast_to_gossip',
    data: { tag: 'Notification_GossipDeleted', id: 2 },
  })
  await expect.poll(() => queryByText('删掉的帖子')).toBeNull()
  // The deletion has to reach the kept list before the new one arrives, and without renewing its
  // time. Otherwise the next start would take posts that are a day old for fresh ones.
  const { data, cache_data_time = 0 } = await getCacheData()
  expect(data).toMatchObject([{ id: 1 }])
  expect(Date.now() - cache_data_time).toBeGreaterThanOrEqual(day)

  answerNow()
  await expect.poll(() => host.refresh.tips).toBe('加载成功')
  expect(queryByText('昨天的帖子')).toBeNull()
})

test('an own post fails, outlives a refresh, is sent again and goes online in its place', async () => {
  const page = await openList()
  const { host, react_id, findByText, findAllByLabelText, reasons } = page
  await findAllByLabelText(/^点赞/)
  host.switches.mood = 'failing'
  await writePost(host, { text: '今天也想准点下班', hash: '7', target: 'gossip' })
  await findByText('重新发布')
  host.switches.mood = 'normal'
  // A refresh meant for another page must be ignored. If it were not, by_user would stand twice
  // among the reasons below.
  host.raise('refresh_page', { hosttype: '701', react_id: 'another' })
  host.raise('refresh_page', { hosttype: '701', react_id })
  await expect.poll(() => host.refresh.tips).toBe('加载成功')
  expect(reasons()).toEqual(['', 'by_user'])

  const card = await findByText('今天也想准点下班')
  fireEvent.click(await findByText('重新发布'))
  await findByText('发布成功')
  // The same element, not just the same text: the post changes its state where it stands instead
  // of being taken out and added again.
  expect(await findByText('今天也想准点下班')).toBe(card)
  await expect.poll(getCacheData).toMatchObject({ data: { 0: { text: '今天也想准点下班' } } })
})

test('who learns of a new nickname after a post is told once, also when the host tells twice', async () => {
  const { host, findByText, findAllByLabelText } = await openList()
  await findAllByLabelText(/^点赞/)
  const tell = (action: string, post: object) => {
    const data = { tag: 'feed_publish_action_changed', action, target: 'gossip', feeds: [{ hash: '7', ...post }] }
    // Both broadcasts go out twice, so neither a second card nor a second notice may come of the
    // repeats.
    for (let times = 0; times < 2; times++) host.raise('action.to.webview', { action: 'broadcast_to_content', data })
  }
  tell('add', { text: '今天也想准点下班', local_task_status: 2 })
  tell('change', { id: 7, egid: 'e', text: '准点下班了', local_task_status: 1, make_rand_nickname: 1 })
  await findByText('准点下班了')
  // toMatchObject also compares the length of an array, so a second notice would fail here.
  await expect.poll(() => host.overlays.shown).toMatchObject([{ title: '你有了新的昵称' }])
})

const own = { local_task_status: 1, author_info: { username_type: 1, name: '水獭' } }
// Each row gives the post, whether publishing is forbidden, and what must appear; undefined means
// neither the guide nor a notice. The two rows with status 8 differ in publishForbidden alone,
// which decides whether a failed post leads to the guide.
test.each<[string, post: Gossip, publishForbidden: boolean, shown: RegExp | undefined]>([
  ['may choose a nickname', { ...own, show_update_uniqname_guide: 1 }, false, /GossipUniqNameGuide/],
  [
    'has written under the real name',
    { author_info: { username_type: 6 }, show_update_uniqname_guide: 1 },
    false,
    undefined,
  ],
  ['may not publish as they are called', { local_task_status: 8 }, true, /GossipUniqNameGuide/],
  ['has failed for another reason', { local_task_status: 8 }, false, undefined],
  ['has got a name by chance', { ...own, make_rand_nickname: 1 }, false, /水獭/],
])('after a post the member %s', async (_, post, publishForbidden, shown) => {
  const { host } = await openPage('GossipMainListPage')
  // Only setTimeout is faked, and only around tellNickname, so that whatever it puts off runs at
  // once. Opening the page before and polling after need the real clock.
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  tellNickname('1', post, publishForbidden)
  vi.runAllTimers()
  vi.useRealTimers()
  // The guide is a page and the notice an overlay, so both places are searched as one text.
  const said = () => JSON.stringify([host.overlays.shown, host.pages.front?.target])
  if (shown) await expect.poll(said).toMatch(shown)
  else expect(said()).not.toMatch(/GossipUniqNameGuide|昵称/)
})
