/*
 * Follows events from sender to listener: broadcasts that go through the host, events the host
 * raises itself, and events that stay in the script. The first tests send and hear; the next raise
 * handwritten messages to show which forms are understood and which are passed over. The rest
 * cover handlers grouped for a store, listeners that throw, a component's current handler, and
 * requests that are overtaken by news.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, screen } from '@testing-library/react'
import { useState } from 'react'
import { DeviceEventEmitter, NativeModules, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { askWithNews } from '@/core/events/askWithNews'
import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import { broadcastOf, hearAll } from '@/core/events/broadcastOf'
import { hostEventOf } from '@/core/events/hostEventOf'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { record } from '@/core/record/record'
import { id, number } from '@/core/record/values'

/**
 * The second argument names the field that must be readable: a message whose `uid` is not an id is
 * not heard at all.
 */
const followChanged = broadcastOf({
  action: 'member_follow_changed',
  data: record({ uid: id, followed: number }, 'uid'),
})
const feedDeleted = broadcastOf({ tag: 'feed_deleted', data: record({ fid: id }, 'fid') })
const plain = broadcastOf<unknown>({ action: 'plain' })

const text = JSON.stringify
/**
 * Plays the host's part: the message travels as text in `data`, and listeners have run by the time
 * this returns.
 */
const raise = (message: unknown) => DeviceEventEmitter.emit('action.to.webview', { data: text(message) })

test('what one page sends, every page hears', async () => {
  const hear = vi.fn()
  const stop = hearAll(followChanged.hear(hear), feedDeleted.hear(hear))
  followChanged.send({ uid: 7, followed: 1 })
  feedDeleted.send({ fid: 3 })
  // A sent broadcast arrives later, so it is polled for. The tag is added to the data on the way,
  // which is why the second record holds more than was sent.
  await expect
    .poll(() => hear.mock.calls.flat())
    .toEqual([
      { uid: 7, followed: 1 },
      { fid: 3, tag: 'feed_deleted' },
    ])

  stop()
  raise({ action: 'member_follow_changed', data: { uid: 7 } })
  expect(hear).toHaveBeenCalledTimes(2)
})

test.each([
  ['is missing', undefined],
  [
    'throws',
    () => {
      throw new Error('broken host')
    },
  ],
  ['fails later', () => Promise.reject(new Error('broken host'))],
])("the pages of the script learn of it when the host's method %s", async (_, send_broadcast) => {
  // Replaces the host's method with one of the three broken forms; the listener must still hear
  // the broadcast.
  Object.assign(NativeModules.KeltoNative, { send_broadcast })
  const hear = vi.fn()
  const stop = feedDeleted.hear(hear)
  feedDeleted.send({ fid: 3 })
  await expect.poll(() => hear.mock.calls).toHaveLength(1)
  stop()
})

// Each row gives an event, a raw message and what its listener should hear, undefined standing for
// silence. An id keeps the form it came in, 7 or "7", while `followed` is turned from "1" into 1.
// An event known by its tag is heard under another action as well.
test.each([
  [
    'a record',
    followChanged,
    { action: 'member_follow_changed', data: { uid: 7, followed: '1' } },
    { uid: 7, followed: 1 },
  ],
  ['its text', followChanged, { action: 'member_follow_changed', data: text({ uid: '7' }) }, { uid: '7' }],
  ['fields beside', followChanged, { action: 'member_follow_changed', from: 'h5', uid: 7 }, { uid: 7 }],
  ['no action', feedDeleted, { data: { tag: 'feed_deleted', fid: 3 } }, { tag: 'feed_deleted', fid: 3 }],
  ['a bare text', plain, { action: 'plain', data: 'kt-9f' }, 'kt-9f'],
  ['an empty text', followChanged, { action: 'member_follow_changed', data: '', uid: 7 }, { uid: 7 }],
  ['a bare number', plain, { action: 'plain', data: 9 }, 9],
  ['another action', followChanged, { action: 'other', data: { uid: 7 } }, undefined],
  ['another tag', feedDeleted, { action: 'broadcast_to_content', data: { tag: 'other', fid: 3 } }, undefined],
  [
    'another group',
    feedDeleted,
    { action: 'broadcast_to_gossip', data: { tag: 'feed_deleted', fid: 3 } },
    { tag: 'feed_deleted', fid: 3 },
  ],
  ['rubbish', followChanged, { action: 'member_follow_changed', data: { uid: { toString: 0 } } }, undefined],
  ['nothing', feedDeleted, null, undefined],
])('a sender that gives %s', (_form, event, message, heard) => {
  const hear = vi.fn()
  const stop = event.hear(hear)
  raise(message)
  stop()
  // The outer list holds the calls, the inner one the arguments of a call.
  expect(hear.mock.calls).toEqual(heard === undefined ? [] : [[heard]])
})

