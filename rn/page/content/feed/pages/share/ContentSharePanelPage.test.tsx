/*
 * Drives the share panel as a member would, against a test host that keeps a log, a stack of pages
 * and the overlays shown. Most cases open a page of cards, tap its share button and then choose a
 * row in the panel that comes on top. What follows is asynchronous, so the tests poll the host
 * until the overlay, the toast or the log entry is there. The page below has to carry out the
 * choice after the panel has closed, which is why many cases also check which page is in front.
 */
import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { act, fireEvent } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { usePageContext } from '@/core/page/PageContext'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import { openSharePage } from '@/page/post/actions/cardActions'

interface Card {
  type: 'feed' | 'gossip'
  data: object
}

/** A page with two lists, each of which answers. */
function Cards({ type, data }: Card) {
  // The id is passed on with the card, so that the choice made in the panel can find its way back
  // to this page.
  const { react_id } = usePageContext()
  // Called twice on purpose: with two listeners on one page, a choice must still be carried out
  // once.
  useShareAnswers()
  useShareAnswers()
  return <Text onPress={() => openSharePage({ reactId: react_id, cardData: data, type, from: 'list' })}>分享</Text>
}

/**
 * Answers the page below along with its panel, so react_id is that of the page below and not of
 * the panel.
 */
async function openPanel(card: Card, switches?: TestSwitches) {
  const page = await openPage(<Cards {...card} />, switches)
  fireEvent.click(page.getByText('分享'))
  return { ...page, panel: await page.openTop() }
}

/**
 * The flags decide which rows the panel offers: can_delete brings 删除, and is_collected turns the
 * collecting row into 移除收藏.
 */
const post = { id: 51301, config: { can_delete: 1, can_collect: 1, is_collected: 1 }, common: { action_bar: {} } }
const gossip = { id: 61001, egid: 'g61001', share_url: 'https://web.kelto.example/n/content/gossip-detail/61001' }

test('a post is shared once, from the page below, and counted', async () => {
  const { panel, host, react_id } = await openPanel({ type: 'feed', data: post })
  fireEvent.click(await panel.findByText('微信好友'))
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'share', channel: '2' }])
  // The panel has closed itself by now, and the page that opened it is in front again.
  await expect.poll(() => host.pages.front?.react_id).toBe(react_id)
  const [share] = host.overlays.shown
  // Closing the sheet with its onShare plays a share that went through. The check of kind narrows
  // the type, as other overlays have no onShare.
  if (share?.kind === 'share') host.overlays.close(share, share.onShare)

  // The order counts here: the choice is broadcast first, and the changed counts follow once the
  // share is done.
  const told = () => host.log.entries.filter(({ kind }) => kind === 'broadcast').map(({ title }) => title)
  await expect.poll(told).toEqual(['click_share_channel', 'feed_action_changed'])
  const records = host.log.entries.filter(({ title }) => title === 'feed_share_panel_select')
  expect(records).toMatchObject([{ detail: { click: '2', id: '51301', operation_id: expect.any(String) } }])
  // The broadcast has to name the page below, and must leave out the login data that the page
  // context holds.
  const sent = JSON.stringify(host.log.entries.find(({ title }) => title === 'click_share_channel'))
  expect(sent).toContain(`"page_id":"${react_id}"`)
  expect(sent).not.toMatch(/access_token|"u":/)
})

test.each(['GossipOutsideCircle?webcid=302', 'FriendFeedPage?tab=all'])('%s shares its posts', async target => {
  const { host, ...page } = await openPage(target)
  const [share] = await page.findAllByRole('button', { name: /^分享/ })
  fireEvent.click(share as Element)
  fireEvent.click(await (await page.openTop()).findByText('微信好友'))
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'share' }])
})

test('a post is shared from its card and from its pictures, and each share counts', async () => {
  const { host, ...feed } = await openPage('MainFeedListV7')
  const [share] = await feed.findAllByRole('button', { name: /^分享/ })
  // The number on the button is the share count. If it is 5 here, it reads 6 after the link is
  // copied and 7 after the share from the viewer.
  const before = Number(share?.textContent)
  fireEvent.click(share as Element)
  fireEvent.click(await (await feed.openTop()).findByText('复制链接'))
  await expect.poll(() => Number(share?.textContent)).toBe(before + 1)
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'share' }])
  // Calling off the sheet takes nothing back: the copied link stays counted, as the sum at the end
  // shows.
  host.overlays.cancel()
  await expect.poll(() => host.pages.front?.react_id).toBe(feed.react_id)

  fireEvent.click(feed.getAllByLabelText(/^图片1/)[0] as Element)
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'images' }])
  const [pictures] = host.overlays.shown
  // The viewer belongs to the host, so its share button is pressed by closing the overlay with
  // that action.
  if (pictures?.kind === 'images') host.overlays.close(pictures, pictures.actions?.share)
  fireEvent.click(await (await feed.openTop()).findByText('微信好友'))
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'share' }])
  const [panel] = host.overlays.shown
  if (panel?.kind === 'share') host.overlays.close(panel, panel.onShare)
  await expect.poll(() => Number(share?.textContent)).toBe(before + 2)
})

test('a panel that knows the id alone tells pages no counts', async () => {
  // Opened by its address, the page gets no card data, and its feed is no more than the id from
  // the route.
  const { host, ...panel } = await openPage('ContentSharePanelPage?id=51301&type=feed')
  fireEvent.click(await panel.findByText('复制链接'))
  const titles = () => host.log.entries.map(({ title }) => title)
  // The server is still told of the share. Waiting for this request first gives the check below a
  // moment at which the share has been handled.
  await expect.poll(titles).toContain('GET /open/feed/v6/share_feed_incr')
  expect(titles()).not.toContain('feed_action_changed')
})

