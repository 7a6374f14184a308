/*
 * Checks the exact event that each form gives: text in `data` by default, also for an unlisted
 * name, a nested `data` encoded twice, plain fields, and a bare text.
 */
import { expect, test } from 'vitest'
import { raiseEvent } from './raiseEvent'

test.each([
  ['refresh_page', { hosttype: 701 }, { data: '{"hosttype":701}' }],
  ['any.other', {}, { data: '{}' }],
  ['action.to.webview', { action: 'a', data: { fid: 1 } }, { data: '{"action":"a","data":"{\\"fid\\":1}"}' }],
  ['change_gossip_follow_status', { follow: 1 }, { follow: 1 }],
  ['rn.friendMessage.toggleListToNext', { type: 'ignore' }, '{"type":"ignore"}'],
])('%s carries its payload in the form that the pages read', (name, payload, event) => {
  // Keeps the arguments of every call, so an event raised twice or not at all fails as well.
  const raised: unknown[] = []
  raiseEvent((...args) => raised.push(args), name, payload)
  expect(raised).toEqual([[name, event]])
})