test('a broadcast that carries nothing but an action is told from all others, also in what another listener heard', () => {
  const bought = broadcastOf<unknown>({ action: 'bought' })
  const act = vi.fn()
  const { listen, take } = broadcastHandlers(on(bought, act), on(feedDeleted, act))
  const stop = listen()
  for (const action of ['other', 'bought']) raise({ action })
  stop()
  // `splice(0)` also empties the record of calls, so the expectation below counts from nothing.
  expect(act.mock.calls.splice(0)).toEqual([[{}]])

  // The action is handed over beside the payload here, since `bought` has nothing else to be known
  // by. The second call matches neither handler; the last needs no action, as its tag is enough.
  take(undefined, 'bought')
  take({ uid: 7 }, 'other')
  take({ tag: 'feed_deleted', fid: 3 }, 'broadcast_to_content')
  take({ tag: 'feed_deleted', fid: 4 })
  expect(act.mock.calls.map(([{ fid }]) => fid)).toEqual([undefined, 3, 4])
})

test('a packed broadcast carries its data as text, for all who read no other form', async () => {
  const packed = broadcastOf({ tag: 'packed', from: 'rn', packed: true, data: record({ fid: id }) })
  const hear = vi.fn()
  const stop = packed.hear(hear)
  const hearWire = vi.fn()
  const wire = addBroadcastListener(hearWire)
  packed.send({ fid: 3 })
  await expect.poll(() => hear.mock.calls).toEqual([[{ fid: 3, tag: 'packed' }]])
  // The data is text within a message that is itself sent as text. The comparison is by
  // characters, so the order of the keys matters: `tag` comes after `fid`.
  const message = { action: 'broadcast_to_content', from: 'rn', data: text({ fid: 3, tag: 'packed' }) }
  expect(hearWire.mock.calls).toEqual([[{ data: text(message) }]])
  stop()
  wire.remove()
})

// Each row gives a way to listen and a way to send. The script event is made twice under one name,
// so its two ends meet by that name alone.
test.each<[string, (hear: () => void) => () => void, () => void]>([
  ['a broadcast', plain.hear, () => raise({ action: 'plain' })],
  ['an event of the host', hostEventOf('shaken', record({})).hear, () => DeviceEventEmitter.emit('shaken')],
  ['an event of the script', scriptEventOf('shown').hear, scriptEventOf('shown').send],
])('%s: a listener that fails is reported, and keeps no other from hearing', async (_, listen, send) => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { log } = startHost()
  const hear = vi.fn()
  const fail = () => {
    throw new Error('broken page')
  }
  // The failing listener is added first: if its error got through, the second would not be
  // reached.
  const stop = hearAll(listen(fail), listen(hear))
  send()
  stop()
  expect(hear).toHaveBeenCalledOnce()
  await expect.poll(() => log.entries.map(({ title }) => title)).toContain('catch_error')
})

function Count() {
  const [count, setCount] = useState(0)
  // The handler adds to the `count` of its own render. One kept from the first render would set 1
  // both times, and the test below would not find 2.
  useBroadcast(plain, () => setCount(count + 1))
  return <Text>{count}</Text>
}

test('a component hears with its latest handler', async () => {
  await openPage(<Count />)
  act(() => raise({ action: 'plain', data: 1 }))
  act(() => raise({ action: 'plain', data: 1 }))
  screen.getByText('2')
})

test('an answer that was asked for before a change does not undo it', async () => {
  const list = [{ uid: 7, followed: 0 }]
  // Stands in until the request runs and puts its own `resolve` here. `askWithNews` starts
  // listening and asks before it first waits, so both are ready by the time the news is raised.
  let answer = (_: { list: typeof list }) => {}
  const reply = askWithNews(
    () => new Promise<{ list: typeof list }>(resolve => (answer = resolve)),
    news =>
      followChanged.hear(({ uid, followed = 0 }) =>
        news(({ list }) => {
          // Runs once the reply is there, not when the news is heard: until then the change is
          // kept in a list.
          for (const person of list) if (person.uid === uid) person.followed = followed
        }),
      ),
  )
  raise({ action: 'member_follow_changed', data: { uid: 7, followed: 1 } })
  // The answer still says 0 for member 7; the change held back is then applied to it and makes it
  // 1.
  answer({ list })
  expect(await reply).toEqual({ list: [{ uid: 7, followed: 1 }] })
})
