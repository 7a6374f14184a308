/*
 * Serves the circles of companies: the anonymous posts of one circle with its tabs, cards and
 * header, the entrances to the member's own circles, and liked posts from companies elsewhere. The
 * main route first settles which circle is meant and how the member stands there, then filters,
 * sorts and pages the posts, and adds the header only on request. Both lists of posts leave out
 * themes, the posts under them and whatever the member does not want to see.
 */
import { type Context, Hono } from 'hono'
import { TabLabel } from '@/page/content/feed/list/tabs/TabLabel'
import { membershipOf, type Standing } from '../../world/circleMembers'
import { findCircle } from '../../world/gossip/circles'
import type { GossipCircle } from '../../world/gossip/GossipDraft'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import { memberGossip } from '../../world/gossip/memberGossip'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { companyUrl } from '../pictures/urls'
import { ok } from '../reply'
import { companyCards, guideOf, withCards } from './circleCards'
import { isExposedTo, shownToCompany } from './exposedTo'
import { gossipRecord } from './gossipRecord'

/** The circles of companies. */
export const companyCircle = new Hono<ApiEnv>().basePath('/open/gossip/v3/company_circle_feeds')
export const circleEntrances = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

/** Everybody sees the first of them; a few companies have them all. */
const tabs = [
  { id: 'gossips', name: '同事圈', label: TabLabel.CurrentCompanyLabel, publish_type: 2 },
  { id: 'topics', name: '话题', label: TabLabel.TopicLabel, publish_type: 1 },
  { id: 'former', name: '前同事说', label: TabLabel.FormerCompanyLabel },
  { id: 'scores', name: '评分', label: TabLabel.ScoringSubjectLabel, operation_type: 1 },
  { id: 'referral', name: '内推', label: TabLabel.InternalReferralLabel },
  { id: 'stock', name: '股票', label: TabLabel.StockLabel },
  { id: 'goods', name: '周边', label: TabLabel.AdDerivativesLabel, operation_type: 1 },
  { id: 'games', name: '游戏', label: TabLabel.AdGamesLabel, operation_type: 1 },
  { id: 'more', name: '更多', label: TabLabel.VirovezaLabel },
]
const withAllTabs = 302

/** Its members are asked whether they still work there. */
const withGuide = 310
const guide = { title: '还在这家公司吗？', desc: '更新一下工作经历，同事圈的权限会一直保留。', button_text: '去更新' }

/** What the tabs beside the first show: posts by what they say. */
const kinds: Record<string, (post: AnonymousPost) => boolean> = {
  // The keys are the tab ids the app sends. A tab without an entry here, such as `topics` or
  // `scores`, gets an empty list from `postsOf`.
  gossips: () => true,
  default: () => true,
  former: ({ name }) => /前/.test(name),
  referral: ({ text }) => /内推|面试|简历/.test(text),
  stock: ({ text }) => /年终|股|奖/.test(text),
}

const orders: Record<string, (post: AnonymousPost) => number> = {
  // Each comment makes a post count as one minute newer: one from 10:00 with 30 comments ranks as
  // 10:30, ahead of one from 10:20 with 5, which ranks as 10:25.
  gossips: ({ at, crowd }) => at + crowd.comments * 60_000,
  time_gossips: ({ at }) => at,
  hot_gossips: ({ crowd, likers }) => crowd.likes + likers.size,
}

/**
 * A standing without an entry falls back to `circle_status` 0 in the main route.
 */
const statusOf: Partial<Record<Standing, object>> = {
  free: { circle_status: 5, need_show_free_verify_modal: 1 },
  review: { circle_status: 3 },
  unverified: { circle_judge: 1 },
  former: { circle_status: 2 },
}

function postsOf(c: Context<ApiEnv>, circle: GossipCircle) {
  const { world, member, params } = c.var
  const { unwanted } = memberGossip(world, member.id)
  // An empty or absent `tab_id` means the first tab; an unknown one matches no post.
  const isMeant = kinds[params.tab_id || 'gossips'] ?? (() => false)
  // An unknown or absent order falls back to that of `gossips`.
  const order = orders[params.tab_order ?? ''] ?? orders.gossips
  return gossips(world)
    .filter(
      post =>
        (post.circle?.id === circle.id || isExposedTo(post, circle.company)) &&
        !unwanted.has(post.id) &&
        !post.isTheme &&
        !post.theme &&
        isMeant(post),
    )
    .sort((one, other) => (order?.(other) ?? 0) - (order?.(one) ?? 0))
}

