/*
 * Drives the hot list as a member would, from loading and failing to switching tabs and sharing.
 * Replies are replaced through answer or the host's mood, and native calls by functions that note
 * what they were given. The checks then read the page, the host's log and its overlays. Much of it
 * happens after a delay, so many checks poll instead of looking once.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, screen } from '@testing-library/react'
import { createRef } from 'react'
import { type FlatList, NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import { HotPane } from '@/page/content/hot/HotPane'
import { HotRankStore } from '@/page/content/hot/HotRankStore'

const inTab = 'HotPostsListV7?hosttype=702'
const onItsOwn = 'HotPostsListV7?display=page'
const first = '一位仓储总监说：先去站半个小时'
const tab = (page: OpenedPage, name: string) => page.getByRole('tab', { name })
/**
 * Returns a poll that has to be awaited; otherwise the test would go on before the tab has opened.
 */
const isOpen = (page: OpenedPage, name: string) =>
  expect.poll(() => tab(page, name).getAttribute('aria-selected')).toBe('true')

/**
 * Counts log entries by a part of their title, which fits requests as well as tracked events.
 */
const asked = ({ host }: OpenedPage, path: string) =>
  host.log.entries.filter(({ title }) => title.includes(path)).length

test('the host pulls the hot list in its tab: all of it is asked for anew, once', async () => {
  const page = await openPage(inTab)
  await page.findByText(first)
  const before = asked(page, 'tab_list')
  // Both pulls fall into one act, so the second comes while the first is still at work.
  await act(async () => {
    page.host.refresh.ask()
    page.host.refresh.ask()
  })
  await expect.poll(() => page.host.refresh.running).toBeUndefined()
  // One round asks tab_list twice, for the posts and for the topics. Two more entries therefore
  // mean one round for two pulls; a second round would make it four.
  await expect.poll(() => asked(page, 'tab_list')).toBe(before + 2)
  page.getByText(first)
})

// Two ways out of two states: after a failure the host's pull brings the tabs, after an empty
// reply the tap on retry does.
test('offline there is a reason and a way to try again; whatever brings the tabs ends it', async () => {
  const page = await openPage(inTab, { mood: 'failing' })
  await page.findByText('服务开小差了，请稍后再试')
  page.host.switches.mood = 'normal'
  await act(async () => page.host.refresh.ask())
  await page.findByText(first)

  const other = await openPage(onItsOwn, { mood: 'empty' })
  await other.findByText('榜单正在更新中')
  other.host.switches.mood = 'normal'
  fireEvent.click(other.getByText('点击重试'))
  await other.findByText(first)
})

test('posts that fail under tabs that came say so, and can be asked for again', async () => {
  let fails = true
  // Only tab_list fails. The path of the tabs does not contain that word, so the tabs still come.
  const answer = (path: string, reply: unknown) =>
    fails && path.includes('tab_list') ? { result: 'error', error_msg: '热帖走丢了' } : reply
  const page = await openPage(inTab, { answer })
  await page.findByText('热帖走丢了')
  fails = false
  fireEvent.click(page.getByText('点击重试'))
  await page.findByText(first)
  await page.findByText('栖栖热榜规则说明')
})

// No wait between the taps: the second falls while the first tab may still be opening.
test('of two tabs that are tapped in haste the last one opens', async () => {
  const page = await openPage(onItsOwn)
  await page.findByText(first)
  fireEvent.click(tab(page, '创作者榜'))
  fireEvent.click(tab(page, '公司榜'))
  await isOpen(page, '公司榜')
})

test('the end of a list leads to the next tab, and a tab that is a link stays closed', async () => {
  const answer = (path: string, reply: unknown) =>
    path.includes('hot_rank/tabs')
      ? {
          result: 'ok',
          tabs: [
            { id: 'link', name: '话题广场', target: 'vornkelto://rct?component=GossipTopicsSquare' },
            { id: '01', tab_name: 'main', name: '热帖' },
            { id: 'later', tab_name: 'unknown', name: '以后', badge: '上新' },
          ],
        }
      : reply
  // The link asks for a tab that only leads elsewhere, so the page has to open the next real one
  // instead.
  const page = await openPage(`${onItsOwn}&tab_id=link`, { answer })
  await page.findByText(first)
  await isOpen(page, '热帖')
  // Two taps in a row may open the target and report the click only once.
  fireEvent.click(tab(page, '话题广场'))
  fireEvent.click(tab(page, '话题广场'))
  await expect.poll(() => page.host.pages.front?.target).toBe('GossipTopicsSquare')
  expect(asked(page, 'tab_bar.tab.click')).toBe(1)
  // The tab that was open stays selected, although another one was tapped.
  await isOpen(page, '热帖')

  // The badge is there before the tab is opened and gone afterwards; getByText throws if it is
  // missing, so this line is a check too.
  page.getByText('上新')
  fireEvent.click(page.getByText('看看下一个榜单'))
  await isOpen(page, '以后')
  expect(page.queryByText('上新')).toBeNull()
})

