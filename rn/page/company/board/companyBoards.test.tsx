import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { getShareData } from '@/page/company/board/awesomeShare'
import { PointsList } from '@/page/company/board/PointsList'
import { PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'

const toldOf = ({ host }: OpenedPage, event: string) =>
  host.log.entries.filter(({ title }) => title === event).map(({ detail }) => detail)

/** Opens nothing but the world, and notes what is asked for at a path. */
async function noteAsked(part: string) {
  const asked: string[] = []
  await openPage(null, {
    answer(path, reply) {
      if (path.includes(part)) asked.push(new URL(path, 'http://host').searchParams.get('page') ?? '')
      return reply
    },
  })
  return asked
}

test('a board entry is asked for on its page of three; a position that is not there leaves the company', async () => {
  const asked = await noteAsked('awesome')
  const company = await getShareData({ type: 'company', webcid: '308', index: 7 })
  expect(company).toMatchObject({ name: '麦垛课堂', rank: 8 })
  expect(await getShareData({ type: 'company', webcid: '308', index: 2 })).toBeUndefined()
  const shared = await getShareData({ webcid: '301', ejid: 'gone', index: 0 })
  expect([shared?.name, shared?.position]).toEqual(['鹿栈数据', undefined])
  const live = { type: 'live', liveUrl: 'https://web.kelto.example/live/3', poster_url: '/3.png', company: '鹿栈数据' }
  expect(await getShareData(live)).toEqual({ url: live.liveUrl, poster_url: '/3.png', name: '鹿栈数据' })
  expect(await getShareData({ type: 'other' })).toBeUndefined()
  expect(asked).toEqual(['2', '0', '0'])
})

test('a poster is shared once, however quick the taps, and its page is told to others', async () => {
  const page = await openPage('AwesomeSharePage?type=company&webcid=301&index=0&phone=13800000000')
  const channel = await page.findByText('微信好友')
  const data = { flag: 'show', webcid: '301', type: 'company', index: 0 }
  expect(toldOf(page, 'share-view-common')).toEqual([expect.objectContaining({ data })])
  fireEvent.click(channel)
  fireEvent.click(channel)
  const shares = () => page.host.log.entries.filter(({ title }) => title === 'shareImageToChannel')
  await expect.poll(shares).toHaveLength(1)
})

test('an entry that has left the board is not shared', async () => {
  const page = await openPage('AwesomeSharePage?type=company&webcid=301&index=7')
  await page.findByText(/榜单上找不到它了/)
  expect(page.queryByText('微信好友')).toBeNull()
})

test.each([
  ['', '月榜', 'month'],
  ['&list_type=total', '总榜', 'total'],
])('a points board that is opened with "%s" begins with %s', async (query, tab, list_type) => {
  const page = await openPage(`EmployeePointsRankPage?webcid=301&theme_id=5${query}`)
  await page.findByText('鹿栈数据')
  expect(page.getByRole('tab', { selected: true }).textContent).toBe(tab)
  await expect.poll(() => toldOf(page, 'rank_page_show')).toMatchObject([{ theme_id: '5', tab: list_type }])
})

test('a month without anybody says so, the other list comes when it is chosen; who works there sees their place', async () => {
  const page = await openPage('EmployeePointsRankPage?webcid=302')
  await page.findByText('本月榜单虚位以待～')
  page.getByText('赚积分')
  fireEvent.click(page.getByRole('tab', { name: '总榜' }))
  await page.findByText('1363分')
})

test.each([
  ['month', 99],
  ['total', 100],
] as const)('the %s list ends after %i rows', async (list_type, length) => {
  const asked = await noteAsked('employee_points_rank')
  const list = new PointsList('301', list_type)
  list.open()
  list.open()
  await expect.poll(() => list.loaderStatus).toBe('success')
  // Two ends of the list that are reached together ask for one page.
  while (list.loadMoreStatus === 'success') await Promise.all([list.pages.loadMore(), list.pages.loadMore()])
  expect([list.rank_list.length, asked]).toEqual([length, ['0', '1', '2', '3', '4']])
})

test('what was published opens once it is online, though the host may tell it twice', async () => {
  const page = await openPage('EmployeePointsRankPage?webcid=301')
  await page.findByText('鹿栈数据')
  const tell = (post: object) => {
    const data = { tag: 'feed_publish_action_changed', action: 'change', target: 'publish_feed_v5', feeds: [post] }
    return act(async () => page.host.raise('action.to.webview', { action: 'broadcast_to_content', data }))
  }
  await tell({ hash: 'a', style1: {}, local_task_status: PublishTaskStatus.FAILED })
  await expect.poll(() => page.host.overlays.toast?.text).toBe('发布失败，请重新尝试')
  const online = { hash: 'b', id: 51301, style1: { text: '好' }, local_task_status: PublishTaskStatus.ONLINE }
  await tell(online)
  await tell(online)
  await expect.poll(() => page.host.pages.front?.target).toBe('FeedDetailPage')
  expect(page.host.pages.pages).toHaveLength(2)
})

testDamagedReplies(answer => openPage('AwesomeSharePage?webcid=301&ejid=64001&index=0', { answer }))
testDamagedReplies(answer => openPage('EmployeePointsRankPage?webcid=301', { answer }))
