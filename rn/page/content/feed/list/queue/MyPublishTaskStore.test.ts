/*
 * Checks how `MyPublishTaskStore` joins the six publish queues into one list and keeps it current.
 * `openStore` swaps the host's reader for one that answers from `queues`, then loads the store
 * with its listener on. After that the tests send queue events and look tasks up by hash. Sending
 * and deleting take effect without delay, while online and failed wait half a second, so the test
 * of those runs on fake timers.
 */
import { hostRests } from '@test/hostRests'
import { startHost } from '@test/startHost'
import { writePost } from '@test/writePost'
import { NativeModules } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import { MyPublishTaskStore } from '@/page/content/feed/list/queue/MyPublishTaskStore'
import { publishQueueChanged } from '@/page/content/publish/publishListeners'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'

/**
 * `more` is spread last and brings the content, whose shape differs from queue to queue.
 */
const sending = (hash: string, publish_progress = 40, more: object = {}): PublishTask => ({
  hash,
  local_task_status: 4,
  publish_progress,
  ...more,
})
const card = (text: string) => ({ style1: { text } })
/**
 * The content sits in `post_data` and has to be formatted before it can be drawn. A
 * `username_type` of 6 gives a post with `style1`, and 1 gives an anonymous one with plain `text`.
 */
const composed = (copy_text: string, username_type: number) => ({
  post_data: { copy_text, pub_username: { display_name: '林晚', username_type } },
})

/** Each queue by its target. */
const queues: Record<string, PublishTask[]> = {
  publish_feed_v5: [sending('main 1', 40, card('早')), sending('main 2', 40, card('晚'))],
  gossip: [sending('gossip 1', 40, { text: '匿名一' }), sending('gossip 2', 40, { text: '匿名二' })],
  publish_template_feed: [
    sending('template feed', 40, { ...card('正文'), template_data: { text: '模板：' } }),
    sending('template 1', 40, { text: '甲', template_data: { text: '模板：' } }),
    sending('template 2', 40, { text: '乙', template_data: { text: '模板：' } }),
  ],
  publish_content: [sending('content 1', 40, composed('实名', 6)), sending('content 2', 40, composed('匿名', 1))],
  publish_internal_job: [sending('job', 40, composed('内推', 6))],
  publish_ai_feed: [sending('ai', 40, composed('小助手写的', 1))],
}

async function openStore() {
  startHost()
  Object.assign(NativeModules.KeltoNativeFeed as object, {
    // The answer depends on the target alone. Three of the sources share one container, so the
    // container could not tell their queues apart.
    getPublishTasks: (_container: string, _mask: number, target: string, answer: (text: string) => void) =>
      answer(JSON.stringify({ feeds: queues[target] })),
  })
  const store = new MyPublishTaskStore()
  const listener = store.addPublishListener()
  // Removes the listener even when the test fails, so that later events do not reach this store.
  onTestFinished(listener.remove)
  await store.getData()
  const stateOf = (hash: string) => store.list.find(task => task.hash === hash)
  return { store, stateOf }
}

const change = async (feeds: PublishTask[], target: string, action = 'change') => {
  publishQueueChanged.send({ action, target, feeds })
  await hostRests()
}

test('all queues stand in one list, ready to be drawn', async () => {
  const { store } = await openStore()
  expect(store.loaderStatus).toBe('success')
  // Named posts come first, in the order of the sources. Of the anonymous ones, the content queues
  // give content 2 and then ai, which are turned round to ai, content 2. The templates are turned
  // round likewise, and the gossip queue comes last in its own order.
  expect(store.list.map(({ hash, style1, text, is_my_gossip }) => [hash, style1?.text ?? text, is_my_gossip])).toEqual([
    ['main 1', '早', undefined],
    ['main 2', '晚', undefined],
    ['template feed', '模板：正文', undefined],
    ['content 1', '实名', undefined],
    ['job', '内推', undefined],
    ['ai', '小助手写的', 1],
    ['content 2', '匿名', 1],
    ['template 2', '模板：乙', 1],
    ['template 1', '模板：甲', 1],
    ['gossip 1', '匿名一', 1],
    ['gossip 2', '匿名二', 1],
  ])
})

// The missing reader must end in an empty success, not in a loader that stays.
test('a host without a queue has no posts on their way', async () => {
  startHost({ without: ['getPublishTasks'] })
  const store = new MyPublishTaskStore()
  await store.getData()
  expect(store).toMatchObject({ list: [], loaderStatus: 'success' })
})

