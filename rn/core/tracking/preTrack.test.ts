/*
 * Drives the preload queue against a started host and reads the titles in its log. Records of a
 * preloaded page wait under its component, leave in order with endTrack, or vanish with
 * clearTrack. A second test covers the chain of page names and the trace id.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { addTrace, creatFromChain } from '@/core/tracking/addTrace'
import { clearTrack, endTrack, preTrack } from '@/core/tracking/preTrack'

test('what a preloaded page tracks waits until it is shown, and then goes out in order, once', () => {
  const { log } = startHost()
  const events = () => log.entries.map(({ title }) => title)
  const preloaded = { req: { component: 'GossipCircle', is_preload: true } }

  preTrack({ req: { component: 'GossipCircle' } }, 'at once')
  preTrack(preloaded, 'first')
  preTrack(preloaded, 'second')
  expect(events()).toEqual(['at once'])

  endTrack(preloaded)
  // The queue is already deleted here, so nothing goes out twice. The request now counts as shown,
  // which lets 'third' pass at once although is_preload is still true.
  endTrack(preloaded)
  preTrack(preloaded, 'third')
  expect(events()).toEqual(['at once', 'first', 'second', 'third'])

  // This must be a new request object: the earlier one counts as shown and would send directly.
  const discarded = { req: { component: 'GossipCircle', is_preload: true } }
  preTrack(discarded, 'never')
  clearTrack()
  endTrack(discarded)
  expect(events()).toHaveLength(4)
})

test.each([
  ['edu_page', { from_chain: 'home,profile', from: 'x' }, 'home,profile,edu_page'],
  ['edu_page', { query: { from: 'home' } }, 'home,edu_page'],
  ['edu_page', {}, 'edu_page'],
  ['', { from_chain: 'home,profile', from: 'x' }, 'x'],
])('the way to %j by %j is %s', (name, req, chain) => {
  expect(creatFromChain(name, req)).toBe(chain)
  expect(addTrace(name, { ...req, trackParams: { trace_id: 7 } })).toEqual({ from_chain: chain, trace_id: '7' })
  // Without a given trace_id, two calls get different ones.
  expect(addTrace(name, req).trace_id).not.toBe(addTrace(name, req).trace_id)
})
