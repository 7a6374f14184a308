/*
 * Checks which items a long press offers, and in which order, for different authors, circles and
 * menus sent by the server. Each case builds a comment and a place, and compares the item texts
 * joined by spaces.
 */
import { expect, test } from 'vitest'
import { setCurrentPage } from '@/core/page/currentPage'
import { gossipMenuFor } from '@/page/content/comment/gossipRow/gossipMenuFor'

const hidden = { name: '匿名用户', empid: 'm7' }
/**
 * The encode_ktid alone takes the chat item away, although empid is still there.
 */
const named = { ...hidden, id: 8, encode_ktid: 'k8' }
/**
 * No 举报 among these, so the comment counts as the member's own and gets no 小纸条.
 */
const mine = [{ text: '复制' }, { text: '删除' }]
const open = { canShare: true }
/**
 * A menu sent whole is used as it is: neither 回复 nor 复制 is added.
 */
const sent = [{ options: [{ text: '举报' }, { text: '私聊', type: 'nickname_chat' }] }]

test.each([
  ['somebody behind a nickname', { u: hidden }, open, '回复 小纸条 分享 复制 举报'],
  ['somebody known by name', { u: named }, open, '回复 分享 复制 举报'],
  ['the member behind a nickname', { u: hidden, options: mine }, open, '回复 分享 复制 删除'],
  ['somebody for whom the server sends a menu', { u: hidden, cmt_options: sent }, open, '举报 私聊'],
  ['a colleague', { u: hidden }, { ...open, isCompanyCircle: true }, '回复 分享 复制 举报'],
  [
    'a colleague who may be written to',
    { u: hidden },
    { canShare: false, isCompanyCircle: true, post: { company_circle_can_nickname_chat: true } },
    '回复 小纸条 复制 举报',
  ],
])('a long press on a comment by %s', (_who, comment, place, items) => {
  setCurrentPage({ auth_info: { u: '7' }, req: { component: '' }, react_id: '' })
  const [menu] = gossipMenuFor({ id: 1, ...comment }, place)
  expect(menu?.options?.map(({ text }) => text).join(' ')).toBe(items)
})
