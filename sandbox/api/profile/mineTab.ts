/*
 * Builds the member's own tab from stored counts, posts and membership, and answers two questions
 * beside it: whether the member is new, and what the profile still lacks. Small builders
 * (`service`, `row` and `area`) give the entries a common shape, so that their keys and `showping`
 * names follow from one short key. Links either open a screen of the app through `screenRoute` or
 * a web page under `AppConfig.node`.
 */
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { screenRoute } from '@/core/navigation/screenRoute'
import { memberships } from '../../world/memberships'
import { mineCounts } from '../../world/mineCounts'
import { ownUser } from '../../world/ownUser'
import { everyPost } from '../../world/posts/posts'
import { shownOnProfile } from '../../world/posts/shownOnProfile'
import { completionOf } from '../../world/profileTasks'
import type { ApiEnv } from '../ApiEnv'
import type { Sign } from '../pictures/signs'
import { signUrl } from '../pictures/urls'
import { ok } from '../reply'

/** The member's own tab. */
export const mineTab = new Hono<ApiEnv>().basePath('/open/user/v5')

/**
 * The short key goes into two names: `visit` becomes `content_items_visit` and
 * `my_tab_content_items_visit`. Changing it changes both.
 */
const service = (key: string, title: string, sign: Sign, url: string, newcnt = 0) => ({
  key: `content_items_${key}`,
  title,
  icon: signUrl(sign),
  newcnt,
  url,
  showping: `my_tab_content_items_${key}`,
})

/**
 * Unlike in `service`, the key is sent as it is and only `showping` gets a prefix. `more` is
 * spread last, so it can add fields or replace the ones above.
 */
const row = (key: string, title: string, url: string, more: object = {}) => ({
  key,
  title,
  url,
  showping: `my_tab_card_items_${key}`,
  ...more,
})

/** Kinds of members who sell. */
const sellingKinds = [8, 10]

