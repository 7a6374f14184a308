/*
 * Checks what the share panels offer for a post, a comment and a picture, and which links they
 * report. Rows are compared as their texts joined by spaces, so the order of the channels counts
 * as much as their presence.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { type GossipPanel, GossipShareBoard } from '@/page/content/gossip/share/GossipShareBoard'
import { getLimitedVisibleShareIcons } from '@/page/content/gossip/share/getLimitedVisibleShareIcons'

/**
 * A missing row reads as an empty one, so both compare equal to ''.
 */
const textsOf = (row: { text: string }[] = []) => row.map(({ text }) => text).join(' ')
const outside = '微信好友 朋友圈 企业微信 钉钉 飞书 新浪微博'
const gossip = { id: 51307 }
const closed = { can_not_create_gossip_delete_vote_text: '发帖满一天后才能公投' }

// A `gossip` in the second column replaces the default whole, so it repeats the id, from which the
// panel makes its operation id. The vanishing post may have a picture and go to circles, yet keeps
// one entry in each row, as the limit is applied after the rows are built. The vote survives on a
// clarified post because it is added later still.
test.each<[string, Partial<GossipPanel>, shares: string, functions: string]>([
  ['a post', {}, `${outside} QQ好友 栖栖动态 栖栖好友`, '复制链接'],
  ['a post with a picture', { canShareImg: 1 }, `${outside} QQ好友 栖栖动态 栖栖好友`, '生成分享图 复制链接'],
  [
    'a post for circles',
    { gossip: { ...gossip, can_share_to_circles: 1 } },
    `${outside} QQ好友 同事圈 栖栖动态 栖栖好友`,
    '复制链接',
  ],
  ['a comment', { page: 'comment' }, `${outside} QQ好友 栖栖动态 栖栖好友`, ''],
  ['a post in a company circle', { page: 'company_circle' }, outside, '复制链接'],
  [
    'a post that vanishes',
    { gossip: { ...gossip, is_burn_after_read: 1, can_share_to_circles: 1 }, canShareImg: 1 },
    '微信好友',
    '复制链接',
  ],
  ['a clarified post', { gossip: { ...gossip, is_company_clar: 1 } }, '', ''],
  [
    'a clarified post that can be voted on',
    { gossip: { ...gossip, is_company_clar: 1 }, multifunction: true, referendumGossip: closed },
    '',
    '删帖公投',
  ],
])('the panel of %s', (_, panel, shares, functions) => {
  const data = GossipShareBoard.getShareData({ gossip, ...panel })
  expect([textsOf(data.share_options), textsOf(data.function_options)]).toEqual([shares, functions])
})

// The operation id is not known beforehand, so it is taken from the show link and then expected in
// the others. Closing the panel is a click with action 0.
test('the links of one panel name one operation', () => {
  const { show_pings, cancel_pings, share_options } = GossipShareBoard.getShareData({ gossip, pingParam: { fr: 'a' } })
  const [show = ''] = show_pings
  const operation = /operation_id=(\d{12})$/.exec(show)?.[1]
  const click = `vornkelto://pingv2?event=gossip_share_board_click&fr=a&operation_id=${operation}`
  expect(cancel_pings).toEqual([`${click}&action=0`])
  expect(share_options[0]).toMatchObject({ operation_id: operation, click_pings: [`${click}&action=2`] })
})

test.each([
  ['6.3.38', {}, '保存图片 微信好友 朋友圈 栖栖好友 企业微信 钉钉 飞书 新浪微博 QQ好友'],
  [
    '6.3.38',
    { showKeltoFeed: 1, showKeltoCompanyCircle: 1, showKeltoInternCircle: 1 },
    '保存图片 微信好友 朋友圈 栖栖动态 栖栖好友 同事圈 实习圈 企业微信 钉钉 飞书 新浪微博 QQ好友',
  ],
  [
    '6.3.37',
    { showKeltoFeed: 1, showKeltoCompanyCircle: 1 },
    '保存图片 微信好友 朋友圈 栖栖好友 企业微信 同事圈 钉钉 飞书 新浪微博 QQ好友',
  ],
])('version %s offers for a picture, with %j', (version, shown, texts) => {
  startHost({ version })
  expect(textsOf(GossipShareBoard.getPicShareData(shown).share_options)).toBe(texts)
})

test('a post that vanishes goes to a friend or into the clipboard only', () => {
  const rows = [
    [{ id: 3 }, { id: 2 }],
    [{ id: 5 }, { id: 107 }],
  ]
  // It is the presence of `is_burn_after_read` that limits, not its value: without the field the
  // same array comes back, while 0 already cuts the rows down to ids 2 and 5, merged into one.
  // When nothing remains there is no row at all, not an empty one.
  expect(getLimitedVisibleShareIcons({}, rows)).toBe(rows)
  expect(getLimitedVisibleShareIcons({ is_burn_after_read: 0 }, rows)).toEqual([[{ id: 2 }, { id: 5 }]])
  expect(getLimitedVisibleShareIcons({ is_burn_after_read: 1 }, [[{ id: 3 }]])).toEqual([])
})