companyCircle.get('/', c => {
  const { world, member, params } = c.var
  const { circles, standing } = membershipOf(member)
  const isKnown = !params.webcid || circles.includes(Number(params.webcid))
  // A circle that is not the member's own is replaced by the first one, and `webcid_invalid`
  // reports it. With circles 302 and 310, asking for 305 gives 302 and `webcid_invalid` 1; asking
  // for none gives 302 and 0.
  const webcid = isKnown && params.webcid ? Number(params.webcid) : circles[0]
  const circle = findCircle(webcid)
  // The standing applies to the first circle alone; in the others the status is 0.
  const status = (webcid === circles[0] && standing && statusOf[standing]) || { circle_status: 0 }
  // Under review the member gets no posts in any circle, not just the first. A member without
  // circles ends here as well, so the code below can rely on `circle`.
  if (!circle || standing === 'review')
    return ok(c, { ...status, data: [], remain: 0, selected_webcid: String(webcid ?? '') })

  const { items, remain, page } = pageOf(c, postsOf(c, circle))
  const posts = items.map(post => {
    const gossip = gossipRecord(post, world, member)
    // A post from outside this circle can only have come in through `isExposedTo`, so it gets the
    // entry tag in place of its own tags.
    return post.circle?.id === circle.id ? gossip : shownToCompany(gossip)
  })
  // Pages count from 0. The cards belong to the top of the first tab, and on later pages they
  // would show up again.
  const isFirst = page === 0 && (params.tab_id ?? 'gossips') === 'gossips'
  const data = isFirst ? withCards(posts, companyCards(c, circle)) : posts
  const list = { data, remain, request_id: crypto.randomUUID() }
  // Later pages can leave out `show_header` and get the bare list, without status, tabs or
  // figures.
  if (Number(params.show_header) !== 1) return ok(c, list)

  return ok(c, {
    ...list,
    ...status,
    webcid_invalid: isKnown ? 0 : 1,
    selected_webcid: String(webcid),
    is_current_company: webcid === member.company,
    visibility: webcid === member.company ? 'all' : 'former',
    tab_config: {
      circle_tabs: webcid === withAllTabs ? tabs : tabs.slice(0, 3),
      cur_circle_tab: params.tab_id ?? 'gossips',
    },
    enable_publish: 1,
    guide_publish_icon: { show_icon: 1, ...guideOf(webcid) },
    ...(webcid === withGuide && { tip_dialogue: guide }),
    circle_top: {
      core_data_show_cnt: 2,
      core_area_data_list: [
        { name: '今日发帖', value: posts.length + remain },
        { name: '同事在线', value: 128 },
        { name: '新入职', value: 6 },
      ],
    },
  })
})

const entranceOf = (webcid: number) => {
  // An id without a known circle still gets an entrance, with an empty name.
  const circle = findCircle(webcid)
  return { webcid, name: circle?.title.replace('同事圈', '') ?? '', icon: companyUrl(webcid) }
}

circleEntrances.get('/company_circle_entrance_list', c =>
  ok(c, { data: membershipOf(c.var.member).circles.map(entranceOf) }),
)

/** What most people read in the circles of companies that the member does not know from within. */
circleEntrances.get('/other_hot_circle_feeds', c => {
  const { world, member } = c.var
  const { circles } = membershipOf(member)
  const { unwanted } = memberGossip(world, member.id)
  // The order here goes by the crowd's likes alone, whereas `hot_gossips` adds the members' own.
  const posts = gossips(world)
    .filter(({ id, circle, theme, isTheme }) => {
      // Posts outside any circle, or in one without a company, do not count as elsewhere and are
      // left out.
      const isElsewhere = circle?.company && !circles.includes(circle.company)
      return isElsewhere && !theme && !isTheme && !unwanted.has(id)
    })
    .sort((one, other) => other.crowd.likes - one.crowd.likes)
  const { items, remain } = pageOf(c, posts)
  return ok(c, { data: items.map(post => gossipRecord(post, world, member)), remain, circle: { name: '别人家' } })
})
