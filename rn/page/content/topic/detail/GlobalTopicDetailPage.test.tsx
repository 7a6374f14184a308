/*
 * Runs the topic page against a simulated host and checks what the member sees, along with the
 * host's log of requests. The tests cover following, the orders, punch cards, publishing and
 * sending again, managing posts, repeated events and topics that cannot be shown. Most steps go
 * through `tap` and `write`, which wait for their target. The number of posts in the header is the
 * usual witness: it has to move by exactly one for each post that is added or removed.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { type OpenedPage, openPage } from '@test/openPage'
import { tallScreen } from '@test/tallScreen'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { circlePublishTarget } from '@/page/content/publish/queue/publishTargets'
import { managePost } from '@/page/content/topic/detail/managePost'

const tap = async (page: OpenedPage, name: string) => fireEvent.click(await page.findByText(name))
const toastOf = ({ host }: OpenedPage) => host.overlays.toast?.text
/**
 * Entries of the host's log whose title contains `path`; their number shows how often something
 * was requested.
 */
const asked = ({ host }: OpenedPage, path: string) => host.log.entries.filter(({ title }) => title.includes(path))

/** Writes a post in the editor that the page has opened. */
async function write({ host: { overlays } }: OpenedPage, text: string) {
  // The array has to match in length too, so this waits until the editor is the only overlay.
  // Reading `shown` right after the tap could come too early.
  await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'editor' }])
  const [editor] = overlays.shown
  if (editor?.kind === 'editor') overlays.close(editor, () => editor.onSend(text))
}

