/*
 * Checks which words a long press on a comment offers and which kind an item resolves to. Menus
 * are compared as one string of words joined by spaces, so their order counts as much as their
 * presence.
 */
import { expect, test } from 'vitest'
import { setCurrentPage } from '@/core/page/currentPage'
import { buildModalOptions, kindOfItem, menuFor } from '@/page/content/comment/row/parts/commentMenu'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const sent = ['复制', '举报', '删除'].map(text => ({ text, target: `vornkelto://${text}` }))

test.each<[string, Pick<CommentRecord, 'u' | 'options'>, boolean, string]>([
  ['an own comment', { u: { id: 7 } }, true, '回复 分享 复制'],
  ["somebody else's", { u: { id: 8 } }, true, '回复 分享 复制 举报'],
  ['one that is not shared', { u: { id: 8 } }, false, '回复 复制 举报'],
  ['what the server allows', { u: { id: 8 }, options: sent }, false, '回复 复制 举报 删除'],
  [
    'what the server lists beside it',
    { u: { id: 8 }, options: [{ text: '回复' }, { text: '分享' }, ...sent] },
    true,
    '回复 分享 复制 举报 删除',
  ],
  ['the same for an own one', { u: { id: 7 }, options: sent }, false, '回复 复制 删除'],
])('a long press offers, for %s', (_what, comment, canShare, items) => {
  // The built menu reads the reader's id from the current page, so this must run first. The id is
  // the string '7' and the own author's the number 7: the own cases hold only if the two count as
  // the same.
  setCurrentPage({ auth_info: { u: '7' }, req: { component: '' }, react_id: '' })
  const [menu] = buildModalOptions({ id: 1, ...comment }, canShare)
  expect(menu?.options?.map(({ text }) => text).join(' ')).toBe(items)
})

test.each([
  ['the menu of the server', [{ text: '', options: [{ text: '置顶' }] }], '置顶'],
  ['the usual one in place of an empty menu', [], '回复 复制 举报'],
])('a long press opens %s', (_what, cmt_options, items) => {
  // `canShare` is left out, so the usual menu comes without 分享.
  const [menu] = menuFor({ id: 1, u: { id: 8 }, cmt_options })
  expect(menu?.options?.map(({ text }) => text).join(' ')).toBe(items)
})

test('an item does what its type says, and nothing without one', () => {
  // The first item says 删除 but has the type copy, and the type wins.
  const items = [{ text: '删除', type: 'copy' }, { text: '删除', type: '删除' }, { text: '删除' }]
  expect(items.map(kindOfItem)).toEqual(['copy', 'delete', undefined])
})
