/*
 * Checks the publish queue from the records the host tells to the handlers that lists register.
 * The first tests call the pure functions for accepting, formatting and reading a task; the later
 * ones send broadcasts or start a simulated host and watch which handlers are called. Several
 * expectations compare by identity or look at the input again, because callers rely on records not
 * being changed in place.
 */
import { startHost } from '@test/startHost'
import { writePost } from '@test/writePost'
import { expect, test, vi } from 'vitest'
import {
  addFeedPublishListener,
  addSyncPublishListener,
  formatTasks,
  publishQueueChanged,
  publishSucceeded,
} from '@/page/content/publish/publishListeners'
import { acceptPublishTaskUpdate, updatePublishTask } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import { getFormatCard } from '@/page/content/publish/queue/getFormatCard'
import { getPublishTaskList, readPublishTasks } from '@/page/content/publish/queue/getPublishTaskList'
import { getTemplateFeed } from '@/page/content/publish/queue/getTemplateFeed'
import { type PublishTask, publishTask } from '@/page/content/publish/queue/PublishTask'
import { retryPublishTask } from '@/page/content/publish/queue/retryPublishTask'

/**
 * A post as the editor hands it over, on its way at 30 percent. It has no style1, so a text found
 * there later shows that formatting took place. The identity decides the outcome: 6 gives a feed
 * item, another number an anonymous post.
 */
const composed = (username_type: number): PublishTask => ({
  hash: 'h',
  local_task_status: 4,
  publish_progress: 30,
  post_data: {
    pub_title: '标题',
    copy_text: '正文',
    imgs: [{ url: 'a.png' }],
    pub_username: { display_name: '林晚', avatar: 'b.png', username_type, user_type: 2 },
    pub_extra: { post_topics: [{ id: 7 }] },
  },
})

// Each row holds the stored record, the incoming one and whether the newer is taken. Progress is
// compared only while both are being sent: 40 against 40 is refused, and a missing progress counts
// as 0, so 1 is taken. After a failure the stored 90 does not hold back a second try that starts
// at 0. Once online, a post does not go back.
test.each([
  ['online stays online', { local_task_status: 1 }, { local_task_status: 4, publish_progress: 90 }, false],
  [
    'no progress',
    { local_task_status: 4, publish_progress: 40 },
    { local_task_status: 4, publish_progress: 40 },
    false,
  ],
  ['progress', { local_task_status: 2 }, { local_task_status: 4, publish_progress: 1 }, true],
  ['a failure', { local_task_status: 4, publish_progress: 40 }, { local_task_status: 8 }, true],
  ['a second try', { local_task_status: 8, publish_progress: 90 }, { local_task_status: 2 }, true],
  ['online at last', { local_task_status: 4, publish_progress: 100 }, { local_task_status: 1 }, true],
])('a newer record of a post: %s', (_name, stored, incoming, isTaken) => {
  expect(acceptPublishTaskUpdate(stored, incoming)).toBe(isTaken)
})

test('the theme that a post was written for outlives newer records', () => {
  const stored: PublishTask = { local_task_status: 4, style1: { tag: { id: 1 } } }
  const incoming: PublishTask = { local_task_status: 8, style1: { text: '正文' } }
  expect(updatePublishTask(stored, incoming).style1).toEqual({ text: '正文', tag: { id: 1 } })
  // The tag went into a copy; the incoming record is as it was.
  expect(incoming.style1).toEqual({ text: '正文' })
})

test('a composed post is shown as its author signed it', () => {
  expect(getFormatCard([composed(6)], 'add')).toMatchObject([
    {
      hash: 'h',
      config: { my_feed: 1, can_delete: 1, show_action_bar: 1 },
      style1: {
        title: '标题',
        text: '正文',
        topics: [{ id: 7 }],
        header: { title: '林晚', name: '林晚', icon: 'b.png' },
      },
    },
  ])
  // Any identity but 6 takes the other path: the pictures move to pics, the topics to
  // global_topics and the author to author_info.
  expect(getFormatCard([composed(1)], 'add')).toMatchObject([
    {
      is_my_gossip: true,
      pics: [{ url: 'a.png' }],
      global_topics: [{ id: 7 }],
      author_info: { name: '林晚', show_community_identity: 1, nametype: 2 },
    },
  ])
  // Without any identity the post is treated as anonymous, not as one under the real name.
  expect(getFormatCard([{ hash: 'h', post_data: {} }])).toMatchObject([{ hash: 'h', is_my_gossip: true }])
})

