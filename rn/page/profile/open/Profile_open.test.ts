/*
 * Calls the openers of Profile_open against a started host and looks at the pages that result. The
 * first table compares the address or the title of the front page; the second makes sure that a
 * call opens nothing. Both poll, as a page need not be there when the call returns.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { Profile_open } from '@/page/profile/open/Profile_open'

const node = 'https://web.kelto.example/'
/**
 * The plus in the token lets a case tell whether it is escaped: a+b has to arrive as a%2Bb.
 */
const basicData = {
  isMe: true,
  card: { id: 5, encode_ktid: 'kt+5', trackable_token: 'a+b', mem_st: 0 },
  mycard: { id: 1, encode_ktid: 'kt-1', name: '林晚' },
  memlist: { mem_info: { member: { home_style_name: 'member_gold', home_style: 3 } } },
}
/**
 * Differs from basicData in isMe alone, so it is this flag that keeps the visitors and the skin
 * shut.
 */
const visitor = { ...basicData, isMe: false }
const student = { figure: 1, profession2: [[{ code: '19' }]] }

// A count of 5 from the caller stands in the address beside a density of 3 that it did not give. 3
// and '3' are the same kind and lead to saab_profile, while 3 and 4 lead to saab_intro. The source
// of the memberships goes in unescaped, so banner&tab=2 adds a field.
test.each<[string, () => unknown, object]>([
  [
    'fields of the caller win',
    () => Profile_open.openVisitPage(basicData, { count: 5 }),
    { target: `${node}contact/visit_history?count=5&density=3`, title: '访客' },
  ],
  [
    'a look that was lost',
    () => Profile_open.openChangeSkin(basicData),
    { target: `${node}n/pn/skin?type=0&skinName=member_gold&newStyle=1` },
  ],
  [
    'a number and its text',
    () => Profile_open.openSaabPage(3, '3'),
    { target: `${node}contact/saab_profile?src_fame_type=3&dst_fame_type=3` },
  ],
  [
    'two kinds',
    () => Profile_open.openSaabPage(3, 4),
    { target: `${node}contact/saab_intro?src_fame_type=3&dst_fame_type=4` },
  ],
  ['friends of somebody without a name', () => Profile_open.openExpFriendPage({ basicData }), { title: '他的好友' }],
  [
    'friends at no known place',
    () => Profile_open.openExpFriendPage({ basicData: { card: { name: '程可' } } }),
    { title: '程可在的好友' },
  ],
  [
    'a ranking of the caller',
    () => Profile_open.openRankOrder({ uinfo: { rank_order: {} } }, `${node}rank`),
    { target: `${node}rank`, title: '影响力榜' },
  ],
  [
    'a token with a plus',
    () => Profile_open.openMyQrCode(basicData),
    { target: `${node}profile/card?dstu=1&trackable_token=a%2Bb` },
  ],
  [
    'the memberships, with fields after the source',
    () => Profile_open.openMemberCenter({ fr: 'banner&tab=2' }),
    { target: `${node}uh_memlist?fr=banner&tab=2&show_modal_type=`, title: '会员中心' },
  ],
  [
    'the verification of a student',
    () => Profile_open.openJudge({ basicData: { card: { judge: 0 }, uinfo: student } }),
    { target: expect.stringContaining('expType=education'), title: '教育经历认证' },
  ],
])('%s', async (_what, open, page) => {
  const host = startHost()
  open()
  // Just the named parts are compared, so a row may give the title without the address.
  await expect.poll(() => host.pages.front).toMatchObject(page)
})

test.each<[string, () => unknown]>([
  ['the visitors of another', () => Profile_open.openVisitPage(visitor)],
  ['the skin of another', () => Profile_open.openChangeSkin(visitor)],
  ['a ranking without a place in it', () => Profile_open.openRankOrder(visitor)],
  [
    'a verification of a blocked account',
    () => Profile_open.openJudge({ basicData: { ...basicData, srcu_blocked: true } }),
  ],
])('nothing opens for %s', async (_what, open) => {
  const host = startHost()
  open()
  // That nothing opens cannot be waited for, so a call that does open a page follows. Once its
  // page is the only one in the list, the call before it has opened none.
  Profile_open.openSaabPage(1, 1)
  await expect.poll(() => host.pages.pages.map(({ target }) => target)).toEqual([expect.stringContaining('saab')])
})
