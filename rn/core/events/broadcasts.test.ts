/*
 * Follows messages from sender to listener: they go out through the sending functions or are
 * raised straight on `DeviceEventEmitter`, and the assertions look at what the listeners received.
 * A send arrives some time later, so those tests poll, while a raised event has reached its
 * listeners when `raise` returns. Tables cover the functions that decode, filter and compare
 * payloads. The emitter outlives each test, so a listener left behind would hear the messages of
 * later ones.
 */
import { startHost } from '@test/startHost'
import { renderHook } from '@testing-library/react'
import { DeviceEventEmitter } from 'react-native'
import { expect, test, vi } from 'vitest'
import { actionToWebview } from '@/core/events/actionToWebview'
import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { BroadcastManager } from '@/core/events/BroadcastManager'
import { broadcast } from '@/core/events/broadcast'
import { formatData } from '@/core/events/formatData'
import { getBroadcastData } from '@/core/events/getBroadcastData'
import { addCallback, setupGlobalEmitter } from '@/core/events/globalEmitter'
import { addPushRedirectListener, addTopTabListener } from '@/core/events/hostListeners'
import { listenKeltoNativeEmitter } from '@/core/events/listenKeltoNativeEmitter'
import { formatPagePathGlobalInfoChange, isFromPageToPage, pageSwitched, usePageSwitch } from '@/core/events/pageSwitch'
import {
  BroadcastChannelNative,
  BroadcastChannelRN,
  sendBroadcastAtChannel,
} from '@/core/events/sendBroadcastAtChannel'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'

const text = JSON.stringify
const raise = (name: string, event?: unknown) => DeviceEventEmitter.emit(name, event)

// A row holds the data, the options and the exact text sent. A record becomes JSON text inside the
// JSON, hence the escaped quotes; a text goes as it is; undefined data leaves the key out.
test.each([
  [{ a: 1 }, undefined, '{"action":"broadcast_to_content","from":"rn","data":"{\\"a\\":1}"}'],
  ['as it is', { action: 'x', from: 'me' }, '{"action":"x","from":"me","data":"as it is"}'],
  [undefined, { action: 'x' }, '{"action":"x","from":"rn"}'],
])('a broadcast of %j with %j travels as %s', async (data, options, wire) => {
  const hear = vi.fn()
  const listener = addBroadcastListener(hear)
  broadcast(data, options)
  await expect.poll(() => hear.mock.lastCall).toEqual([{ data: wire }])
  listener.remove()
})

test('whichever way a sender wraps the data, listeners find the same record', async () => {
  const hearMessage = vi.fn()
  const hearData = vi.fn()
  const listeners = [listenKeltoNativeEmitter('action.to.webview', hearMessage), BroadcastManager.addListener(hearData)]

  const data = { tag: 'feed_deleted', fid: 3 }
  sendNativeBroadcast('broadcast_to_webview', { action: 'a', data })
  // Encoded twice: the message is a text, and so is the `data` within it. Both levels must be
  // undone.
  sendNativeBroadcast('broadcast_to_webview', text({ action: 'a', data: text(data) }))

  await expect.poll(() => hearMessage.mock.calls).toEqual([[{ action: 'a', data }], [{ action: 'a', data }]])
  expect(hearData.mock.calls).toEqual([[data], [data]])
  for (const listener of listeners) BroadcastManager.removeListener(listener)
  BroadcastManager.removeListener(undefined)
})

test('an event sent at a channel reaches the pages when the mask names them', async () => {
  const hear = vi.fn()
  const listeners = [listenKeltoNativeEmitter('video', hear), BroadcastManager.addListener(hear, 'video')]
  sendBroadcastAtChannel(BroadcastChannelNative, 'video', { fid: 1 })
  sendBroadcastAtChannel(BroadcastChannelNative | BroadcastChannelRN, 'video', { fid: 2 })
  sendBroadcastAtChannel(BroadcastChannelRN, 'video', '{"fid":3}')
  // `hear` is registered twice, so an event that arrives shows up twice. The one with `fid` 1 was
  // sent at the native channel alone and is missing; the combined mask and the JSON text both get
  // through.
  await expect.poll(() => hear.mock.calls.flat()).toEqual([{ fid: 2 }, { fid: 2 }, { fid: 3 }, { fid: 3 }])

  // Some events carry their fields beside one another, some nothing at all.
  raise('video', { fid: 4 })
  raise('video')
  expect(hear.mock.calls.flat().slice(4)).toEqual([{ fid: 4 }, { fid: 4 }, {}, {}])
  for (const listener of listeners) listener.remove()

  // Neither send may throw on a host without these two functions; no assertion follows.
  startHost({ without: ['sendBroadcastAtChannel', 'send_broadcast'] })
  sendBroadcastAtChannel(BroadcastChannelRN, 'video', {})
  broadcast({})
})

const content = (data: unknown) => ({ data: text({ action: 'broadcast_to_content', data }) })

// The columns are event, tag, action and result. Broken `data` in a readable message gives {},
// since the action still matches and no tag is asked for. A message without an action, or an
// unreadable one, gives undefined.
test.each([
  [content({ tag: 't', a: 1 }), 't', undefined, { tag: 't', a: 1 }],
  [content(text({ tag: 't', a: 1 })), undefined, undefined, { tag: 't', a: 1 }],
  [content({ tag: 't' }), 'other', undefined, undefined],
  [content({ tag: 't' }), 't', 'broadcast_to_gossip', undefined],
  [content('broken {'), undefined, undefined, {}],
  [{ data: '{"data":{"tag":"t"}}' }, 't', undefined, undefined],
  [{ data: 'broken {' }, undefined, undefined, undefined],
])('%j holds for the tag %s and the action %s: %j', (event, tag, action, data) => {
  expect(getBroadcastData(event, tag, action)).toEqual(data)
})

