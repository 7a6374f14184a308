/*
 * Checks the way between a page and the host's editor in both directions. The first test opens the
 * editor from a page and follows the post through the listener's two events. The second sets what
 * the host's own publish button opens, and then sets it again.
 */
import { hostRests } from '@test/hostRests'
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { changePublishSchema } from '@/page/content/publish/entrance/changePublishSchema'
import { openNativePublish } from '@/page/content/publish/entrance/openNativePublish'
import { addFeedPublishListener } from '@/page/content/publish/publishListeners'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'

/**
 * Waits for exactly one overlay, so an earlier editor must be closed before the next is looked
 * for.
 */
const editorOf = async ({ overlays }: ReturnType<typeof startHost>) => {
  await expect.poll(() => overlays.shown).toHaveLength(1)
  const [editor] = overlays.shown
  if (editor?.kind !== 'editor') throw new Error('No editor')
  return editor
}

// A named post carries its text under style1, an anonymous one at the top level beside
// author_info.
test.each([
  [false, { config: { my_feed: 1 }, style1: { text: '正文', header: { name: '林晚' } } }],
  [true, { is_my_gossip: true, text: '正文', author_info: { name: '匿名同事' } }],
])('a page hears of the posts written from it, anonymous: %s', async (isAnonymous, post) => {
  const host = startHost()
  const added: PublishTask[] = []
  const succeeded: PublishTask[] = []
  const { remove } = addFeedPublishListener({
    onTaskAdd: posts => added.push(...posts),
    onTaskSuccess: posts => succeeded.push(...posts),
    config: { postPubTarget: 'post_pub_1' },
  })
  // The target equals the listener's postPubTarget, which ties this post to that listener.
  openNativePublish('1', 'vornkelto://postpub', { fr: 'profession', target: 'post_pub_1' })
  const editor = await editorOf(host)
  editor.onSend('正文', { name: isAnonymous ? 1 : 0 })
  await expect.poll(() => added).toMatchObject([post])
  // The hash is what links the finished post to the task that was added.
  await expect.poll(() => succeeded).toMatchObject([{ hash: added[0]?.hash, local_task_status: 1 }])
  expect(succeeded[0]?.id).toBeGreaterThan(0)
  remove()
})

test('the page in front decides what the publish button opens', async () => {
  const host = startHost()
  changePublishSchema({ react_id: '1', template_id: '12', fr: 'profession_feed_list' })
  await hostRests()
  host.publish()
  const editor = await editorOf(host)
  expect(editor.quote).toContain('12')
  host.overlays.close(editor)

  // A template_id of 0 stands for no template, so the new editor must have no quote.
  changePublishSchema({ template_id: 0 })
  await hostRests()
  host.publish()
  expect((await editorOf(host)).quote).toBeFalsy()
})