test('what else the panel offers is done by the page below too, which stays open', async () => {
  // The deletion alone is answered by hand, and other paths keep the reply they would have had.
  const { panel, host, react_id } = await openPanel(
    { type: 'feed', data: post },
    { answer: (path, reply) => (path.includes('/del') ? { result: 'ok' } : reply) },
  )
  await panel.findByText('移除收藏')
  fireEvent.click(panel.getByText('删除'))
  // The question comes up through the host, and answerHost answers it before the deletion goes on.
  expect(await answerHost(host)).toMatchObject({ message: '确认要删除吗？' })
  await expect.poll(() => host.overlays.toast?.text).toBe('动态删除成功')
  await expect.poll(() => host.pages.front?.react_id).toBe(react_id)
})

test('why a share was refused is told, though the panel is gone by then', async () => {
  // In the failing mood the requests fail, and the reason must reach the member as a toast, which
  // does not depend on the panel.
  const { panel, host } = await openPanel({ type: 'feed', data: post }, { mood: 'failing' })
  fireEvent.click(await panel.findByText('朋友圈'))
  await expect.poll(() => host.overlays.toast?.text).toContain('服务')
})

test('an anonymous post has rows of its own, and that of a colleague is not offered to other members', async () => {
  // Category 1 marks what a colleague wrote. The panel page then passes 'company_circle' to the
  // share board, and the row for other members is absent.
  const { panel, host, react_id } = await openPanel({ type: 'gossip', data: { ...gossip, gossip_category: 1 } })
  const copy = await panel.findByText('复制链接')
  // The copy row was awaited first, so the panel is drawn by now and a missing row is truly
  // missing.
  for (const absent of ['举报', '栖栖好友']) expect(panel.queryByText(absent)).toBeNull()
  fireEvent.click(copy)
  // The channel is appended to the share_url of the post, here share_channel=5 for the copied
  // link.
  await expect.poll(() => JSON.stringify(host.log.entries)).toContain('gossip-detail/61001?share_channel=5')
  await expect.poll(() => host.pages.front?.react_id).toBe(react_id)
})

test('a choice that is told twice is done once', async () => {
  const { panel, host } = await openPanel({ type: 'gossip', data: gossip })
  fireEvent.click(await panel.findByText('微信好友'))
  const calls = (name: string) => host.log.entries.filter(({ title }) => title === name)
  await expect.poll(() => calls('shareGossipToChannel')).toHaveLength(1)
  // Raises the recorded choice once more with the same detail, as if the host had delivered it
  // again.
  host.raise('action.to.webview', calls('click_share_channel')[0]?.detail as object)
  expect(calls('shareGossipToChannel')).toHaveLength(1)
})

test('cancelling closes the panel alone', async () => {
  const { panel, host, react_id } = await openPanel({ type: 'feed', data: post })
  fireEvent.click(await panel.findByText('取消'))
  await expect.poll(() => host.pages.front?.react_id).toBe(react_id)
  expect(host.overlays.shown).toEqual([])
})

/**
 * Both posts below need a picture, since the viewer opens from one.
 */
const picture = { url: 'https://pictures.kelto.example/1.jpg', x: 400, y: 300 }

// Each row holds a name, the item in the feed and the broadcast expected at the end. The post
// starts with 3 likes and no share count, so one like and one share give 4 and 1. The anonymous
// post has the same numbers under other field names.
test.each([
  [
    'a post',
    { id: 51301, common: { action_bar: { like_cnt: 3 } }, style1: { imgs: [picture] } },
    ['feed_action_changed', { is_praised: 1, praise_count: 4, spread_count: 1 }],
  ],
  [
    'an anonymous post',
    { id: 'gossip_71001', style44: { id: 71001, egid: 'g71001', likes: 3, pics: [picture] } },
    ['gossip_action_changed', { mylike: 1, likes: 4, spreads: 1 }],
  ],
] as const)('%s that was liked in the picture viewer stays liked when it is shared there', async (_, item, told) => {
  const { host, openTop, ...page } = await openPage('MainFeedListV7', {
    // The feed holds just the one item, so the first picture found is that of the post under test.
    answer: (path, reply) => (path.includes('home_feeds') ? { result: 'ok', feeds: [item] } : reply),
  })
  fireEvent.click(await page.findByLabelText(/^图片1/))
  const shown = () => host.overlays.shown.at(-1)
  await expect.poll(shown).toMatchObject({ kind: 'images' })
  const viewer = shown()
  const buttons = viewer?.kind === 'images' ? viewer.actions : undefined
  // The like has to be through before sharing: the panel gets its copy of the post from the
  // viewer, and this copy may still say 3 likes.
  await act(async () => buttons?.like())
  act(() => buttons?.share())

  const panel = await openTop()
  fireEvent.click(await panel.findByText('微信好友'))
  await expect.poll(shown).toMatchObject({ kind: 'share' })
  const share = shown()
  if (share?.kind === 'share') host.overlays.close(share, share.onShare)
  const [tag, counts] = told
  // The like can have sent a broadcast with the same title, so the last entry is taken, which
  // carries the share too.
  const sent = () => host.log.entries.findLast(({ title }) => title === tag)?.detail
  await expect.poll(sent).toMatchObject({ data: counts })
})