test('progress shows at once and never goes back, and a post that is over shows it half a second later', async () => {
  const { store, stateOf } = await openStore()
  // The clock is replaced only after the store has loaded, so the first reading runs on real time.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const tell = async (feeds: PublishTask[], target = 'publish_feed_v5') => {
    publishQueueChanged.send({ action: 'change', target, feeds })
    await vi.advanceTimersByTimeAsync(1)
  }
  await tell([sending('main 1', 60, card('早')), sending('main 2', 60, card('晚'))])
  // An event changes only the first task of each status, so main 2 stays at 40 although the event
  // says 60.
  expect([stateOf('main 1')?.publish_progress, stateOf('main 2')?.publish_progress]).toEqual([60, 40])
  await tell([sending('main 1', 50, card('早'))])
  expect(stateOf('main 1')?.publish_progress).toBe(60)

  // One online and one failed task fit in a single event, because each status is filtered and
  // applied separately.
  await tell([
    { hash: 'main 2', local_task_status: 8, publish_error_msg: '断网了', ...card('晚') },
    { hash: 'main 1', local_task_status: 1 },
  ])
  // `tell` has already moved the clock by 1, so this makes 481 of the 500 milliseconds. The 20
  // that follow bring it to 501, past the delay.
  await vi.advanceTimersByTimeAsync(480)
  expect([stateOf('main 1')?.local_task_status, stateOf('main 2')?.local_task_status]).toEqual([4, 4])
  await vi.advanceTimersByTimeAsync(20)
  // The host told no more of it than that it is online.
  expect(stateOf('main 1')).toMatchObject({ local_task_status: 1, style1: { text: '早' } })
  expect(stateOf('main 2')).toMatchObject({ local_task_status: 8, publish_error_msg: '断网了' })

  // A late sending event must not bring back a post that is already online, and one with an
  // unknown hash must not add a row.
  await tell([sending('main 1', 90, card('早'))])
  expect(stateOf('main 1')?.local_task_status).toBe(1)
  await tell([sending('unknown', 90, card('？'))])
  expect(store.list).toHaveLength(11)
})

test('posts of later events read like those of the start', async () => {
  const { store, stateOf } = await openStore()
  await change([sending('ai', 70, composed('小助手写的', 1))], 'publish_ai_feed')
  await change([sending('content 1', 70, composed('实名', 6))], 'publish_content')
  await change([sending('template 1', 70, { text: '甲', template_data: { text: '模板：' } })], 'publish_template_feed')
  // Progress falls from 40 to 10 here: an anonymous task is replaced by the incoming one and does
  // not pass through `updatePublishTask`, which holds named posts at their highest.
  await change([sending('gossip 1', 10, { text: '匿名一' })], 'gossip')
  expect(stateOf('ai')).toMatchObject({ text: '小助手写的', publish_progress: 70, is_my_gossip: 1 })
  expect(stateOf('content 1')).toMatchObject({ style1: { text: '实名' }, publish_progress: 70 })
  expect(stateOf('content 1')?.is_my_gossip).toBeUndefined()
  expect(stateOf('template 1')).toMatchObject({ text: '模板：甲', publish_progress: 70 })
  expect(stateOf('gossip 1')).toMatchObject({ publish_progress: 10, is_my_gossip: 1 })

  // Deleting goes by hash and ignores the target, so ai goes too, though it came from another
  // queue. The 'add' that follows changes nothing, which leaves 11 - 2 = 9.
  await change([{ hash: 'job' }, { hash: 'ai' }], 'publish_content', 'delete')
  await change([sending('new', 0, card('新'))], 'publish_feed_v5', 'add')
  expect(store.list).toHaveLength(9)
})

test('what happens while the queues are read is not lost', async () => {
  const host = startHost()
  await writePost(host, { text: '正文', hash: '7', target: 'publish_feed_v5' })
  const store = new MyPublishTaskStore()
  onTestFinished(store.addPublishListener().remove)
  // Not awaited, so that the deletion falls into the reading. Applied at once it would filter a
  // list that is still empty, and the reading could then put the post back.
  const reading = store.getData()
  host.open('vornkelto://delete_publish_task?hash=7')
  await reading
  // The deletion is applied only after the reading has ended, so the list may need a moment more
  // to become empty.
  await expect.poll(() => store.list).toEqual([])
})