mineTab.get('/my_tab_sts', c => {
  const { world, member } = c.var
  // A member without counts gets zeros. The fallback has neither `fresh` nor `entries`: `fresh`
  // then defaults to an empty object, and spreading the undefined `entries` into the badges adds
  // nothing.
  const {
    exposure,
    influence,
    visitor,
    fresh = {},
    entries,
  } = mineCounts(world).get(member.id) ?? {
    exposure: 0,
    influence: 0,
    visitor: 0,
  }
  // `newcnt` is fixed at 0 here, because news about these areas travels in `badge` and
  // `new_visitor_count` of the same reply.
  const area = (key: string, txt: string, cnt: number, url: string) => ({
    key: `ca_${key}`,
    txt,
    cnt,
    newcnt: 0,
    url,
    showping: `my_tab_ca_${key}`,
  })
  // The number of posts is counted from the posts shown on the profile, while the other three
  // areas use stored counts. Members of a selling kind get one more group of rows between the
  // first and the last; without a membership the kind falls back to 0, which is not in
  // `sellingKinds`. In `badges`, `entries` comes last, so a key it shares with the two before it
  // wins.
  return ok(c, {
    service_count_areas: [
      area('exposure', '曝光', exposure, `${AppConfig.node}member/exposure`),
      area('influence', '影响力', influence, `${AppConfig.node}contact/rank_detail`),
      area(
        'feed',
        '动态',
        shownOnProfile(member.id, everyPost(world)).length,
        screenRoute('ProfileFeedList', { uid: member.id }),
      ),
      area('visitor', '访客', visitor, screenRoute('NewVisitHistoryView')),
    ],
    service_content_items: [
      service('visit', '谁看过我', 'people', screenRoute('NewVisitHistoryView')),
      service('tips', '个人广播', 'bell', screenRoute('EditTipsPage')),
      service('medal_wall', '勋章墙', 'fire', screenRoute('MedalWallPage')),
      service('medal_activity', '勋章活动', 'cake', `${AppConfig.node}medal/activity`, 1),
      service('collect', '收藏', 'topic', screenRoute('CollectionList', { id: 'own', title: '收藏' })),
      service('creator', '创作者中心', 'proud', screenRoute('CreatorCenter')),
      service('resume', '在线简历', 'briefcase', `${AppConfig.node}resume`),
      service('member', '会员中心', 'rocket', `${AppConfig.node}uh_memlist`),
      service('gift_mall', '礼物商城', 'present', screenRoute('GiftMallPage')),
      service('gift_ranking', '收礼榜', 'podium', screenRoute('GiftRankingPage')),
      service('coins', '栖点', 'coin', screenRoute('KelcoinRechargePage')),
      service('grains', '栖粒钱包', 'grain', screenRoute('GrainWalletPage')),
    ],
    card_items: [
      [
        row('service_message', '服务通知', `${AppConfig.node}service/messages`, { badge_key: 'service_message' }),
        row('it_service', '企业服务', `${AppConfig.node}it_service`, {
          subtitle: '新功能上线',
          subtitlecolor: '#FF6A3D',
        }),
        row('exposure_task', '领取曝光卡', screenRoute('ExposureCardTaskPage')),
        row('boost', '曝光带来的人脉', screenRoute('BoostPeoplePage', { type: 'growth' })),
      ],
      ...(sellingKinds.includes(memberships(world).get(member.id)?.mem_id ?? 0)
        ? [
            [
              row('sale_leads', '栖销宝', screenRoute('SaleLeadPage')),
              row('sale_feeds', '产品动态', screenRoute('SaleFeedPage')),
              row('sale_home', '营销主页', screenRoute('MarketingHomePage', { uid: member.id })),
            ],
          ]
        : []),
      [
        row('visitor_setting', '访客设置', screenRoute('VisitorSettingsPage')),
        row('privacy', '隐私设置', screenRoute('ProfilePrivacyPage')),
        row('hidden_posts', '不看他的动态/岗谈', screenRoute('HiddenPostsPage')),
        row('setting', '设置', screenRoute('AccountSettings')),
      ],
    ],
    badge: { badges: { ca_feed_count: fresh.feed ?? 0, influence_count: fresh.influence ?? 0, ...entries } },
    new_visitor_count: { new_visitor_count: fresh.visitor ?? 0 },
  })
})

mineTab.get('/my_tab_ad', c => ok(c))

mineTab.get('/profile/get_wipe_status', c => ok(c, { wipe_status: false }))

export const newMember = new Hono<ApiEnv>().basePath('/open/user/v7')
// A missing or zero `figure` makes the member new. `/set_avatar` stores `figure: 1` among the
// member's changes.
newMember.get('/is_new', c => ok(c, { is_new: ownUser(c.var.world, c.var.member.id).figure ? 0 : 1 }))

/** Where the tab leads for what the profile lacks. All else is offered on the profile itself. */
const guides: Record<string, string> = {
  profile_completion_for_avatar: screenRoute('EditSelfAvatar'),
  profile_completion_for_non_exp: screenRoute('EditWorkExp', { id: -1 }),
  profile_completion_for_education: screenRoute('EditEduExp', { id: -1 }),
}

/** How far the profile is filled in, as the profile itself says. */
export const profileCompletion = new Hono<ApiEnv>().basePath('/web/n/platform/api/user/profile_completion')

profileCompletion.get('/', c => {
  const { id } = c.var.member
  // Only the first thing lacking is used. Its type picks a screen from `guides`, and a type not
  // listed there leads to the member's own profile. With nothing lacking, headline and link are
  // empty strings.
  const { profile_completion, profile_completion_context: [next] = [] } = completionOf(c.var.world, id)
  return ok(c, {
    completion_rate: profile_completion?.completion_rate,
    guide_data: [],
    guide_icon: '',
    guide_text: '',
    guide_ping: '',
    headline: next?.title ?? '',
    guide_url: next ? (guides[next.guide_type ?? ''] ?? screenRoute('ContactDetail', { uid: id, dstu: id })) : '',
  })
})
