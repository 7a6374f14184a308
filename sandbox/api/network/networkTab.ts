/*
 * Answers the small requests around the people of the network tab: hints, closed tips, counts,
 * banners, samples of cards and a guide for newcomers. Several routers, each with its own base
 * path, take the world and the member from the context of the request. What a member has closed,
 * seen or dismissed is kept in the world as a text key that begins with the member's id, so that a
 * later request can look it up. Cards are made by personCard, out of either the member's friends
 * or the strangers to him.
 */
import { type Context, Hono } from 'hono'
import { companies } from '../../world/companies'
import { friendRequests } from '../../world/friendRequests'
import { friends } from '../../world/friends'
import { ownUser } from '../../world/ownUser'
import { dismissed, seenTips, strangersTo, tabHints } from '../../world/recommendations'
import { quotaTasks } from '../../world/requestQuota'
import type { ApiEnv } from '../ApiEnv'
import { companyUrl } from '../pictures/urls'
import { viewedPerson } from '../profile/basic'
import { ok } from '../reply'
import { collectedBy } from './collect'
import { friendsOf } from './friendsOf'
import { personCard } from './personCard'
import { watchedBy } from './specialAttention'

/** What stands around the people of the network tab. */
export const tabRecommendations = new Hono<ApiEnv>().basePath('/open/contact/recommend/v5')

tabRecommendations.get('/tab_hint', c => ok(c, { tab_hint: tabHints(c.var.world).get(c.var.member.id) ?? '' }))
// A GET that changes the world: once the entry is gone, `/tab_hint` answers with an empty text.
tabRecommendations.get('/delete_tab_hint', c => {
  tabHints(c.var.world).delete(c.var.member.id)
  return ok(c)
})
// Member 1002 has three fixed phrases; for everybody else two of the three are built from the
// member's own city and school.
tabRecommendations.get('/get_search_rec_guide_v2', c =>
  ok(c, {
    data:
      c.var.member.id === 1002
        ? ['找南京老乡', '找带过新人的产品经理', '找秣陵师范校友']
        : [`找${c.var.member.city}同行`, '找做增长的产品经理', `找${c.var.member.school}校友`],
  }),
)

/** Whoever has closed the block of people does not see it for a while. */
const closedBlock = ({ var: { member } }: Context<ApiEnv>) => `${member.id} rec_friend`

// The key is built by the same function that `/get_rec_friend_card` uses for its check, so what is
// written here is what is looked up there.
tabRecommendations.get('/set_seven_days_tub', c => {
  seenTips(c.var.world).add(closedBlock(c))
  return ok(c)
})

/**
 * A member without an entry in `friends` is treated as having no friends.
 */
function strangers({ var: { world, member } }: Context<ApiEnv>) {
  return strangersTo(member.id, friends(world).get(member.id) ?? new Set())
}

/** Pages count from 1 here. */
tabRecommendations.get('/get_rec_friend_card', c => {
  // Page 2 cuts from 10 up to 20. A page past the end is an empty list, the same answer that a
  // closed block gives.
  const page = Number(c.var.params.page ?? 1)
  const isClosed = seenTips(c.var.world).has(closedBlock(c))
  const found = isClosed ? [] : strangers(c).slice((page - 1) * 10, page * 10)
  return ok(c, { style73: { rec_friend: found.map(person => ({ rec_uid: person.id, ...personCard(c, person) })) } })
})

export const tabNews = new Hono<ApiEnv>().basePath('/open/contact/v5')

tabNews.get('/ignore_recommend_friend', c => {
  const { world, member, params } = c.var
  // The key is the member's id, a space and the id of the person found, which is the form that
  // recommendations.ts looks up when it leaves people out.
  dismissed(world).add(`${member.id} ${viewedPerson(c, params.uid2).id}`)
  return ok(c)
})

tabNews.get('/get_addrbook_friend_status', c => ok(c, { uploaded: 0 }))

tabNews.get('/add_friend_feedback', c => {
  // Five companies at most keep `cnum` positive: 36, 29, 22, 15, 8. A seventh would get -6.
  const found = [...companies(c.var.world).values()].slice(0, 5)
  const company_infos = found.map(({ id, name }, place) => ({
    logo: companyUrl(id),
    cname: name,
    cnum: 36 - place * 7,
  }))
  return ok(c, { company_infos, company_num: company_infos.length })
})

