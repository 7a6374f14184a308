import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { FriendFeedPubEntrance } from '@/page/content/publish/entrance/FriendFeedPubEntrance'

/** Writes a post from the entrance of an older host, while two home feeds are open. */
async function writeOverFeeds(broadcasts: TestSwitches['broadcasts'], mood: 'normal' | 'failing') {
  const entrance = await openPage(<FriendFeedPubEntrance />, { without: ['is_support_schema'], broadcasts })
  const { host } = entrance
  const openFeed = async () => {
    host.open('MainFeedListV7?display=page')
    const feed = await entrance.openTop()
    await feed.findAllByLabelText('评论')
    return feed
  }
  const feeds = [await openFeed(), await openFeed()]
  const inEach = (text: string | RegExp, count: number) =>
    waitFor(() => expect(feeds.map(feed => feed.queryAllByText(text).length)).toEqual([count, count]))

  host.switches.mood = mood
  fireEvent.click(entrance.getByText('发动态'))
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'editor', title: '发布动态', most: 250 }])
  const [editor] = host.overlays.shown
  if (editor?.kind !== 'editor') throw new Error('No editor')
  host.overlays.close(editor, () => editor.onSend('周五的第一杯咖啡'))
  await inEach('周五的第一杯咖啡', 1)
  return { host, feeds, inEach }
}

const onItsWay = /重新发布|正在发布|等待发布/

test.each(['normal', 'late', 'twice'] as const)(
  'a post that failed is sent again, and every open feed shows it; broadcasts travel: %s',
  async broadcasts => {
    const { host, feeds, inEach } = await writeOverFeeds(broadcasts, 'failing')
    await inEach('重新发布', 1)
    host.switches.mood = 'normal'
    fireEvent.click(feeds[0]?.getByText('重新发布') as Element)
    await inEach('重新发布', 0)
    await inEach(onItsWay, 0)
    await inEach('周五的第一杯咖啡', 1)
  },
)

test('a post whose steps are told backwards stands there once, and is online', async () => {
  const { inEach } = await writeOverFeeds('reversed', 'normal')
  await new Promise(resolve => setTimeout(resolve, 1500))
  await inEach(onItsWay, 0)
  await inEach('周五的第一杯咖啡', 1)
})

test('a failed post that is deleted leaves every open feed', async () => {
  const { host, feeds, inEach } = await writeOverFeeds('normal', 'failing')
  await inEach('重新发布', 1)
  fireEvent.click(feeds[0]?.getAllByLabelText('删除')[0] as Element)
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'dialog' }])
  const [dialog] = host.overlays.shown
  if (dialog?.kind !== 'dialog') throw new Error('No question')
  host.overlays.close(dialog, dialog.buttons.at(-1)?.onPress)
  await inEach('周五的第一杯咖啡', 0)
})
