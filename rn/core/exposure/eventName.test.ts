/*
 * Checks both directions of event names: parseEvent takes texts apart into a name, fields and a
 * model, and composeEventName joins a model, filled up by mergeEventModel, into a dotted name.
 */
import { expect, test } from 'vitest'
import { composeEventName, mergeEventModel, parseEvent } from '@/core/exposure/eventName'

const none = { page: '', module: '', object: '' }
const banner = { page: 'company_kp', module: 'kp_list', object: 'member_banner' }

test.each([
  ['company_kp.kp_list.member_banner.show', {}, banner],
  ['company_kp..kp_list.member_banner.', {}, banner],
  ['search_result_list.no_result_rec', {}, { ...none, module: 'search_result_list', object: 'no_result_rec' }],
  ['.banner', {}, { ...none, object: 'banner' }],
  ['custom_title_exposure', {}, none],
  [
    'vornkelto://pingv2?event=network_pending_tab_clk&tab=0',
    { eventName: 'network_pending_tab_clk', extra: { tab: '0' } },
    none,
  ],
  ['company_kp.kp_list.member_banner?tab=0', { eventName: '', extra: { tab: '0' } }, banner],
])('%s', (text, read, eventModel) => {
  // A case lists only what differs: otherwise the name is the whole text and there are no fields.
  expect(parseEvent(text)).toEqual({ eventName: text, extra: {}, ...read, eventModel })
})

test('a name takes what its model lacks from the scope, and then from the screen', () => {
  const own = { ...none, object: 'item' }
  const merged = mergeEventModel(own, { page: '', module: 'list', object: 'other' })
  // Neither model has a page, so the screen's name stands in, in snake case.
  expect(composeEventName(merged, 'click', 'MainFeedList')).toBe('main_feed_list.list.item.click')
  // The banner fills only the empty page; module and object are already set and stay.
  expect(composeEventName(mergeEventModel(merged, banner), 'show', 'MainFeedList')).toBe('company_kp.list.item.show')
})
