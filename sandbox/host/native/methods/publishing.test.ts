/*
 * Follows posts from the editor through the queue to the network. Most tests run against the
 * sample API with a chosen mood and read both the queue and the events the page would get. The
 * last one builds two queues over one storage to play a restart. Since sending goes on in the
 * background, final states are polled for, while states right after an action are read directly.
 */
import { expect, test } from 'vitest'
import { createApi } from '../../../api/api'
import type { Mood } from '../../../api/moods'
import { PublishQueue } from '../PublishQueue'
import { createTestHost, nextTask } from '../testHost'

/**
 * Returns as soon as the post is sent off, so a test can still see it waiting.
 */
async function publish(mood: Mood) {
  const api = createApi()
  const { host, events, KeltoNative, KeltoNativeFeed } = createTestHost({ mood }, api.request)
  // The extra information is JSON text inside JSON text, hence the double escapes. Its hash is the
  // one the post keeps, which lets the tests look for 'h'.
  KeltoNative.showPublish?.('1', '{"target":"a","extra_infomation":"{\\"hash\\":\\"h\\"}"}')
  await nextTask()
  const [editor] = host.overlays.shown
  // Besides failing early, this narrows the overlay to an editor, so `onSend` can be called below.
  if (editor?.kind !== 'editor') throw new Error('No editor')
  editor.onSend('新动态')

  // The mask 2 | 4 | 8 is 14, which leaves out state 1, the last one a successful post reports.
  const waiting = async () => {
    const answer = new Promise<string>(resolve => KeltoNativeFeed.getPublishTasks?.('', 2 | 4 | 8, 'a', resolve))
    return JSON.parse(await answer).feeds
  }
  // Reduces each event of the queue to its action and the state of its first post, such as ['add',
  // 2].
  const steps = () =>
    events
      .filter(({ data }) => data.tag === 'feed_publish_action_changed')
      .map(({ data }) => [data.action, (data.feeds as { local_task_status: number }[])[0]?.local_task_status])
  return { host, events, waiting, steps }
}

test('a post is told of at every step, and leaves the queue when the network has it', async () => {
  const { events, waiting, steps } = await publish('normal')
  expect(await waiting()).toMatchObject([{ hash: 'h', post_data: { copy_text: '新动态' } }])
  await expect
    .poll(() => events.at(-1)?.data)
    .toMatchObject({
      target: 'a',
      extra_infomation: '{"hash":"h"}',
      publish_return_data: { result: 'ok', feed: { style1: { text: '新动态' } } },
    })
  // The whole list is compared, so a missing, doubled or swapped step fails: one 'add' and then
  // four changes.
  expect(steps()).toEqual([['add', 2], ...[4, 4, 4, 1].map(state => ['change', state])])
  expect(await waiting()).toEqual([])
})

test('a post under another name keeps its pictures', async () => {
  const { host, KeltoNative, events } = createTestHost({}, createApi().request)
  KeltoNative.showPublish?.('1', '{"target":"publish_content"}')
  await nextTask()
  const [editor] = host.overlays.shown
  if (editor?.kind !== 'editor') throw new Error('No editor')
  const pictures = ['/api/pictures/post/51004/1.svg']
  // The name is given as its place in the editor's list, not as text.
  editor.onSend('午休时拍的', { name: editor.names?.indexOf('匿名同事'), pictures })
  // Read without waiting: the latest event is still the one that added the post.
  const added = events.at(-1)?.data.feeds
  expect(added).toMatchObject([{ post_data: { imgs: [{ url: pictures[0] }], pub_username: { username_type: 1 } } }])
  const pics = [{ url: pictures[0], w: expect.any(Number) }]
  await expect
    .poll(() => events.at(-1)?.data.publish_return_data)
    .toMatchObject({ gossip: { text: '午休时拍的', author_info: { name: '匿名同事' }, pics } })
})

test('one that failed waits with the reason until it is taken back', async () => {
  const { host, waiting, steps } = await publish('failing')
  // The queue is looked at only after state 8, as the reason is not there before.
  await expect.poll(() => steps().at(-1)).toEqual(['change', 8])
  expect(await waiting()).toMatchObject([{ publish_error_msg: '服务开小差了，请稍后再试' }])
  // Taking the post back goes by its hash, and the event still carries the failed state.
  host.open('vornkelto://delete_publish_task?hash=h')
  expect(steps().at(-1)).toEqual(['delete', 8])
  expect(await waiting()).toEqual([])
})

test('a restart goes on with what was on its way', async () => {
  const kept = new Map<string, string>()
  // Both queues share this map, and a missing key gives null as in web storage.
  const storage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, text: string) => kept.set(key, text),
    removeItem: (key: string) => kept.delete(key),
  }
  const sent: string[] = []
  const send = async ({ text }: { text: string }) => {
    sent.push(text)
    return {}
  }
  const post = { hash: 'h', target: 'a', text: '新动态', content: {} }
  // The sending never settles, so the post is still on its way when the second queue starts.
  new PublishQueue(
    () => {},
    storage,
    () => new Promise(() => {}),
  ).publish(post)
  const next = new PublishQueue(() => {}, storage, send)
  // The new queue has the post right after it is built, before its own sending is over.
  expect(next.find('', 'a', 15)).toMatchObject([{ hash: 'h', local_task_status: 2 }])
  await expect.poll(() => next.find('', 'a', 15)).toEqual([])
  // The text went out once, and the empty map shows that nothing is left for a further restart.
  expect(sent).toEqual(['新动态'])
  expect(kept.size).toBe(0)
})