tabNews.get('/ecological_quota/entry_mtab', c => {
  const tasks = Object.values(quotaTasks(c.var.world)).flat()
  // Only tasks with status 1 add to the sum: awards of 5 and 10 with status 1 and 20 with another
  // status make 15. At 0 `rich_text` is undefined and so is left out of the JSON.
  const unreceive_quota = tasks.reduce((sum, { status, award }) => sum + (status === 1 ? award : 0), 0)
  const rich_text = unreceive_quota > 0 ? `你有<dref cs=#3375FF>${unreceive_quota}</dref>个好友额度待领取` : undefined
  return ok(c, { text: '更多好友额度等你领取', rich_text, unreceive_quota })
})

tabNews.get('/rec/show_exposure_guide', c => {
  const { world, member } = c.var
  const key = `${member.id} exposure`
  // This has to be read before the key is added, or the guide would never show. The first call
  // answers 1, later ones 0.
  const isNew = !seenTips(world).has(key)
  seenTips(world).add(key)
  return ok(c, { show: Number(isNew) })
})

tabNews.get('/tab/friend_manage', c => {
  const { world, member } = c.var
  const collected = collectedBy(c).length
  // A key is the asker's id, a space and the id of the person asked, so this counts what the
  // member has sent. The space in the prefix keeps member 100 from matching the keys of 1001.
  const asked = [...friendRequests(world).keys()].filter(key => key.startsWith(`${member.id} `)).length
  return ok(c, {
    data: [
      {
        type: 'all_friends',
        text: '全部好友',
        num: friendsOf(c).length,
        new_cnt: Math.min(2, friendsOf(c).length - 1),
        hit_multi_ab: 1,
      },
      { type: 'recent_request_friends', text: '最近添加', num: asked, is_apply: 2 },
      { type: 'collect', text: '收藏的人脉', num: collected, red_dot: Number(collected > 0) },
      { type: 'special_attention', text: '特别关注', num: watchedBy(c).length },
    ],
  })
})

tabNews.get('/tab/get_friend_card_exp', c => {
  const { need_all } = c.var.params
  const cards = friendsOf(c).map(friend => personCard(c, friend))
  // Parameters arrive as text, hence the comparison with '1'; otherwise three cards serve as a
  // sample.
  return ok(c, { data: need_all === '1' ? cards : cards.slice(0, 3) })
})

export const expansion = new Hono<ApiEnv>().basePath('/open/contact/exp_new')
expansion.get('/entry', c => ok(c, { title: '快速扩展人脉', sub_title: '一次认识五位同行' }))
expansion.get('/entry_red_dot', c => ok(c, { show: 1 }))

export const tabBanners = new Hono<ApiEnv>().basePath('/web/sdk/network')
tabBanners.get('/network_tab/get_banner_config', c =>
  ok(c, {
    list: [
      { id: 1, url: 'https://www.example.com/activity/spring', title: '春季人脉周' },
      { id: 2, url: 'https://www.example.com/activity/alumni?year=2027', title: '校友返校日' },
    ],
  }),
)

/** People with common friends who have just come. */
tabBanners.get('/get_cmf_new_join_list', c => {
  const cards = strangers(c).map(person => personCard(c, person))
  // Filtering comes before cutting, so six people are found even when the first strangers share no
  // friend with the member.
  return ok(c, { data: cards.filter(({ cmf }) => cmf > 0).slice(0, 6) })
})

export const tabGuide = new Hono<ApiEnv>().basePath('/web/sdk/profile/tab')

/** Only who has just come needs a guide. */
tabGuide.get('/dialog_corpus_list', c => {
  // The last entry of `work_exp` is taken. A member without jobs gets the same empty answer as one
  // with five friends or more.
  const work_exp = ownUser(c.var.world, c.var.member.id).work_exp?.at(-1)
  return ok(c, work_exp && friendsOf(c).length < 5 ? { rec_colleagues: { work_exp } } : {})
})

/** Whom to ask at once. The token comes back with the request. */
tabGuide.get('/batch_add_list', c => {
  const cards = strangers(c).map(person => personCard(c, person))
  // Both flags come from the card: `done` marks people whom the member has already asked, and
  // `lock` those closed to a member who does not pay.
  return ok(c, { contacts: cards.filter(({ done, lock }) => !done && !lock).slice(0, 9), jtk: 'batch-1' })
})
