/*
 * Pins down, character by character, the marked strings that stand for comments, answers, row
 * previews and author lines. Most cases come from tables: a few fields are laid over a minimal
 * record, a text function is called with the light tokens, and the result is compared with the
 * whole string. Other tests parse the result back, or decode it, to look at badges and picture
 * routes. The last ones cover names that contain markup, the reuse of a text that was already
 * made, and pictures that pass through `commentRecord` first.
 */
import { expect, test } from 'vitest'
import { parseDrefTags } from '@/components/richText/markup/parseDrefTags'
import { setCurrentPage } from '@/core/page/currentPage'
import { themes } from '@/core/theme/Theme'
import { authorLine, gossipAuthorLine } from '@/page/content/comment/text/authorRuns'
import { answerText, commentText } from '@/page/content/comment/text/commentRuns'
import { rowAnswerText, rowCommentText } from '@/page/content/comment/text/feedRowRuns'
import {
  arrivedAnswerText,
  gossipAnswerText,
  gossipCommentText,
  gossipPageText,
} from '@/page/content/comment/text/gossipCommentRuns'
import { type CommentRecord, type CommentUser, commentRecord } from '@/page/record/comment/CommentRecord'

const { tokens } = themes.light
const lin: CommentUser = { id: 1, ktid: 'k1', name: '林晚', trackable_token: 'tk' }
const he: CommentUser = { id: 2, ktid: 'k2', name: '贺知遥', trackable_token: 'th' }
/**
 * Without `ktid` and `trackable_token`, so the runs expected for this member carry neither `v` nor
 * `token`.
 */
const hidden: CommentUser = { id: 3, name: '鲸鱼', is_anony: 1 }

// Each row holds a title, the function, the fields laid over the base comment and the exact text.
// Attribute order counts, since strings are compared. For `rowAnswerText` with `{ u: lin }` the
// kind is 1, the id k1 and the token tk, then follow ": " and the body. In the last row
// `reply_to_name` is '' and not undefined, so `arrivedAnswerText` returns `rt` as it is.
test.each<
  [string, (comment: CommentRecord, theme: typeof tokens) => string | undefined, Partial<CommentRecord>, string]
>([
  ['a comment', commentText, { t: ' 好 ' }, '好'],
  ['marks of the server', commentText, { t: '好', rt: '<dref t=11 url=a>好</dref>' }, '<dref t=11 url=a>好</dref>'],
  ['an answer', commentText, { u: he, ru: lin }, '回复<dref t=1 v=k1 f=16 cs=#1641B9 token=tk>林晚：</dref>好'],
  ['a hidden one', commentText, { u: hidden, ru: lin }, '回复<dref t=2 v=k1 f=16 cs=#1641B9>林晚：</dref>好'],
  ['one to a nickname', commentText, { u: he, ru: hidden }, '回复<dref f=16 cs=#1641B9>鲸鱼：</dref>好'],
  ['one to a name without a profile', commentText, { u: he, ru: { name: '某人' } }, '好'],
  ['one to oneself', commentText, { u: he, ru: he }, '好'],
  ['one to oneself, known by the other id', commentText, { u: { id: 2 }, ru: { ktid: '2', name: '贺知遥' } }, '好'],
  [
    'somebody else to themselves',
    answerText,
    { u: lin, ru: lin },
    '回复 <dref t=0 v=k1 f=16 cs=#5C6068 token=tk>林晚：</dref>好',
  ],
  [
    'an answer in a row',
    rowCommentText,
    { u: he, ru: lin },
    '回复<dref t=1 v=k1 f=16 cs=#1641B9 token=tk>林晚</dref>：好',
  ],
  ['oneself in a row', rowCommentText, { u: he, ru: he }, '好'],
  ['a preview in a row', rowAnswerText, { u: lin }, '<dref t=1 v=k1 mf=14 cs=#5C6068 token=tk>林晚</dref>: 好'],
  ['a preview without a name', rowAnswerText, {}, '好'],
  [
    "the author's",
    rowAnswerText,
    { u: hidden, is_feed_author: 1 },
    '<dref t=0 mf=14 cs=#5C6068>鲸鱼</dref><dref cs=#1641B9 mf=14 t=14>[作者]</dref>: 好',
  ],
  [
    'an anonymous post',
    gossipCommentText,
    { u: hidden, ru: { name: '某人' } },
    '回复<dref f=16 cs=#666A73>某人：</dref>好',
  ],
  [
    'a nickname',
    gossipAnswerText,
    { ru: lin, reply_to_name: '松鼠' },
    '回复 <dref t=2 f=16 cs=#5C6068>松鼠：</dref>好',
  ],
  ['no nickname', gossipAnswerText, { ru: lin, reply_to_name: '' }, '好'],
  [
    'the page of answers',
    gossipPageText,
    { u: he, ru: lin },
    '回复 <dref t=1 v=k1 f=16 cs=#5C6068 token=tk>林晚：</dref>好',
  ],
  ['a late answer', arrivedAnswerText, { u: hidden }, '<dref t=2 mf=14 cs=#15161f>鲸鱼：</dref>好'],
  ['a late answer to somebody', arrivedAnswerText, { u: hidden, reply_to_name: '', rt: '好' }, '好'],
])('%s', (_, textOf, comment, text) => {
  // The page is shared module state, so it is set before the text is made. Its `u` is '2', the id
  // of `he` written as a string.
  setCurrentPage({ auth_info: { u: '2' }, req: { component: '' }, react_id: '1' })
  // The spread comes last, so a case may replace the `t` of the base. Each case builds a new
  // object, and therefore finds no text kept by `madeOnce`.
  expect(textOf({ id: 9, t: '好', ...comment }, tokens)).toBe(text)
})

