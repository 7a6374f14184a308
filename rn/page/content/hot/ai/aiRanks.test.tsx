/*
 * Tests the tabs of the AI rank at three levels: the pure functions that name and find them, the
 * store with held or made-up replies, and the whole page in a host. The store tests look at what
 * happens when replies overlap, fail or carry ids in different places. The page tests go by the
 * text on screen and by the host's log, where requests and records are counted.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { tallScreen } from '@test/tallScreen'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { AiProductRankStore } from '@/page/content/hot/ai/AiProductRankStore'
import { findAiRankTab, getAiRankTabTrackValue } from '@/page/content/hot/ai/aiRankTabs'
import { feedDeleted } from '@/page/post/actions/feedBroadcasts'

const aiTab = 'HotPostsListV7?display=page&tab_id=ai_tool_rank'
/**
 * Counts log entries whose title contains the word, so it serves for requests as well as for
 * tracked events.
 */
const tracked = ({ host }: OpenedPage, event: string) =>
  host.log.entries.filter(({ title }) => title.includes(event)).length

test('records name the tabs by what they are called, however it is written', () => {
  // Each row is a tab, its index and the expected value. ' AI  编程 ' loses its spaces and capitals
  // and matches 'ai编程', 3. An unknown name falls back to its place, so index 4 gives 5, while 6
  // and NaN are outside the range and give 0.
  const cases = [
    [{ name: '随便', type: 'daily_hot' }, 6, 1],
    [{ name: ' AI  编程 ' }, 6, 3],
    [{ name: '写代码', rank_dimension: 'AIGC' }, 0, 5],
    [{ name: '新榜单' }, 4, 5],
    [{ name: '新榜单' }, 6, 0],
    [{ name: '新榜单' }, Number.NaN, 0],
  ] as const
  for (const [tab, index, value] of cases) expect(getAiRankTabTrackValue(tab, index)).toBe(value)
  const tabs = [
    { name: '今日最热', type: 'daily_hot' },
    { name: 'AI 编程' },
    { name: '大模型', rank_dimension: 'general' },
  ]
  // 'general' is found by key and '大模型' by name, both at 1 + 1 = 2. '没有' and the empty word match
  // nothing, and the -1 from the search is raised to 0.
  expect(['ai编程', 'general', '大模型', 'daily_hot', '没有', ''].map(word => findAiRankTab(tabs, word))).toEqual([
    ...[1, 2, 2],
    ...[0, 0, 0],
  ])
})

test('of two loads only the later one counts, and the tab that a link names stays the one to open', async () => {
  // Holds the resolvers of the tab requests, so the test decides when each is answered and in what
  // order.
  const waiting: ((reply: object) => void)[] = []
  startHost({
    answer: (path, reply) => (path.includes('ai_tabs') ? new Promise(resolve => waiting.push(resolve)) : reply),
  })
  const store = new AiProductRankStore()
  // The second call names no tab and no tab is active yet, so it keeps the name given to the
  // first.
  const loads = [store.init('AI 编程'), store.init()]
  // Both requests must be waiting before the replies; otherwise waiting[1]?. would quietly do
  // nothing.
  await expect.poll(() => waiting.length).toBe(2)
  waiting[1]?.({ result: 'ok', data: [{ name: '今日最热', type: 'daily_hot' }, { name: 'AI 编程' }] })
  // The older request is answered last. Its number is no longer the latest, so the store drops the
  // reply.
  waiting[0]?.({ result: 'ok', data: [{ name: '旧榜单' }] })
  await Promise.all(loads)
  expect(store).toMatchObject({ pageLoaderStatus: 'success', activeTabIndex: 1, activeTab: { name: 'AI 编程' } })
  expect(store.getTabStateSnapshotByKey('AI 编程').categoryItems).toHaveLength(8)
})

