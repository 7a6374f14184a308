/*
 * Supplies named sample props for the cards of this folder, built from a few shared people. Each
 * sample spreads a person and adds the fields that bring out one state, such as locked, already
 * asked or found by a search. The order of the spreads matters, because a later field replaces an
 * earlier one. Changing a shared constant therefore changes every sample that spreads it.
 */
import { faces } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import { AddFriendCard } from '@/page/network/card/AddFriendCard'
import { AggregateContactCard } from '@/page/network/card/AggregateContactCard'
import { BaseContactCard } from '@/page/network/card/BaseContactCard'
import { ContactCard } from '@/page/network/card/ContactCard'
import { FastContactItemCard } from '@/page/network/card/FastContactItemCard'
import { LockStyleBadge } from '@/page/network/card/LockStyleBadge'
import { PersonCard } from '@/page/network/card/PersonCard'
import { SearchPersonCard } from '@/page/network/card/SearchPersonCard'
import { elite, lights, longOne, tags } from '@/page/network/card/samplePeople'
import { VerifyNewColleaguesRow } from '@/page/network/card/VerifyNewColleaguesRow'

const active = { activeText: '3小时内活跃', activeStyle: 'green' }
const level = { vip_status: 1, vip_level: 5 }
const found = {
  ...elite,
  login_time: 7200,
  login_time_type: '1',
  abstract: '做过三个从零到一的产品',
  major_tag: '产品设计',
  new_tags: tags,
  one_sentence: '让复杂的东西变简单',
}
/**
 * SearchPersonCard hands a person to HighTalentCard when show_high_talent_block is 1. It checks
 * outofrel first, so that field must stay unset here for the sample to show the right card.
 */
const hidden = {
  ...{ show_high_talent_block: 1, blur_name: true, blur_avatar: true, blur_base: true },
  high_talent_equity: { has_right: true, left_num: '3' },
}
/**
 * The highlighted texts are put together from longOne's own name, company and position, so they
 * cannot drift away from the plain fields.
 */
const marked = {
  ...longOne,
  highlight_info: {
    name: longOne.name,
    company_position: `${longOne.company}·${longOne.position}`,
    highlight_list: ['曾任云杉科技产品经理', '发表过 12 篇关于产品的文章'],
  },
}
const header = { title: '3位好友换了新工作', icon: faces[0], moreSchema: 'vornkelto://rct?component=FriendFeedPage' }
/**
 * The last three are copies of elite with an id, ktid, name and picture of their own, written
 * after the spread so that they win. Id 1003 has index 0 and becomes 同事0 with the first face.
 * Without separate ids the copies would all pass for the same person.
 */
const several = [
  { ...elite, ...level, same_tag: '夜跑', login_tip: '活跃', lightdata: lights },
  { ...longOne, ...level, same_tag: '校友', login_tip: '3小时内活跃' },
  ...[1003, 1004, 1005].map((id, index) => ({
    ...elite,
    id,
    ktid: `${id}`,
    name: `同事${index}`,
    avatar: faces[index],
  })),
]

/**
 * Names under alsoCalled are components without an entry of their own: the search samples reach
 * OutOfRelLockCard and HighTalentCard through the branches of SearchPersonCard. Of the two samples
 * with outofrel, one has the lock type whose tap spends an unlock; the other has type default and
 * the text that the quick contact picture requires.
 */
export default [
  samplesOf(
    ContactCard,
    {
      平常: { ...active, card: { ...elite, ...level, relations: '同事，校友' } },
      标签和亮点: { ...active, card: { ...elite, new_tags: tags, lightdata: lights, ai_tag_identity: 3 } },
      长文字: { ...active, card: { ...longOne, ...level, new_tags: tags, ai_tag_identity: 1, identity_type: 2 } },
      要解锁: {
        ...active,
        card: { ...elite, lock: true },
        needBlur: true,
        needUnlock: true,
        // A string is the kind of answer that counts as an unlock token; the tests show false or a
        // plain object opening nothing.
        unlockPress: () => 'token',
      },
      搜索到的人: { card: { ...marked, is_search_contact: true } },
      极速联系: { card: { ...elite, is_fc: 0 }, fastContact: true },
    },
    { alsoCalled: ['ContactCardLite'] },
  ),
  samplesOf(PersonCard, {
    访客: { card: { ...elite, is_online: true }, isVisitorCard: true, visitorActiveText: '刚刚来过' },
  }),
  samplesOf(BaseContactCard, {
    旧: { contact: found, extra_lines: '来自通讯录', highlight_words: '产品' },
    新: { contact: found, useNewBaseContactCard: true, showGreenDotActivity: true },
    锁住: { contact: { ...longOne, lock: true }, lockStyleType: 'search_oor_lock_v2', lockStyleText: '查看资料' },
  }),
  samplesOf(AddFriendCard, {
    可申请: { contact: found, from: 'webview#/search/contacts' },
    已申请: { contact: { ...found, id: 1102, ktid: '1102', done: 1 } },
    好友: { contact: { ...found, dist: 1 } },
  }),
  samplesOf(FastContactItemCard, {
    可联系: { contact: { ...elite, is_fc: 0 } },
    联系过: { contact: { contact: { ...elite, is_fc: 1 } } },
  }),
  samplesOf(
    SearchPersonCard,
    {
      找到的字: { item: marked, searchText: '产品' },
      刚刚来过: { item: found },
      人脉之外: { item: { ...found, outofrel: true, lock_style: { type: 'search_oor_lock_v2', text: '解锁' } } },
      查看资料: { item: { ...marked, outofrel: true, lock_style: { type: 'default', text: '查看资料' } } },
      高端人才: { item: { ...found, ...hidden } },
    },
    { alsoCalled: ['OutOfRelLockCard', 'HighTalentCard'] },
  ),
  samplesOf(AggregateContactCard, {
    五个人: { header, cards: several },
    一个人: { header: { title: '新同事' }, cards: several.slice(0, 1) },
  }),
  samplesOf(VerifyNewColleaguesRow, {
    三个: { judge_work_show_cnt: 3, judge_work_url: 'vornkelto://rct?component=KitPage' },
  }),
  samplesOf(
    LockStyleBadge,
    { 默认: { type: 'lock' }, 查看资料: { type: 'lock', config: { text: '查看资料' } } },
    { inline: true },
  ),
]