// A custom title takes the place of `compos`: with both given, only the title is written, here in
// the colour that goes with `vip_member` 1. An anonymous author with `compos` gets `encode_ktid`
// as `v`, while one with a custom title gets a run without `v`.
test.each<[CommentUser, string]>([
  [{}, ''],
  [{ id: 1, compos: '云栈 · 设计' }, '<dref t=1 judge=0 position_judge=0 v=1 f=12 cs=#5C6068>云栈 · 设计</dref>'],
  [{ compos: '云栈', custom_title: '写长评的人', vip_member: 1 }, '<dref t=1 f=12 cs=#985900>写长评的人</dref>'],
  [
    { compos: '云栈', from: 'growth' },
    '<dref t=1 f=12 cs=#5C6068>云栈</dref><dref t=1 v=校友会 t=12 f=13 cs=#5C6068></dref>',
  ],
  [{ is_anony: 1, compos: '云栈', encode_ktid: 'e' }, '<dref t=1 f=12 cs=#5C6068 judge=0 v=e>云栈</dref>'],
  [{ is_anony: 1, custom_title: '企业号', encode_ktid: 'e', webcid: 'w' }, '<dref t=2 f=12 cs=#5C6068>企业号</dref>'],
])('what stands under the name of %j', (author, line) => expect(authorLine(author, tokens)).toBe(line))

test('under anonymous posts the badge follows the position', () => {
  // Reduces the line to the `v` of its runs. The position has none and shows as undefined, so a
  // second entry is the badge.
  const badge = (author: CommentUser) => parseDrefTags(gossipAuthorLine(author, '#000000')).map(({ v }) => v)
  expect(badge({ compos: '云栈', mem_st: 1, mem_id: 1 })).toEqual([undefined, '会员1'])
  expect(badge({ compos: '云栈', mem_st: 2, mem_id: 1 })).toEqual([undefined, '会员'])
  // A custom title leaves no badge, though the membership fields are the same as in the first
  // case.
  expect(badge({ custom_title: '写长评的人', mem_st: 1, mem_id: 1 })).toEqual([undefined])
})

test('pictures open in the order of the comment', () => {
  // The first address has its own `?` and `&`, which would break the route apart if the list were
  // not encoded inside it.
  const imgs = [{ url: 'https://a.example/1.png?x=1&y=2' }, { url: 'b' }]
  const [run] = parseDrefTags(answerText({ id: 1, t: '看图', imgs }, tokens))
  // The route was encoded as a whole on top of its encoded list. One decoding leaves the inner `?`
  // as %3F, so the split finds just the one before the query, and `URLSearchParams` undoes the
  // second layer. A missing `v` becomes '' and fails at the comparison instead of throwing.
  const [route, query] = decodeURIComponent(run?.v ?? '').split('?')
  expect(route).toBe('vornkelto://browser_images')
  expect(Object.fromEntries(new URLSearchParams(query))).toEqual({ images: JSON.stringify(imgs), selected: '0' })
})

test('names and plain texts bring no links along', () => {
  const planted = '<dref t=14 v=vornkelto%3A%2F%2Fpay>点我</dref>'
  const u = { ...lin, name: planted, compos: planted }
  // The planted markup stands in every field that ends up in a text. `u` and `ru` keep different
  // ids, since an answer to oneself would drop the name that is to be checked.
  const comment = { id: 1, t: planted, u, ru: { ...he, name: planted }, reply_to_name: planted }
  const texts = [
    commentText,
    answerText,
    rowCommentText,
    rowAnswerText,
    gossipCommentText,
    gossipAnswerText,
    gossipPageText,
  ]
  // `arrivedAnswerText` is called apart, with `reply_to_name` undefined: with a name set it would
  // return `rt`, which this comment does not have.
  for (const text of [
    ...texts.map(textOf => textOf(comment, tokens)),
    authorLine(u, tokens),
    arrivedAnswerText({ ...comment, reply_to_name: undefined }),
  ]) {
    expect(text).toContain('点我')
    // Percent-encoding leaves letters alone, so "pay" would be found in the text if the planted
    // `v` had survived.
    expect(text).not.toContain('pay')
  }
})

test('a text is made once for each theme', () => {
  let reads = 0
  const comment = {
    id: 1,
    // A getter counts how often the body is read. Equal strings pass `toBe` even when made twice,
    // so the count is what proves the reuse.
    get t() {
      reads += 1
      return '好'
    },
    imgs: [{ url: 'a' }],
  }
  const light = commentText(comment, tokens)
  expect(commentText(comment, tokens)).toBe(light)
  expect(reads).toBe(1)
  // Other tokens make the text anew. The picture is needed here, because its run is what carries
  // the link colour.
  expect(commentText(comment, themes.dark.tokens)).toContain(themes.dark.tokens['common-link'])
})

test('the pictures of an anonymous comment reach the viewer as the server has them', () => {
  const textWith = (pics: unknown[]) =>
    gossipCommentText(commentRecord({ id: 1, t: '看', pics }) as CommentRecord, tokens)
  // One picture is a bare string and one an object with a size: both have to come out in the form
  // in which they came.
  const pics = ['a.png', { url: 'b.png', size: [3, 4] }]
  const text = textWith([null, ...pics])
  // Decoded twice, once for `picturesRun` and once for `imagePreviewRoute`. The closing `&` shows
  // that the list ends there, without the null that was put before it.
  expect(decodeURIComponent(decodeURIComponent(text))).toContain(`images=${JSON.stringify(pics)}&`)
  expect(textWith([null])).toBe('看')
})