test.each(['main', 'creator_rank_list', 'company_ranking', 'zal_company'])(
  'whoever draws the tab %s gets hold of its list',
  async tab_name => {
    const listRef = createRef<FlatList>()
    // The pane is drawn alone with a fresh store, which shows that the ref is passed on by the
    // pane and not by the page around it.
    await openPage(
      <HotPane tab={{ tab_name }} rootStore={new HotRankStore()} onFooterPress={() => {}} listRef={listRef} />,
    )
    // The ref may be filled only once the list is drawn, hence the poll.
    await expect.poll(() => listRef.current?.scrollToOffset).toBeTypeOf('function')
  },
)

test('the hot topics go out as one picture, and as a link to all of them', async () => {
  const page = await openPage(inTab)
  const taken: number[] = []
  const copied: string[] = []
  // Stands in for the native side: the capture answers at once with a path, which has to turn up
  // as card_icon in the share.
  Object.assign(NativeModules.KeltoNative as object, {
    captureView(node: number, _options: string, answer: (path: string) => void) {
      taken.push(node)
      answer('/cache/hot.jpg')
    },
    copy_text: (text: string) => copied.push(text),
  })
  await page.findByText(first)
  fireEvent.click(page.getByLabelText('分享榜单'))
  fireEvent.click(await screen.findByText('微信好友'))
  await expect
    .poll(() => page.host.overlays.shown)
    .toMatchObject([{ kind: 'share', channel: 'wechat', share: { card_icon: '/cache/hot.jpg' } }])
  expect(taken).toHaveLength(1)
  // The picture is gone: the topics stand there once.
  await expect.poll(() => page.getAllByText(first)).toHaveLength(1)

  fireEvent.click(page.getByLabelText('分享榜单'))
  fireEvent.click(await screen.findByText('复制链接'))
  // The main tab has a link of its own ending in topic; the other tabs would lead to the creators.
  expect(copied).toEqual([expect.stringMatching(/n\/content\/hot-rank\/topic$/)])
})

test('who leaves a tab while its picture is taken shares none, of no tab', async () => {
  const page = await openPage(inTab)
  // Holds the callbacks back, so the capture stays unfinished until the test answers it.
  const answers: ((path: string) => void)[] = []
  Object.assign(NativeModules.KeltoNative as object, {
    captureView: (_node: number, _options: string, answer: (path: string) => void) => answers.push(answer),
  })
  await page.findByText(first)
  fireEvent.click(page.getByLabelText('分享榜单'))
  fireEvent.click(await screen.findByText('微信好友'))
  await expect.poll(() => answers).toHaveLength(1)
  // Leaves the tab between the request for the picture and its answer.
  fireEvent.click(tab(page, '创作者榜'))
  await page.findByText('榜单规则说明：')
  await act(async () => answers[0]?.('/cache/late.jpg'))
  // Still one request: the tab that is open now has not started a capture in place of the old one.
  expect(answers).toHaveLength(1)
  // The late path is dropped, and no share opens for either tab.
  expect(page.host.overlays.shown).toEqual([])
})

test('the AI ranks go out as a card, and into a post as a text', async () => {
  const page = await openPage(`${inTab}&tab_id=ai_tool_rank`)
  const shared: unknown[][] = []
  Object.assign(NativeModules.KeltoNativeFeed as object, {
    // Keeps the channel and two fields from the JSON strings; a field that is absent reads as
    // undefined, which the check below expects for the first two.
    shareToChannel: (_react_id: string, channel: number, card: string, extra: string) =>
      shared.push([channel, JSON.parse(card).card_url, JSON.parse(extra).content_text]),
  })
  const rank = 'https://web.kelto.example/n/content/hot-rank/ai?tab_id=ai_tool_rank'
  // Shared one after the other on the same page, so the entries stand in the order of the taps.
  for (const channel of ['微信好友', '栖栖好友', '栖栖动态']) {
    fireEvent.click(await page.findByLabelText('分享榜单'))
    fireEvent.click(await screen.findByText(channel))
  }
  // The name of the open rank goes into the link percent-encoded, as it is not plain ASCII.
  const general = `${rank}&ai_rank_tab=${encodeURIComponent('通用大模型')}`
  // The second channel gets the link without the open rank, the others with it. Only the post has
  // a text, and that text carries the shorter link.
  expect(shared).toEqual([
    [2, general, undefined],
    [6, rank, undefined],
    [1, general, `来看看栖栖 AI 热度榜：${rank}`],
  ])
})

test('guests see the hot posts with their ranks', async () => {
  const page = await openPage('FeedTopTen')
  await page.findAllByRole('button', { name: /点赞/ })
  // The rank of the first post; without showTopTen among the item props nothing here would ask for
  // it.
  page.getByText('1')
})

testDamagedReplies('hot_rank/tab', answer => openPage(inTab, { answer }))
testDamagedReplies('hot_posts_list_guest', answer => openPage('FeedTopTen', { answer }))
