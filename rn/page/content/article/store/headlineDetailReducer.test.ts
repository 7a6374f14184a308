/*
 * Runs chains of actions straight through the article reducer and checks that counts and lists
 * stay right when an action repeats or arrives in an awkward order. Each case begins with the same
 * loaded article, so the expected numbers are those of that article plus or minus what the actions
 * do.
 */
import { expect, test } from 'vitest'
import type { ArticleDetailReply } from '@/page/content/article/ArticleFeed'
import { headlineDetailReducer } from '@/page/content/article/store/headlineDetailReducer'

const reply: ArticleDetailReply = {
  feed: {
    id: 5,
    labels: [{ label: '干货', num: 2 }],
    feeds: { total: 1, feeds: [{ fid: 8, feed: { id: 8 } }], rec: 3, unrec: 1 },
  },
  comments: { n: 4, lst: [{ id: 1, likes: 2 }] },
}

/** What the actions make of a page with this article. */
function after(...actions: [type: string, payload?: unknown][]) {
  // The article has to be loaded first, since a change to an article that is not there leaves the
  // slice as it was.
  const all: typeof actions = [['headline_detail_loadData', reply], ...actions]
  const start = headlineDetailReducer(undefined, { type: '' })
  return all.reduce((slice, [type, payload]) => headlineDetailReducer(slice, { type, payload }), start)
}
const feedsAfter = (...actions: [string, unknown][]) => after(...actions).get('data')?.feed?.feeds

// The article starts with 3 for and 1 against. In these rows 1 recommends, 0 advises against and 2
// is no choice: going from 1 to 0 takes one from the 3 and adds one to the 1, which gives 2 and 2.
test.each([
  [2, 1, 4, 1],
  [1, 0, 2, 2],
  [0, 2, 3, 0],
  [1, 1, 3, 1],
])('the choice goes from %i to %i: %i recommend it, %i do not', (lastRec, rec, yes, no) => {
  expect(feedsAfter(['headline_detail_recommend', { status: { lastRec, rec } }])).toMatchObject({ rec: yes, unrec: no })
})

test('an opinion is listed and counted once, and leaves once', () => {
  const add: [string, unknown] = ['headline_detail_cmt', { feed: { id: '9' } }]
  expect(feedsAfter(add, add)).toMatchObject({ total: 2, feeds: [{ fid: '9' }, { fid: 8 }] })
  // The listed opinion has the number 8 and is still found by the string. The second removal finds
  // nothing, so the total stays at 0.
  const gone: [string, unknown] = ['headline_detail_del_cmt', { fid: '8' }]
  expect(feedsAfter(gone, gone)).toMatchObject({ total: 0, feeds: [] })
})

test('a label is given once', () => {
  const given: [string, unknown] = ['headline_detail_add_label', { label: '干货' }]
  expect(after(given, given).get('data')?.feed?.labels).toEqual([{ label: '干货', num: 3, me: true }])
})

test('a choice and a label outlive an answer that was asked for before them, and count once in a later one', () => {
  const done: [string, unknown][] = [
    ['headline_detail_recommend', { status: { lastRec: 2, rec: 1 } }],
    ['headline_detail_add_label', { label: '干货' }],
  ]
  const expected = { recommend_result: 1, feeds: { rec: 4, unrec: 1 }, labels: [{ label: '干货', num: 3, me: true }] }
  const late = after(...done, ['headline_detail_pubsuccess', reply]).get('data')
  expect(late?.feed).toMatchObject(expected)
  // This answer already holds the choice and the label: 4 must not become 5.
  expect(after(...done, ['headline_detail_pubsuccess', late]).get('data')?.feed).toMatchObject(expected)
})

test('a comment that was sent before the list is there counts once, and the list still comes', () => {
  const mine: [string, unknown] = ['feed_detail_add_my_comment', { id: 7 }]
  // The article counts 4 comments, so the member's own makes 5.
  expect(after(mine).get('comment_data')).toMatchObject({ n: 5, page: -1, more: 1, lst: [{ id: 7 }] })
  const page: [string, unknown] = ['feed_detail_comment_list', { lst: [{ id: 7 }, { id: 1 }], n: 5, page: 0, more: 0 }]
  expect(after(mine, page).get('comment_data')).toMatchObject({ n: 5, page: 0, more: 0, lst: [{ id: 7 }, { id: 1 }] })
})
