/*
 * Checks how ping links are rewritten, singly, in a list and inside search items. A link belongs
 * to an event when it contains the event's name; if none does, one is built from the base.
 */
import { expect, test } from 'vitest'
import { getItemCustomPings, processPingList, processPingStr } from '@/core/tracking/processPings'

const base = 'vornkelto://pingv2?tab=search'

// In the last row only the first matching link changes. It loses one of its two '&old=1', since
// each removed text is taken out once, and then gets '&fr=a'.
test.each([
  { urls: [], now: [`${base}&event=show&fr=a`] },
  { urls: ['', 'x?event=click'], now: [`${base}&event=show&fr=a`, '', 'x?event=click'] },
  {
    urls: ['x?event=click', 'x?event=show&old=1&old=1', 'y?event=show'],
    now: ['x?event=click', 'x?event=show&old=1&fr=a', 'y?event=show'],
  },
])('the ping of an event in $urls', ({ urls, now }) => {
  const list: string[] = urls
  // toBe demands the same array, because callers may rely on the change in place.
  expect(processPingList(list, 'show', ['&old=1'], '&fr=a', base)).toBe(list)
  expect(list).toEqual(now)
})

test('a single ping is changed or made anew', () => {
  expect(processPingStr('x?event=show', 'show', [], '&fr=a', base)).toBe('x?event=show&fr=a')
  expect(processPingStr(undefined, 'show', [], '&fr=a', base)).toBe(`${base}&event=show&fr=a`)
})

test('items of a search list name the list in their pings, and nowhere else', () => {
  const link = 'vornkelto://pingv2?event=feed_show'
  const items = [
    { id: 1, target: link, config: { show_pings: [link, 'https://ads.example/show'], click_ping: link } },
    { id: 2, ping: { click: link }, data: null },
  ]
  // The equal link in target stays bare, as only fields named like pings, and what lies under
  // them, are changed.
  const named = `${link}&scene=search_result_recent`
  expect(getItemCustomPings(items, 'search_result_recent')).toEqual([
    { id: 1, target: link, config: { show_pings: [named, 'https://ads.example/show'], click_ping: named } },
    { id: 2, ping: { click: named }, data: null },
  ])
})