test('a failed page of earlier posts waits for a tap; then all of them are here, each once', async () => {
  const store = new AiProductRankStore()
  await store.init()
  const before = store.getTabStateSnapshotByKey('daily_hot')
  expect(before).toMatchObject({ historyHasMore: true, loaderStatus: 'success' })
  expect(before.dailyItems).toHaveLength(4)
  // Without the retry flag a page is asked for only while loadMoreStatus is 'success', so a
  // further call like these could not clear the error below.
  await store.loadDailyHot(true)
  await store.loadDailyHot(true)
  expect(store.loadMoreStatus).toBe('error')
  // The flag lets the failed page be asked for again.
  await store.loadDailyHot(true, true)
  await store.loadDailyHot(true)
  const { historyItems, historyHasMore, dailyItems } = store.getTabStateSnapshotByKey('daily_hot')
  expect(historyHasMore).toBe(false)
  // Later pages only lengthen the earlier part, since today's posts end at the first one marked as
  // earlier.
  expect(dailyItems).toHaveLength(4)
  // A set drops repeated ids, so equal sizes mean that no post came twice.
  expect(new Set(historyItems.map(({ id }) => id)).size).toBe(historyItems.length)
  expect(historyItems.length).toBeGreaterThan(before.historyItems.length + 10)
})

test('news reach a post by its number, wherever that stands', async () => {
  // The ids stand at the top, in style1 or in style35, under id or gid. The first post has two
  // different ones, and the third has an id of 0 beside its gid.
  const daily = [
    { id: 1, style1: { id: 9 }, common: { action_bar: {} } },
    { style1: { gid: 2 }, common: { action_bar: {} } },
    { style35: { gid: 3, id: 0 } },
    { style35: { id: 4 } },
  ]
  startHost({ answer: (path, reply) => (path.includes('ai_posts') ? { result: 'ok', daily } : reply) })
  const store = new AiProductRankStore()
  await store.init('daily_hot')
  // Gossip posts keep their likes in style35, the others in the action bar.
  const likes = () => store.list.map(({ common, style35 }) => style35?.likes ?? common?.action_bar?.like_cnt)
  // One id is a number and the other a string; both have to find their post.
  for (const fid of [1, '2']) store.updateFeedAction({ fid, praise_count: 5 })
  for (const id of [3, '4']) store.updateGossipFeedAction({ id, likes: 6 })
  expect(likes()).toEqual([5, 5, 6, 6])
})

test('a post of today is liked here as on its own page, and leaves the list when it is deleted', async () => {
  tallScreen()
  const page = await openPage(aiTab)
  await page.findByText('往期热议')
  const title = '从搬货到管十一个仓，我只学会了一件事'
  await page.findByText(title)
  // Looked up anew at each call, so the test does not hold on to an element that a redraw has
  // replaced.
  const like = () => page.getAllByRole('button', { name: /赞/ })[1] as HTMLElement
  const before = Number(like().textContent)
  fireEvent.click(like())
  // The member has liked it before.
  await expect.poll(() => Number(like().textContent)).toBe(before - 1)
  // The post's own page has to show the lowered count as well.
  page.host.open('FeedDetailPage?id=51301')
  const post = await page.openTop()
  await post.findAllByText(String(before - 1))

  feedDeleted.send({ fid: 51301 })
  await expect.poll(() => page.queryByText(title)).toBeNull()
})

test('a rank is loaded when it is opened, records that it was shown, and opens what has a way to it', async () => {
  tallScreen()
  const page = await openPage(aiTab)
  await page.findByText('往期热议')
  const requests = () => tracked(page, 'ai_products')
  // Opening the page loads the daily posts only; a product rank waits until its tab is chosen.
  expect(requests()).toBe(0)
  fireEvent.click(page.getByRole('tab', { name: '办公助手' }))
  await page.findByText('周报小满')
  expect(page.queryByText('三行纪要')).toBeTruthy()
  // Throws unless exactly one product is shown without a heat.
  page.getByText('--')
  fireEvent.click(page.getByRole('tab', { name: '今日最热' }))
  fireEvent.click(page.getByRole('tab', { name: '办公助手' }))
  // Daily, office, daily, office: four showings are recorded, but the office rank was already
  // loaded, so there is still one request.
  await expect.poll(() => tracked(page, 'ai_tool_rank_page_show')).toBe(4)
  expect(requests()).toBe(1)

  // A card without a target is disabled, so the tap leaves no record.
  fireEvent.click(page.getByText('折页'))
  expect(tracked(page, 'ai_hotpost_card_click')).toBe(0)
  fireEvent.click(page.getByText('周报小满'))
  expect(tracked(page, 'ai_hotpost_card_click')).toBe(1)
})

testDamagedReplies('hot_rank/ai_', answer => openPage(aiTab, { answer }))
