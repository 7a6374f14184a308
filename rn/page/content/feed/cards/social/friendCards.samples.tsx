/*
 * Builds the sample states of the social feed cards from a few shared records. An item starts from
 * `talked` or `bare` and gets a block under the style key that its card reads; `cards` then turns
 * the item into a store and the store into props. The records are spread into one another, so a
 * change to `person` or `day` shows in every state built on it.
 */
import type { ComponentType } from 'react'
import { allOnStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { FriendFeedCard } from '@/page/content/feed/cards/social/FriendFeedCard'
import { FriendNoticeCard } from '@/page/content/feed/cards/social/FriendNoticeCard'
import { MoodCard } from '@/page/content/feed/cards/social/MoodCard'
import { NewFriendFeedCard } from '@/page/content/feed/cards/social/NewFriendFeedCard'
import { NoticeCardV6 } from '@/page/content/feed/cards/social/NoticeCardV6'
import { Style4Card } from '@/page/content/feed/cards/social/Style4Card'
import { Style4CardV1 } from '@/page/content/feed/cards/social/Style4CardV1'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { MoodBlock, NewFriendBlock, NoticeBlock, PersonBlock } from '@/page/record/feed/socialBlocks'

const { avatar } = people.elite
const sign = (name: string) => `/api/pictures/sign/${name}.svg`
const target = 'vornkelto://rct?component=ContactDetail&uid=1010'
const company = '/api/pictures/company/302.svg'

/** With all that others can say. */
const talked: FeedItem = {
  id: 53001,
  config: { show_comment: true, show_quick_comment: true, show_action_bar: true },
  common: {
    action_bar: { like_cnt: 88, comment_cnt: 2, share_cnt: 3 },
    comments: {
      lst: [
        { id: 1, u: { name: '林晚', ktid: '1001' }, t: '五年里你说过最多的话是“再改一稿”。' },
        { id: 2, u: { name: '贺知遥', ktid: '1004' }, t: '下一个五年也请多关照[赞]' },
      ],
      n: 2,
    },
    quick_comment: { avatar, option: ['恭喜恭喜！', '老员工请客', '下一个五年也请多关照'] },
    unwill_v2: { items: [{ text: '不想看到此内容', type: 1 }] },
  },
}
/**
 * With neither config nor common, the item asks for no comments, ready-made answers or action bar,
 * so its states show a card's content alone.
 */
const bare: FeedItem = { id: 53002 }

/**
 * One text long enough to try wrapping and cutting off; a single state uses it for both the
 * description and the text.
 */
const longCompany = '苏州云锦医学影像与智能诊断技术研究院有限公司 · 海外市场与渠道合作高级经理'
/**
 * Spread into the news, notice and day blocks below, which add or replace fields after it. Keep
 * the spread first there, or its values would win over theirs.
 */
const person = { avatar: '/api/pictures/avatar/1010.svg', name: '杜若', desc: '盐粒音画 · 体验设计师', target }
const header = {
  title: '杜若',
  icon: person.avatar,
  avatar_card: { avatar: { icon_url: person.avatar } },
  desc: person.desc,
  time_subtitle: '3小时前',
  scope: 'inner',
  target,
}

/** The card with each of the items. What is given beside an item goes to the card. */
function cards<Props extends object>(Card: ComponentType<Props>, items: Record<string, FeedItem & { card?: object }>) {
  // The `card` entry is taken out before the store is made, so it never becomes part of the item.
  // It is spread last and can therefore replace idx or dataStore. Style4CardV1 gets everything
  // this way: its states hold only `card`, with the record under `data`, because that card takes
  // no store. The cast is needed since Props is open and the compiler cannot match these fields to
  // it.
  const samples = samplesOf(
    Card,
    Object.fromEntries(
      Object.entries(items).map(([state, { card, ...item }]) => [
        state,
        { dataStore: createStyleStore(item), idx: 0, ...card } as unknown as Props,
      ]),
    ),
  )
  // Only the states are put on stage; whatever else samplesOf returned is kept.
  return { ...samples, states: allOnStage(samples.states) }
}

const mood: MoodBlock = {
  header,
  mood: { url: sign('tired') },
  title: '今天的电量：12%',
  text: '周五写的代码，周一再后悔。',
}
const news = {
  header_field: { icon: sign('briefcase'), name: '你的好友有新动向' },
  avatar_field: { ...person, fuid: 1010, name_sub_str: '换了新岗位', vip: { mem_id: 1, mem_st: 1 } },
  body_field: { theme_line: '体验设计师 → 设计组长', theme_sub_line: '在盐粒音画的第 4 年' },
}
const notice: NoticeBlock = {
  ...person,
  icon: sign('cake'),
  title: '杜若在盐粒音画满五年了',
  text: '五年，42 个组件，和数不清的“再改一稿”。',
  sub_text: '和 26 位同事一起送上祝福',
  button: { text: '送祝福', target },
}
const longNotice = {
  title: '苏州云锦医学影像与智能诊断技术研究院的三位好友更新了履历',
  button: { text: '去看看', target },
}
/**
 * Has neither a company nor card_bg, so Style4Card falls through to its contact line. The two
 * records after it each add what leads to one of the other bodies.
 */
const day: PersonBlock = {
  ...person,
  icon: sign('rocket'),
  title: '杜若升职了',
  text: '从店员到店长，用了三年零四个月',
}
const background = { ...day, card_bg: '/api/pictures/post/51601/1.svg' }
/**
 * Either company field would do to choose the anniversary body. One state below adds card_bg as
 * well and still gets that body, as the company is tested first.
 */
const anniversary = { ...day, company_icon: company, company_name: '盐粒音画', company_target: target }
const newFriend: NewFriendBlock = {
  header: { ...header, button: { type: 'add_friend', feed_uid: 1010, from: 'feed' } },
  text: '在圣保罗的飞机上认识的，聊了九个小时',
  d1_card: {
    uid: 1004,
    name: people.vip.name,
    avatar: people.vip.avatar,
    desc: '某广告公司 · 客户总监',
    relation: ['校友', '都做过海外业务'],
  },
}

/**
 * Spreading `talked` copies its top level only, so these states share one `common` object. A key
 * given after the spread replaces the whole value: the state with can_delete loses the three show
 * flags of `talked`, and with them its claim to comments and a bar.
 */
const samples: Samples[] = [
  cards(MoodCard, {
    首页: { ...talked, style53: mood },
    好友动态: { ...talked, style53: mood, card: { isSocial: true, isV6: true } },
    只有心情: { ...bare, style53: { mood: mood.mood } },
  }),
  cards(FriendFeedCard, {
    首页: { ...talked, style63: news },
    好友动态: { ...talked, style63: news, card: { isSocial: true, isV6: true } },
    不带评论: { ...talked, style63: news, card: { hide_quick_comment: true } },
    只有人: { ...bare, style63: { avatar_field: person } },
  }),
  cards(FriendNoticeCard, {
    平常: { ...talked, style57: notice },
    只有标题和按钮: { ...bare, style57: longNotice },
  }),
  cards(NoticeCardV6, {
    平常: { ...talked, style56: notice },
    只有标题: { ...bare, style56: { title: '纪南星更新了工作经历' } },
  }),
  cards(Style4Card, {
    背景: { ...talked, style4: background },
    长公司名: { ...bare, style4: { ...background, desc: longCompany, text: longCompany } },
    头像行: { ...talked, style4: { ...day, name_sub_str: '现在在武汉' } },
    纪念日: { ...talked, style4: anniversary },
    纪念日有背景: { ...bare, style4: { ...anniversary, card_bg: '/api/pictures/post/51014/1.svg' } },
    没有标题行: { ...bare, style4: { ...person, text: '换了一张新头像' } },
  }),
  cards(Style4CardV1, {
    平常: { card: { data: { ...talked, style4: background } } },
    不带评论: { card: { data: { ...talked, style4: day }, hide_quick_comment: true } },
  }),
  cards(NewFriendFeedCard, {
    平常: { ...talked, style80: newFriend },
    好友动态: {
      ...talked,
      style80: { ...newFriend, note: { icon: sign('people'), text: '你们有 4 位共同好友' } },
      card: { isV6: true },
    },
    自己的: { ...talked, config: { can_delete: 1 }, style80: { ...newFriend, header } },
    只有人: { ...bare, style80: { header: { title: '孔最' }, d1_card: { uid: 1, name: '纪南星' } } },
  }),
]
export default samples
