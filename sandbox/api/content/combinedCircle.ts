/*
 * Answers a single route with the feed of a circle that joins several companies, together with
 * what surrounds it: cards, introduction, figures, tabs and hints for newcomers. The kind of
 * circle, intern or city, picks the cards and the introduction. postsOf filters and sorts all
 * posts first, pageOf cuts out a page, and only the posts on that page are turned into records.
 */
import { type Context, Hono } from 'hono'
import { TabLabel } from '@/page/content/feed/list/tabs/TabLabel'
import { membershipOf } from '../../world/circleMembers'
import { findCircle } from '../../world/gossip/circles'
import { gossips } from '../../world/gossip/gossips'
import { memberGossip } from '../../world/gossip/memberGossip'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { bannerUrl } from '../pictures/urls'
import { ok } from '../reply'
import { gossipRecord } from './gossipRecord'

/** Circles that join several companies. */
export const combinedCircle = new Hono<ApiEnv>().basePath(
  '/open/go_gossip_zephrin/external/v2/get_company_combo_circle_feeds',
)

/**
 * Used both in the introduction and in the first card of city circles, so a change shows in both
 * places.
 */
const contents = [
  {
    name: '上班路上',
    contents: [
      { id: 9101, order: 2, content: '今天的轮渡晚了十分钟，全船的人都松了一口气。你们迟到最好的理由是什么？' },
      { id: 9102, order: 0, content: '推荐一家园区里不用排队的早餐店，作为交换，请告诉我一家你的。' },
    ],
  },
  {
    name: '下班以后',
    contents: [{ id: 9201, order: 2, content: '周三晚上江边夜跑，配速很慢，主要是聊天。有人一起吗？' }],
  },
  { name: '随便说说', contents: [] },
]

/**
 * The keys are the values of combined on a circle. A further kind needs an entry here and in
 * cards, whose entry is spread on the first page and would throw if it were missing.
 */
const introductions = {
  intern: {
    title: '欢迎来到实习圈',
    desc: '各家公司的实习生都在这里，大家用昵称说话。同事圈的人看不到你，除非你把帖子曝光给他们。',
  },
  city: { title: '先和滨江的邻居打个招呼', desc: '发出第一条帖子，就能看到大家在聊什么。', contents },
}

const cards = {
  intern: [
    {
      card_type: 'top_banner_carousel',
      banners: [
        {
          image: bannerUrl('sea', '许愿墙', '写下一个愿望，等人来祝福'),
          title: '许愿墙',
          target: 'vornkelto://rct?component=WishCardListPage&isComboCircle=1',
        },
        {
          image: bannerUrl('desk', '大厂直招', '实习岗位，每天更新'),
          title: '大厂直招',
          target: 'vornkelto://rct?component=BigCompanyExposureList&list_type=recruit',
        },
      ],
    },
  ],
  city: [{ card_type: 'ai_publish_card', title: '不知道说什么？挑一条改改就能发', contents }],
}

function postsOf(c: Context<ApiEnv>, circle: number) {
  const { world, member, params } = c.var
  const { unwanted } = memberGossip(world, member.id)
  // Each comment makes a post count as a minute newer: one from 10:00 with 30 comments ranks as
  // 10:30, ahead of one from 10:20 with 5. Sort mode 1 sets the weight to 0, which leaves the
  // plain order of time.
  const age = Number(params.sort_mode) === 1 ? 0 : 60_000
  // The filters produce a new array, so the sort does not reorder the list that gossips shares
  // with others.
  return gossips(world)
    .filter(post => post.circle?.id === circle && !unwanted.has(post.id) && !post.isTheme && !post.theme)
    .filter(({ state }) => !state.wish_card_data)
    .sort((one, other) => other.at + other.crowd.comments * age - (one.at + one.crowd.comments * age))
}

combinedCircle.get('/', c => {
  const { world, member, params } = c.var
  // Without an id in the request, the member's own combined circle is taken.
  const circle = findCircle(params.combo_circle_id || membershipOf(member).combined)
  const type = circle?.combined
  // A circle that exists but joins no companies is treated like an unknown one: an empty feed, not
  // an error.
  if (!circle || !type) return ok(c, { data: [], remain: 0 })

  // Kept whole because the check for newcomers and the figures at the top need all posts. Judged
  // by one page, a member whose posts stand further down would seem new.
  const all = postsOf(c, circle.id)
  const { items, remain, page } = pageOf(c, all)
  const posts = items.map(post => gossipRecord(post, world, member))
  // Who has not said anything yet begins with that.
  const isNew = all.every(({ author }) => author !== member.id)
  const combo_circle_id = String(circle.id)
  // Pages count from 0. The cards go on top of the first one only and are not part of its size.
  // For a newcomer exactly one of need_guide and need_produce is 1, depending on the kind of
  // circle; for others both are 0.
  return ok(c, {
    data: page === 0 ? [...cards[type], ...posts] : posts,
    remain,
    request_id: crypto.randomUUID(),
    combo_circle_info: {
      combo_circle_id,
      type,
      need_guide: Number(isNew && type === 'intern'),
      need_produce: Number(isNew && type !== 'intern'),
    },
    combo_circle_top_info: introductions[type],
    selected_webcid: combo_circle_id,
    circle_status: 0,
    enable_publish: 1,
    guide_publish_icon: { show_icon: 1, show_text: 0, configs: {} },
    circle_top: {
      core_data_show_cnt: 2,
      core_area_data_list: [
        { name: '今日发帖', value: all.length },
        { name: '圈友在线', value: 1204 },
      ],
    },
    tab_config: {
      circle_tabs: [
        { id: 'combined', name: '全部', label: TabLabel.CombinationCompanyLabel, publish_type: 2 },
        { id: 'topics', name: '话题', label: TabLabel.TopicLabel, publish_type: 1 },
      ],
      cur_circle_tab: params.tab_id ?? 'combined',
    },
  })
})
