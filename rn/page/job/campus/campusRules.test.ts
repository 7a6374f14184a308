/*
 * Pins down the rules that need neither a store nor a server: the classes on offer, the jobs
 * payload, the groups of directions, messages from other pages and the check of addresses.
 */
import { expect, test } from 'vitest'
import { buildJobsPayload } from '@/page/job/campus/campusApi'
import { adaptCampusPositionGroups, getCampusPositionGroupTitles } from '@/page/job/campus/campusDirections'
import { decodeCampusBroadcastEvent } from '@/page/job/campus/campusEvents'
import { getGraduateYearOptions } from '@/page/job/campus/graduateYears'
import { applyUrlStatus } from '@/page/job/campus/officialSite'

// Months count from 0, so these are 30 June and 1 July, the two sides of the turn to a new class.
test.each([
  [new Date(2026, 5, 30), ['2025届', '2026届', '往届']],
  [new Date(2026, 6, 1), ['2026届', '2027届']],
])('on %s students of these classes look for a job', (date, labels) => {
  expect(getGraduateYearOptions(date).map(({ label }) => label)).toEqual(labels)
})

test('a search is for the word alone; a filter takes the place of the wished directions', () => {
  const preference = { cities: ['北京'], industries: [], positions: ['技术研发'] }
  // Blanks only, so no `keyword` may appear in either payload.
  const search = { keyword: '  ' }
  const asked = { mode: 'latest', page: 0, count: 20 }
  expect(buildJobsPayload({ mode: 'latest', search, preference, keywordOnly: true })).toEqual(asked)
  // The empty industries must leave no name behind, and the filter must displace the wished
  // direction.
  expect(buildJobsPayload({ mode: 'latest', search, preference, positionFilters: ['翻译'] })).toEqual({
    ...asked,
    preference_cities: '["北京"]',
    preference_positions: '["翻译"]',
  })
})

test('groups of directions stand in their order, the unknown ones last, and none is empty', () => {
  // Covers names to trim, null, a number that becomes '7', a group left empty by its blanks, and a
  // `total` that is no list.
  const data = { 中文: ['编辑'], 专业服务: [' 翻译 ', null], 安全: ['渗透'], 空: ['', ' '], 技术研发: [7], total: 3 }
  const groups = adaptCampusPositionGroups({ result: 'ok', data })
  // The last two are not in the fixed order and share one rank, so the Chinese collation decides
  // between them.
  expect(groups.map(({ title }) => title)).toEqual(['技术研发', '专业服务', '安全', '中文'])
  // One group is found by a position in it, the other by its own title.
  expect(getCampusPositionGroupTitles(groups, ['翻译', '技术研发'])).toEqual(['技术研发', '专业服务'])
  expect([undefined, [], 3].map(adaptCampusPositionGroups)).toEqual([[], [], []])
})

// Unreadable inner data still leaves the action, with empty data, whereas an unreadable message
// gives nothing. A message without `data` is itself the data. '7' parses, but to a number and not
// to an object.
test.each([
  [{ data: '{"action":"a","data":"{\\"jid\\":7}"}' }, { action: 'a', data: { jid: 7 } }],
  [{ data: { action: 'a', data: '{broken' } }, { action: 'a', data: {} }],
  [{ jid: 7 }, { action: '', data: { jid: 7 } }],
  [{ data: '{broken' }, undefined],
  ['7', undefined],
])('%j tells %j', (event, told) => {
  expect(decodeCampusBroadcastEvent(event)).toEqual(told)
})

// The scheme may be in capitals, but it has to be there.
test.each([
  ['', 'empty'],
  ['HTTPS://jobs.example/1', 'normal'],
  ['jobs.example/1', 'invalid'],
])('the address "%s" is %s', (address, status) => {
  expect(applyUrlStatus(address)).toBe(status)
})