test('a tag on a card leads to its topic, which is followed and read in another order: neither draws the other', async () => {
  const list = await openPage('GossipMainListPage')
  fireEvent.click(await list.findByText(/^#\s*裸辞之后$/))
  const page = await list.openTop()
  await page.findByText('第一个星期像放假，后来呢')

  const followed = await countRenders(async () => {
    fireEvent.click(page.getByLabelText('关注'))
    await page.findByLabelText('已关注')
  })
  // Following changes the header and the menu, each of which may draw once. A row or card in this
  // record would mean that the state of following had leaked into the list.
  expect(followed).toMatchObject({ GlobalTopicHeader: 1, TopicMenu: 1 })
  expect(followed).not.toHaveProperty('GlobalTopicFeedRow')
  expect(followed).not.toHaveProperty('GossipCardView')
  expect(toastOf(page)).toBe('关注成功')
  await page.findByText('关注成功，也来说两句吧')

  const ordered = await countRenders(() => tap(page, '最新'))
  expect(ordered).toHaveProperty('GlobalTopicFeedRow')
  expect(ordered).not.toHaveProperty('GlobalTopicHeader')
})

test('posts come in the order that the member chooses, or summed up', async () => {
  const page = await openPage('GlobalTopicDetailPage?id=7')
  await tap(page, 'AI总结')
  await page.findByText(/包裹到了没有/)
  // An immediate query is enough here, because the summary found above takes the place of the
  // list.
  expect(page.queryByText('转行')).toBeNull()
  await tap(page, '最新')
  await page.findByText('转行')
  await page.findByText(/^把新版地图给/)
  expect(page.queryByText('台风来之前，我们收了六千辆车')).toBeNull()
  await tap(page, '热门')
  await page.findByText('台风来之前，我们收了六千辆车')
})

test('a post that is too short punches no card, a longer one does, and the card can be shared', async () => {
  const page = await openPage('GlobalTopicDetailPage?id=33')
  // How many days there are depends on the hour.
  const days = Number((await page.findByText(/^已打卡 \d 天$/)).textContent?.replace(/\D/g, ''))
  // Keeps the digits alone: '已打卡 3 天' gives 3. The later checks compare with this number instead
  // of a fixed one.
  await tap(page, '今天记下了什么？')
  await write(page, '开了三个会')
  // The short post still counts as a post, from 6 to 7; only the days stay as they were.
  await page.findByText('7条内容')
  expect(toastOf(page)).toBe('字数不够，未打卡成功')
  await page.findByText(`已打卡 ${days} 天`)

  passTime(1000)
  await tap(page, '今天')
  await write(page, '上午开了三个会，下午把三个会的结论合成了一句话，晚上发现这句话早上就有人说过。')
  await page.findByText(`已打卡 ${days + 1} 天`)
  await page.findByText('8条内容')

  await tap(page, '晒打卡')
  await page.findByLabelText('要分享的图片')
})

test('a post counts in its own topic alone', async () => {
  const page = await openPage('GlobalTopicDetailPage?id=36')
  await page.findByText('4条内容')
  // The first page stays open beneath the second, so both hear of the new post. The last two
  // checks show that the first kept its number and its list.
  page.host.open('GlobalTopicDetailPage?id=38')
  const other = await page.openTop()
  await other.findByText('3条内容')
  await tap(other, '立即参与')
  await write(other, '今年的自评写了四稿，第五稿是老板写的')
  await other.findByText('4条内容')
  await other.findByText('今年的自评写了四稿，第五稿是老板写的')
  expect(page.getByText('4条内容')).toBeTruthy()
  expect(page.queryByText('今年的自评写了四稿，第五稿是老板写的')).toBeNull()
})

test('a post that fails stands above the others in any order until it is sent again, and counts once', async () => {
  const text = '自评写到第五稿，删回了第一稿'
  const page = await openPage('GlobalTopicDetailPage?id=38')
  await page.findByText('3条内容')
  // Switched only after the topic has loaded, so that it is the publishing that fails. The count
  // stays at 3, as a post that was not sent is not counted.
  page.host.switches.mood = 'failing'
  await tap(page, '立即参与')
  await write(page, text)
  await page.findByText('重新发布')
  expect(page.getByText('3条内容')).toBeTruthy()
  page.host.switches.mood = 'normal'
  // That is another list.
  await tap(page, '最新')
  // One request for the first list and one for the new order. Waiting for the second makes sure
  // that sending again happens from the other list.
  await expect.poll(() => asked(page, 'gtopic_feeds')).toHaveLength(2)
  await tap(page, '重新发布')
  await page.findByText('4条内容')
  // Once sent, the post must not appear both as the failed one and as a row of the list.
  expect(page.getAllByText(text)).toHaveLength(1)
})

test('the host of a topic pins a post and takes others out; with too few left nobody can be invited', async () => {
  tallScreen()
  const page = await openPage('GlobalTopicDetailPage?id=41')
  const authors = () => page.getAllByText(/ · /).map(({ textContent }) => textContent)
  const manage = async (place: number, choice: string) => {
    fireEvent.click(page.getAllByLabelText('管理这条内容')[place] as Element)
    await tap(page, choice)
  }
  await waitFor(() => expect(page.getAllByLabelText('管理这条内容')).toHaveLength(5))
  // Remembered before pinning, because afterwards another post stands in third place.
  const third = authors()[2]
  await manage(2, '置顶')
  await waitFor(() => expect(authors()[0]).toBe(third))
  fireEvent.click(page.getAllByLabelText('管理这条内容')[0] as Element)
  await page.findByText('取消置顶')

  // Asked for in haste, all three arrive.
  await Promise.all([51113, 51108, 51102].map(id => managePost('remove', 41, { id, style1: {} })))
  await waitFor(() => expect(page.getAllByLabelText('管理这条内容')).toHaveLength(2))
  await page.findByText('2条内容')
  // One request for the pin and three for the removals.
  expect(asked(page, 'update_global_topic_gids')).toHaveLength(4)

  await tap(page, '邀请参与')
  // Two posts are left and one is missing, so three are needed; the post written next makes up the
  // number and the second attempt goes through.
  expect(await answerHost(page.host, '去发布')).toMatchObject({ message: expect.stringContaining('目前差1条') })
  await write(page, '复盘写到一半，发现问题是会议太多')
  await page.findByText('3条内容')
  await tap(page, '邀请参与')
  await answerHost(page.host, '现在邀请')
  await waitFor(() => expect(page.queryByText('邀请参与')).toBeNull())
  expect(toastOf(page)).toBe('邀请成功')
})

test('news of a post that comes twice is counted once', async () => {
  const page = await openPage('GlobalTopicDetailPage?id=41')
  await page.findByText('5条内容')
  // The same event object is raised twice in a row. The first pair has to take 5 to 4 and not 3,
  // the second 4 to 5 and not 6.
  const raiseTwice = (name: string, event: object) => {
    page.host.raise(name, event)
    page.host.raise(name, event)
  }
  raiseTwice('globalTopicFeedManage', { id: 41, action: 'remove', feed: { id: 51113, style1: {} } })
  await page.findByText('4条内容')
  const gossip = { id: 5, egid: 'e5', text: '复盘写到一半', global_topics: [{ id: 41 }] }
  const data = { target: circlePublishTarget, publish_return_data: { gossip } }
  raiseTwice('action.to.webview', { action: 'native_publish_success', data })
  await page.findByText('5条内容')
})

test('a topic that cannot be loaded says why; one of another company stays closed', async () => {
  const gone = await openPage('GlobalTopicDetailPage?id=1')
  await gone.findByText('话题不存在或已下线')
  const closed = await openPage('GlobalTopicDetailPage?id=35')
  await closed.findByText('同事圈私密话题')
  // The posts of a closed topic are not even requested.
  expect(asked(closed, 'gtopic_feeds')).toEqual([])
})

// Passes on how to open the page with the answers that the shared helper supplies for these
// requests.
testDamagedReplies('gtopic_', answer => openPage('GlobalTopicDetailPage?id=33', { answer }))