// The composed fields are spread into the card and then read by feedItem or gossip. That reading
// drops the vote in both cases, while the mood, a plain text, comes through.
test.each([6, 1])('what a card cannot draw of a composed post is left out: identity %d', username_type => {
  const task = composed(username_type)
  const post_data = { ...task.post_data, vote: { title: '去哪儿', options: '甲,乙' }, mood: '晴' }
  const [card = {}] = getFormatCard([{ ...task, post_data } as PublishTask])
  // A feed item carries these fields in its block, an anonymous post on the record itself.
  const { vote, mood } = (card.style1 ?? card) as Record<string, unknown>
  expect([vote, mood]).toEqual([undefined, '晴'])
})

test('the text of a template goes first', () => {
  const template_data = { text: '求助：' }
  const style1 = { text: '怎么谈薪？' }
  const task = { hash: 'h', template_data, style1 }
  expect(getTemplateFeed([task], 'add')).toEqual([{ ...task, style1: { text: '求助：怎么谈薪？' } }])
  expect(style1.text).toBe('怎么谈薪？')
  // With no block and no text of its own, the post still shows the template's text and is marked
  // as the member's own.
  expect(getTemplateFeed([{ hash: 'h', template_data }])).toMatchObject([{ text: '求助：', is_my_gossip: true }])
})

test('an anonymous post without a block is known as the member’s own', () => {
  const task = { hash: 'h', text: '正文' }
  expect(formatTasks([task], 'add')).toEqual([{ ...task, is_my_gossip: true }])
  // Each of the three lacks one condition for the mark: the first is online, the second has a
  // block, the third has no text.
  for (const other of [{ ...task, local_task_status: 1 }, { ...task, style1: {} }, { hash: 'h' }])
    expect(formatTasks([other], 'change')).toEqual([other])
})

test('what is over is handed on as it came', () => {
  // Holds both composed data and a template, so either formatter would have something to change if
  // it did not stop early.
  const online = [{ ...composed(6), template_data: { text: '求助：' }, local_task_status: 1 }]
  for (const format of [getFormatCard, getTemplateFeed]) {
    // Compares by identity: the very same array has to come back. Being online ends a task only
    // under "change", which is why "add" still yields a new array.
    expect(format(online, 'change')).toBe(online)
    expect(format(online, 'delete')).toBe(online)
    expect(format(online, 'add')).not.toBe(online)
  }
})

test('a picture that is still being uploaded is shown from its file', () => {
  // With neither url nor turl, the address is taken from local_url. The empty second entry yields
  // no address at all and drops out of the list.
  const read = publishTask({ hash: 'h', post_data: { imgs: [{ local_url: 'file:///a.png' }, {}] } })
  expect(read?.post_data?.imgs).toEqual([{ url: 'file:///a.png', local_url: 'file:///a.png' }])
  expect(publishTask({ hash: 'h', pics: [{ local_url: 'file:///a.png' }] })?.pics).toMatchObject([
    { url: 'file:///a.png' },
  ])
  // The hash is the key of the record, so a post without one is not read at all.
  expect(publishTask({ post_data: {} })).toBeUndefined()
})

test('a post that has no id yet is named by its hash, where the host says 0 too', () => {
  // An id of 0 is read as none, whereas '7' stays. With a block the task is read as a feed item,
  // without one as an anonymous post.
  expect(publishTask({ hash: 'h', id: 0, style1: {} })).toEqual({ hash: 'h', style1: {} })
  expect(publishTask({ hash: 'h', id: '7' })).toEqual({ hash: 'h', id: '7' })
})

test('a damaged post of the queue spoils none of the others', () => {
  // String() throws on this object, since its toString is no function and its valueOf gives no
  // primitive.
  const broken = JSON.parse('{ "toString": 0 }')
  // The first entry loses its key and is dropped; the second loses just its id and remains under
  // its hash.
  const feeds = [{ hash: broken }, { hash: 'h', id: broken }]
  const told = { tag: 'feed_publish_action_changed', action: 'add', target: 'mine', feeds }
  expect(publishQueueChanged.read(told)?.feeds).toEqual([{ hash: 'h' }])
})