// `null` and `7` are valid JSON but no records. Broken `data` costs the whole message here, its
// action included, whereas `getBroadcastData` empties only the data.
test.each(['broken {', '{"action":"a","data":"broken {"}', 'null', '7', undefined, null])('%j is no message', message =>
  expect(formatData(message)).toEqual({}),
)

test('two pages that set up the global emitter hear each broadcast once, until both have gone', () => {
  const hear = vi.fn()
  const callback = addCallback('t', hear)
  const send = () => raise('action.to.webview', { data: text({ action: 'broadcast_to_webview', data: { tag: 't' } }) })
  send()
  // `addCallback` alone listens to no native event; `setupGlobalEmitter` has to bring the
  // broadcasts in.
  expect(hear).not.toHaveBeenCalled()

  const [one, other] = [setupGlobalEmitter(), setupGlobalEmitter()]
  send()
  expect(hear.mock.calls).toEqual([[{ tag: 't' }]])

  one.remove()
  // A second removal by the same page must count for nothing, or it would end the subscription the
  // other page still holds.
  one.remove()
  send()
  expect(hear).toHaveBeenCalledTimes(2)

  other.remove()
  send()
  callback.remove()
  setupGlobalEmitter().remove()
  expect(hear).toHaveBeenCalledTimes(2)
})

test('a page hears of its own comings and goings, and the video in it pauses', async () => {
  const { open, pages } = startHost()
  const heard: unknown[] = []
  const tell = (tag: string) => (event: object) => heard.push([tag, event])
  const context = { react_id: '1' }
  const listeners = [
    BroadcastManager.addLifeCycleListener({
      ...context,
      onHostResume: tell('resume'),
      onHostPause: tell('pause'),
      onHostDestroy: tell('destroy'),
    }),
    addBroadcastListener(
      event => actionToWebview({ event, handlePlayOrPause: pause => heard.push(pause), context }),
      'action.to.rn.lifecircle',
    ),
  ]
  open('First')
  open('Second')
  pages.setInFront(false)
  pages.close()
  pages.setInFront(false)
  const [covered, left] = [{ background: false }, { background: true }]
  // Each life cycle event leaves two entries: the one from the page's own handler with its
  // `background` flag, then the video's pause, false on resume and true on pause. The order within
  // a pair is that in which the two listeners were added.
  expect(heard).toEqual([
    ...[['resume', covered], false, ['pause', covered], true],
    ...[['resume', covered], false, ['pause', left], true],
  ])
  for (const listener of listeners) listener.remove()
})

const network = { kt_page_name: 'network', kt_page_type: 'rn' }
const chat = { kt_page_name: 'im_message_box_page', mid: 7 }
const networkTab = { type: 'rn', page: 'network' }

// An empty `from` or `to` leaves that side open. A target must match in type as well as name, so
// the native page called network fails. Without any pages the answer is false even with both sides
// open.
test.each([
  [{ from_page: chat, to_page: text(network) }, '', networkTab, true],
  [text({ from_page: chat, to_page: network }), 'im_message_box_page', networkTab, true],
  [{ from_page: chat, to_page: network }, 'contact_detail', networkTab, false],
  [{ from_page: network, to_page: chat }, 'network', '', true],
  [{ from_page: network, to_page: chat }, '', networkTab, false],
  [{ to_page: { ...network, kt_page_type: 'native' } }, '', networkTab, false],
  [{}, '', '', false],
  ['broken {', '', '', false],
] as const)('%j, from "%s" to %j: %s', (data, from, to, expected) => {
  expect(isFromPageToPage(data, from, to)).toBe(expected)
})

test('a page switch names both pages with what they showed, or at least the one that was left', () => {
  const data = { from_page: text(chat), to_page: network, src_page: 'feed' }
  expect(formatPagePathGlobalInfoChange(data)).toEqual({ fromPageObj: chat, toPageObj: network })

  const hear = vi.fn()
  const stop = pageSwitched.hear(hear)
  const hearSides = vi.fn()
  renderHook(() => usePageSwitch(hearSides))
  // The second switch has only `src_page`. `pageSwitched` passes it on as it came, while the hook
  // turns it into the page that was left and gives {} for the new one.
  for (const switched of [data, { src_page: 'feed' }]) {
    raise('action.to.webview', { data: text({ action: 'global_info_changed', data: switched }) })
  }
  stop()
  expect(hear.mock.calls).toEqual([[{ from_page: chat, to_page: network, src_page: 'feed' }], [{ src_page: 'feed' }]])
  expect(hearSides.mock.calls).toEqual([
    [chat, network],
    [{ kt_page_name: 'feed' }, {}],
  ])
})

test('a tap on the top tab reaches its own page; a push says where it leads', () => {
  const onClickTopTab = vi.fn()
  const redirect = vi.fn()
  const listeners = [addTopTabListener({ react_id: '2', onClickTopTab }), addPushRedirectListener(redirect)]
  raise('top.tab.click', { data: '{"react_id":1}' })
  expect(onClickTopTab).not.toHaveBeenCalled()
  // The payload has the number 2 and the listener the text '2'; they count as the same id.
  raise('top.tab.click', { data: '{"react_id":2}' })
  expect(onClickTopTab).toHaveBeenCalledOnce()

  raise('push.redirect', { data: text({ schema: 'vornkelto://home?hosttype=101&url=a%3Fb' }) })
  expect(redirect.mock.lastCall).toEqual([{ schema: 'vornkelto://home', params: { hosttype: '101', url: 'a?b' } }])
  for (const listener of listeners) listener.remove()
})
