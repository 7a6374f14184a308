/*
 * Checks the words and tracking numbers of notices, and how their lists are read page by page. The
 * first table asks `renderSubTitle` and `getPingType` about the same notice, since both must
 * settle on the same row. The paging tests put a reply of their own in the place of `kel_get`. The
 * last one sets no reply and expects twelve notices, so the spies of the tests before must be
 * undone by then.
 */
import { expect, test, vi } from 'vitest'
import * as requests from '@/core/request/kel_get'
import { fetchNotifications, type NoticeListKind } from '@/page/content/notice/interaction/fetchNotifications'
import { getPingType, renderSubTitle } from '@/page/content/notice/interaction/noticeSubtitle'

/**
 * Both flags are set because a reply is a comment too; the words for a reply must win.
 */
const reply = { hasReCmt: true, hasCmt: true }
const comment = { hasCmt: true }

// The last number is twice the row's kind, plus one on the sent side: a reply has kind 3, which
// gives 6 received and 7 sent. In the last case item type 1 stands in a list of likes, where no
// row fits, so the words are empty and the number is -1.
test.each<[NoticeListKind['tab'], NoticeListKind['type'], number, object, string, number]>([
  ['received', 'comment', 1, reply, '回复了你的评论', 6],
  ['received', 'comment', 1, comment, '评论了你的帖子', 4],
  ['received', 'comment', 1, {}, '', -1],
  ['received', 'comment', 14, {}, '帖子中提到了你', 8],
  ['received', 'comment', 15, comment, '评论中提到了你', 10],
  ['received', 'like', 2, { likeType: 3 }, '认为你的帖子很有见地', 0],
  ['received', 'like', 10, { likeType: 3 }, '认为你的评论很有见地', 2],
  ['received', 'like', 2, { likeType: 0 }, '赞了你的帖子', 0],
  ['received', 'like', 10, {}, '赞了你的评论', 2],
  ['send', 'comment', 1, reply, '回复了这条评论', 7],
  ['send', 'comment', 1, comment, '评论了这个帖子', 5],
  ['send', 'comment', 14, {}, '帖子中提到了', 9],
  ['send', 'comment', 15, {}, '评论中提到了', 11],
  ['send', 'like', 2, { likeType: 3 }, '赞了这个帖子', 1],
  ['send', 'like', 10, {}, '赞了这条评论', 3],
  ['received', 'like', 1, comment, '', -1],
])('a notice %s as %s of type %i with %j', (listTab, listType, itemType, fields, words, ping) => {
  const notice = { listTab, listType, itemType, ...fields }
  expect([renderSubTitle(notice), getPingType(notice)]).toEqual([words, ping])
})

const answerWith = (fields: object) =>
  vi.spyOn(requests, 'kel_get').mockResolvedValue(Object.assign({ result: 'ok' }, fields))
const filter = { type: 'like', tab: 'received' } as const

// A null entry is dropped from the list but still counts as content: `[null]` with more 1 gives 0
// notices and yet another page. Empty or absent `msgs` end the list even when `more` is 1.
test.each<[unknown, unknown, number, boolean]>([
  [[{ id: 1 }, null, { id: 2 }], 1, 2, true],
  [[null], 1, 0, true],
  [[{ id: 1 }], '1', 1, true],
  [[{ id: 1 }], true, 1, true],
  [[{ id: 1 }], 2, 1, false],
  [[], 1, 0, false],
  [undefined, 1, 0, false],
])('of %j with more %j', async (msgs, more, count, remain) => {
  answerWith({ msgs, more })
  const page = await fetchNotifications({ filter })
  expect([page.list.length, page.remain]).toEqual([count, remain])
})

test('each notice has an id of its own, which one from the server keeps', async () => {
  answerWith({ msgs: [{ id: 1, uuid: 'own' }, { id: 2 }, { id: 3 }] })
  const uuids = (await fetchNotifications({ filter })).list.map(({ uuid }) => uuid)
  expect(uuids[0]).toBe('own')
  expect(new Set(uuids).size).toBe(3)
  // An id made here holds for one fetch only; the same reply read again gets another.
  expect((await fetchNotifications({ filter })).list[1]?.uuid).not.toBe(uuids[1])
})

test('the next page begins after the last notice, and the list ends', async () => {
  const seen: unknown[] = []
  let last: number | string | undefined
  // The limit of 9 ends the loop should `remain` stay true. Twelve notices at five a page need at
  // least three rounds.
  for (let asked = 0, remain = true; remain && asked < 9; asked++) {
    const page = await fetchNotifications({ id: last, filter, count: 5 })
    seen.push(...page.list.map(({ id }) => id))
    last = page.list.at(-1)?.id
    remain = page.remain
  }
  // Equal numbers show that no notice came twice across the pages.
  expect([seen.length, new Set(seen).size]).toEqual([12, 12])
})
