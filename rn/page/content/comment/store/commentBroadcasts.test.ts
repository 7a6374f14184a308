/*
 * Sends comment news of several kinds and checks the form in which it reaches the native side, and
 * that handlers in the app can still read it.
 */
import { NativeModules } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import {
  feedRepliesClosed,
  feedReplyChanged,
  gossipRepliesClosed,
} from '@/page/content/comment/store/commentBroadcasts'

const comment = '{"id":1}'

test.each([
  ['a new answer', () => feedReplyChanged.send({ fid: 7, type: 1, cid_lv1: 1, comment }), 'string'],
  ['a deleted one', () => feedReplyChanged.send({ fid: 7, type: 2, cid_lv1: 1, cid_lv2: 2 }), 'object'],
  ['a page that closed', () => feedRepliesClosed.send({ fid: 7, comment, lv2Cmt: [], state: 0 }), 'string'],
  ['an anonymous one', () => gossipRepliesClosed.send({ gid: 7, comment, lv2Cmt: [], state: 0 }), 'string'],
])('web pages read %s as they are used to, and so do our own', async (_, send, kind) => {
  const sent = vi.spyOn(NativeModules.KeltoNative, 'send_broadcast')
  const heard = vi.fn()
  // One handler listens to all three events, so a single call also shows that the news did not set
  // off a second event.
  for (const event of [feedReplyChanged, feedRepliesClosed, gossipRepliesClosed]) onTestFinished(event.hear(heard))
  send()
  const [name, text] = sent.mock.lastCall as [string, string]
  // The message itself is JSON in all cases. With a comment, its data is a text to be parsed once
  // more; the deletion carries no comment, so its data is a plain object.
  expect([name, typeof JSON.parse(text).data]).toEqual(['broadcast_to_webview', kind])
  await expect.poll(() => heard.mock.calls.length).toBe(1)
})
