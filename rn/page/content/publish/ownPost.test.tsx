/*
 * Follows the member's own posts from the editor to the feed against a simulated host. The tests
 * steer the host by its switches, by the way its broadcasts travel and by closing its overlays,
 * then look at what the open feeds show. Since news arrives asynchronously, most checks wait for a
 * state; where absence is checked, something else has to be awaited first, or the check could pass
 * too early.
 */
import { answerHost } from '@test/answerHost'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { writePost } from '@test/writePost'
import { fireEvent, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { FriendFeedPubEntrance } from '@/page/content/publish/entrance/FriendFeedPubEntrance'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'

type Host = OpenedPage['host']

/**
 * Waits until the editor is the one overlay shown. The check of kind that follows narrows the
 * type, so that callers can use onSend and pickPictures.
 */
async function editorOf({ overlays }: Host) {
  await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'editor' }])
  const [editor] = overlays.shown
  if (editor?.kind !== 'editor') throw new Error('No editor')
  return editor
}

/** Deletes the first post of the feed, and says yes. */
async function deleteFirst({ getAllByLabelText, host }: OpenedPage) {
  fireEvent.click(getAllByLabelText('删除')[0] as Element)
  await answerHost(host)
}

/** Writes a post from the entrance of an older host, while two home feeds are open. */
async function writeOverFeeds(broadcasts: TestSwitches['broadcasts'], mood: 'normal' | 'failing') {
  const entrance = await openPage(<FriendFeedPubEntrance />, { without: ['is_support_schema'], broadcasts })
  const { host } = entrance
  const openFeed = async () => {
    host.open('MainFeedListV7?display=page')
    const feed = await entrance.openTop()
    await feed.findAllByLabelText(/^评论/)
    return feed
  }
  // Opened one after the other: the second starts when the first already shows its comments. With
  // two feeds, news that reaches just one of them is noticed.
  const feeds = [await openFeed(), await openFeed()]
  // Expects the same number of matches in both feeds, so a post that is missing and one that
  // stands there twice both fail.
  const inEach = (text: string | RegExp, count: number) =>
    waitFor(() => expect(feeds.map(feed => feed.queryAllByText(text).length)).toEqual([count, count]))

  // Set before the editor sends, so the very first try already meets this state of the host.
  host.switches.mood = mood
  fireEvent.click(entrance.getByText('发动态'))
  const editor = await editorOf(host)
  expect(editor).toMatchObject({ title: '发布动态', most: 250 })
  host.overlays.close(editor, () => editor.onSend('周五的第一杯咖啡'))
  await inEach('周五的第一杯咖啡', 1)
  return { host, feeds, inEach }
}

/**
 * The labels of a post that is not online yet: failed, being sent or waiting.
 */
const onItsWay = /重新发布|正在发布|等待发布/

test.each(['normal', 'late', 'twice'] as const)(
  'a post that failed is sent again, and every open feed shows it; broadcasts travel: %s',
  async broadcasts => {
    const { host, feeds, inEach } = await writeOverFeeds(broadcasts, 'failing')
    await inEach('重新发布', 1)
    // The host has to recover before the click, or the second try would fail like the first.
    host.switches.mood = 'normal'
    // What was told before the failure may be told again meanwhile.
    fireEvent.click((await feeds[0]?.findByText('重新发布')) as Element)
    // The retry label also vanishes while the post is merely being sent, so the next line waits
    // until no label of a pending post is left. The last one makes sure that the retry added no
    // second copy.
    await inEach('重新发布', 0)
    await inEach(onItsWay, 0)
    await inEach('周五的第一杯咖啡', 1)
  },
)

test('a post whose steps are told backwards stands there once, and is online', async () => {
  const { inEach } = await writeOverFeeds('reversed', 'normal')
  // A wait for zero labels is content with the first moment that fits, which may come before the
  // late steps arrive. The pause gives them time to do harm first.
  await new Promise(resolve => setTimeout(resolve, 1500))
  await inEach(onItsWay, 0)
  await inEach('周五的第一杯咖啡', 1)
})

test('a failed post that is deleted leaves every open feed', async () => {
  const { feeds, inEach } = await writeOverFeeds('normal', 'failing')
  await inEach('重新发布', 1)
  // Deleted in the first feed alone; the second has to learn of it from the host.
  await deleteFirst(feeds[0] as OpenedPage)
  await inEach('周五的第一杯咖啡', 0)
})

test('an anonymous post that failed can be deleted too', async () => {
  const feed = await openPage('MainFeedListV7')
  await feed.findAllByLabelText(/^评论/)
  feed.host.switches.mood = 'failing'
  // Calls the host directly, because this post needs ContentPublishTarget.
  KeltoNative.showPublish?.('1', toJson({ target: publishTargets.ContentPublishTarget }))
  const editor = await editorOf(feed.host)
  feed.host.overlays.close(editor, () => editor.onSend('周五不想加班', { name: 1 }))
  await feed.findByText('重新发布')
  await deleteFirst(feed)
  await waitFor(() => expect(feed.queryByText('周五不想加班')).toBeNull())
})

test('a post that has failed is still there after a new start, until it is deleted', async () => {
  const { host } = await openPage('MainFeedListV7', { mood: 'failing' })
  await writePost(host, { text: '网络不好的一天。', hash: '7', target: publishTargets.MainPublishTarget })
  // Opens the feed anew with a host that still fails, so the post cannot have gone online between
  // two starts.
  const restart = () => openPage('MainFeedListV7', { mood: 'failing' })
  const next = await restart()
  await next.findByText('重新发布')
  await next.findByText('网络不好的一天。')
  await deleteFirst(next)
  await waitFor(() => expect(next.queryByText('网络不好的一天。')).toBeNull())

  const last = await restart()
  // Waits for other content of the feed first: on a page that is still empty, the missing post
  // would prove nothing.
  await last.findByText(/服务/)
  expect(last.queryByText('网络不好的一天。')).toBeNull()
})

test('a post with a picture goes online, and the feed says so', async () => {
  const { host, ...feed } = await openPage('MainFeedListV7')
  await feed.findAllByLabelText(/^评论/)
  host.publish()
  const editor = await editorOf(host)
  // Filled by the callback of pickPictures once the gallery closes, and handed to onSend after
  // that. Of the gallery's pictures slice(1, 2) takes just the second.
  const pictures: string[] = []
  editor.pickPictures?.(9, urls => pictures.push(...urls))
  await expect.poll(() => host.overlays.shown.at(-1)).toMatchObject({ kind: 'gallery' })
  const gallery = host.overlays.shown.at(-1)
  if (gallery?.kind === 'gallery') host.overlays.close(gallery, () => gallery.onPick(gallery.urls.slice(1, 2)))
  host.overlays.close(editor, () => editor.onSend('午休时拍的', { pictures }))
  await feed.findByText('午休时拍的')
  await feed.findByText(/^发布成功/)
})

// While the post is written the open page is a plain text, with no feed to hear of it. The feed
// must therefore find the post when it opens.
test('what was written before the feed is opened stands in it', async () => {
  const { host, openTop } = await openPage(<Text>消息</Text>)
  await writePost(host, { text: '今天第一次用新版本。', hash: '7', target: publishTargets.MainPublishTarget })
  host.open('MainFeedListV7')
  await (await openTop()).findByText('今天第一次用新版本。')
})