test('a listener hears of its targets alone, each step by its name', async () => {
  const heard: unknown[] = []
  // Notes the block's text, which exists only if the task was formatted on its way to the handler.
  const hear = (name: string) => (tasks: readonly PublishTask[]) => heard.push([name, tasks[0]?.style1?.text])
  const listener = addFeedPublishListener({
    onTaskAdd: hear('add'),
    onTaskDelete: hear('delete'),
    onTaskProgressChange: hear('progress'),
    onTaskSuccess: hear('success'),
    onTaskFail: hear('fail'),
    config: { postPubTarget: 'mine' },
  })
  const tell = (action: string, local_task_status: number, target = 'mine') =>
    publishQueueChanged.send({ action, target, feeds: [{ ...composed(6), local_task_status }] })

  // This target belongs to the home feed, but a listener with a postPubTarget follows its own
  // targets instead.
  tell('add', 2, 'publish_feed_v5')
  tell('add', 2)
  tell('change', 4)
  tell('change', 8)
  tell('change', 1)
  tell('delete', 8)
  // News without posts calls no handler, since handlers count on at least one.
  publishQueueChanged.send({ action: 'add', target: 'mine' })
  // While a post is pending its text is found in the formatted block. Success and deletion hand
  // the task on as it came, without style1, so the text is undefined there.
  await expect
    .poll(() => heard)
    .toEqual([
      ['add', '正文'],
      ['progress', '正文'],
      ['fail', '正文'],
      ['success', undefined],
      ['delete', undefined],
    ])
  listener.remove()
})

test('of several posts that change together, each is told by its own state', async () => {
  const host = startHost()
  const heard: unknown[] = []
  const hear = (name: string) => (tasks: readonly PublishTask[]) => heard.push([name, ...tasks.map(({ hash }) => hash)])
  // Without a config, the listener follows the targets of mainQueues.
  const listener = addFeedPublishListener({
    onTaskAdd: hear('add'),
    onTaskProgressChange: hear('progress'),
    onTaskFail: hear('fail'),
  })
  const target = 'publish_feed_v5'
  const tell = (group: string, action: string, feeds: PublishTask[]) => {
    const data = { tag: 'feed_publish_action_changed', action, target, feeds }
    host.raise('action.to.webview', { action: group, data })
  }
  tell('broadcast_to_content', 'add', [{ hash: 'a' }, { hash: 'b' }])
  // The host may tell it among the news of anonymous posts.
  tell('broadcast_to_gossip', 'change', [
    { hash: 'a', local_task_status: 4 },
    { hash: 'b', local_task_status: 8 },
  ])
  // The added posts arrive in one call. The changed ones are split, so 4 leads a to progress and 8
  // leads b to the failure handler, although they came in one message.
  expect(heard).toEqual([
    ['add', 'a', 'b'],
    ['progress', 'a'],
    ['fail', 'b'],
  ])
  listener.remove()
})

test('finished posts are heard of by target, refused ones are not', async () => {
  const onTaskSuccess = vi.fn()
  const { remove } = addSyncPublishListener({ onTaskSuccess, targets: ['a'] })
  // The first three are ignored: one has another target, one a result other than ok, one no post.
  // The fourth counts: its target is taken from the returned data, a missing result means ok, and
  // the gossip goes before the feed, so id 4 is told.
  publishSucceeded.send({ target: 'b', publish_return_data: { result: 'ok', feed: { id: 1 } } })
  publishSucceeded.send({ target: 'a', publish_return_data: { result: 'error', feed: { id: 2 } } })
  publishSucceeded.send({ target: 'a', publish_return_data: { result: 'ok' } })
  publishSucceeded.send({ publish_return_data: { target: 'a', feed: { id: 3 }, gossip: { id: 4 } } })
  await expect.poll(() => onTaskSuccess.mock.calls).toEqual([[[{ id: 4, local_task_status: 1 }]]])
  remove()
})

test('a failed post can be sent again where the host knows how', async () => {
  const host = startHost({ mood: 'failing' })
  await writePost(host, { text: '正文', hash: 'h', target: 'publish_feed_v5' })

  const pending = () => readPublishTasks('-1001', 'publish_feed_v5')
  // Polls until the first try has failed with status 8; a retry before that would not test a
  // failed post.
  await expect.poll(pending).toMatchObject([{ hash: 'h', local_task_status: 8, style1: { text: '正文' } }])
  host.switches.mood = 'normal'
  retryPublishTask('h')
  // A post that is online no longer matches the mask of pending states, so an empty list means the
  // retry succeeded.
  await expect.poll(pending).toEqual([])

  const take = vi.fn()
  await getPublishTaskList('-1001', 'publish_feed_v5', take)
  // With nothing pending, take is not called, not even with an empty list.
  expect(take).not.toHaveBeenCalled()
})

test('a host that cannot send a post again says so', async () => {
  const host = startHost({ without: ['republishTask', 'getPublishTasks'] })
  retryPublishTask('h')
  await expect.poll(() => host.overlays.toast?.text).toBe('请升级至最新版本！')
  // Where the host lacks getPublishTasks, reading falls back to an empty list instead of failing.
  expect(await readPublishTasks('-1001', 'publish_feed_v5')).toEqual([])
})
