/*
 * Checks how a raw feed item is read and then recognised: which card draws it, which key it has in
 * a list, and whether two records are the same post. Most items go through `read` first, so the
 * helpers get them in the form that `feedItem` gives. The last tests cover the tables and texts
 * around a card: like kinds, click areas, pings and share titles.
 */
import { expect, test } from 'vitest'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'
import { AdClickArea, FeedClickArea } from '@/page/record/feed/feedEvents'
import { isFeedItem, showsGossip } from '@/page/record/feed/feedIds'
import { getCardType, isFeed, isGossip } from '@/page/record/feed/getCardType'
import { getItemKey, getJobItemKey } from '@/page/record/feed/getItemKey'
import {
  getLikeTypeConfig,
  getLikeTypeIcon,
  getLikeTypeName,
  getLikeTypeNoticeText,
} from '@/page/record/feed/likeTypes'
import { shareTitle } from '@/page/record/feed/shareText'

const read = (item: object) => feedItem(item) as FeedItem

// The order of keys in `cardBlocks` picks the card, not the order in the item: style1 wins though
// style46 comes first. `isFeed` asks separately whether a post block is there at all, so style34
// with style4 is drawn as style4 and is still a post.
test.each<[object, string | undefined, boolean]>([
  [{ style46: {}, style1: {} }, 'style1', true],
  [{ style44: {}, style35: {} }, 'style35', true],
  [{ style34: {}, style4: {} }, 'style4', true],
  [{ style66: {}, style74: {} }, 'style74', false],
  [{ style46: {} }, 'style46', false],
  [{ style71: {} }, 'style71', true],
  [{ newAdStyle: { template_id: '8' } }, 'newAdStyle', false],
  [{ style1: { ad_card: {} } }, 'style1Ad', true],
  [{ id: 7, egid: 'e7', text: '匿名' }, 'gossip', false],
  [{ hash: 12, is_my_gossip: true }, 'gossip', false],
  [{ id: 7, is_my_gossip: 1 }, 'gossip', false],
  [{ id: 7, style999: {} }, undefined, false],
])('the card of %j is %s', (item, type, isPost) => {
  expect(getCardType(read(item))).toBe(type)
  expect(isFeed(read(item))).toBe(isPost)
})

// Without `is_my_gossip` both id and egid must be truthy, so an empty string in either is enough
// to fail.
test.each([
  [{ id: 7, egid: 'e7' }, true],
  [{ id: 7, egid: '' }, false],
  [{ id: '', egid: 'e7' }, false],
])('whether %j is an anonymous post: %s', (item, expected) => {
  expect(isGossip(item)).toBe(expected)
})

// The third column is the key on job pages where it differs. Number('abc') is NaN, which is falsy
// for `getItemKey` but is not 0, so only `getJobItemKey` takes that hash.
test.each<[object, number | string, (number | string)?]>([
  [{ hash: 0, id: 7, style1: {} }, 'feed_7'],
  [{ hash: 'abc', id: 7 }, 'gossip_7', 'abc'],
  [{ hash: '123', id: 7 }, '123'],
  [{ hash: 123, id: 7 }, 123],
])('the key of %j is %s', (item, key, jobKey = key) =>
  expect([getItemKey(read(item)), getJobItemKey(read(item))]).toEqual([key, jobKey]),
)

test('one record of a tap or a show may come without its list', () => {
  const item = read({ config: { show_pings: 'a' }, common: { action_bar: { like_pings: ['b'] } } })
  expect([item.config?.show_pings, item.common?.action_bar?.like_pings]).toEqual([['a'], ['b']])
})

test('a post and an anonymous post may have the same number', () => {
  const post = read({ id: 15, style1: {} })
  const anonymous = read({ id: 'gossip_15', style44: { id: 15 } })
  expect([post, anonymous].map(item => showsGossip(item, '15'))).toEqual([false, true])
  const itself = read({ id: 15, egid: 'e15' })
  expect([post, anonymous, itself].map(item => isFeedItem(item, 15))).toEqual([true, false, false])
  expect([post, anonymous, itself].map(item => isFeedItem(item, 'gossip_15'))).toEqual([false, true, true])
  // Two missing ids do not match, or an ad without an id would pass for the post sought.
  expect(isFeedItem(read({ newAdStyle: {} }), undefined)).toBe(false)
  expect(isFeedItem(read({ hash: 99, style1: {} }), 99)).toBe(true)

  const intake = new FeedIntake()
  const ad = { newAdStyle: {} }
  // Five go in and four stay: '15' repeats post 15, while gossip_15 is of another kind and the two
  // ads without ids count as themselves.
  expect(intake.take({ feeds: [post, anonymous, read(ad), read(ad), read({ id: '15', style1: {} })] })).toHaveLength(4)
  // The same intake remembers post 15 from the call before, so only 16 is new.
  expect(intake.take({ feeds: [read({ id: 15, style1: {} }), read({ id: 16, style1: {} })] })).toHaveLength(1)
})

test('the like kinds are found by number alone, and a plain like has words too', () => {
  expect(getLikeTypeConfig(3)).toMatchObject({ name: '启发', toast: '有见地' })
  expect(getLikeTypeConfig('3' as never)).toBeUndefined()
  expect([getLikeTypeName(0), getLikeTypeIcon(9)]).toEqual(['点赞', ''])
  // Kind 9 falls back to the words of a plain like, and a target other than 'comment' reads as a
  // post.
  expect([getLikeTypeNoticeText(3), getLikeTypeNoticeText(9, 'comment'), getLikeTypeNoticeText(2, 'x')]).toEqual([
    '认为你的帖子很有见地',
    '赞了你的评论',
    '认为你的帖子很牛',
  ])
})

test('a click area is read both ways, and each list has its own codes', () => {
  expect([FeedClickArea.content_url, FeedClickArea[5], AdClickArea[5]]).toEqual([12, 'card', 'quote_card'])
})

test('a tap on the pictures may be told to one address', () => {
  const pingsOf = (imgs_click_pings: unknown) => read({ style1: { imgs_click_pings } }).style1?.imgs_click_pings
  expect([pingsOf('https://a.example'), pingsOf(['https://a.example'])]).toEqual([
    ['https://a.example'],
    ['https://a.example'],
  ])
})

// The last title has 31 characters with the emoji counted once, so the cut after 30 keeps the
// emoji whole.
test.each([
  [undefined, undefined],
  ['字'.repeat(30), '字'.repeat(30)],
  [`${'字'.repeat(29)}🎉字`, `${'字'.repeat(29)}🎉...`],
])('the title %s is shared as %s', (title, shared) => {
  expect(shareTitle(title)).toBe(shared)
})
