/*
 * Answers what the search pages ask about a member: which membership to recommend, what the member
 * intends, and whether to show hints. Each route reads the member and the world and changes
 * neither. The recommendation is keyed by the places on a page, so a page without places gets an
 * empty object.
 */
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { intentions } from '../../world/intentions'
import { memberships, noMembership } from '../../world/memberships'
import type { ApiEnv } from '../ApiEnv'
import { bannerUrl } from '../pictures/urls'
import { ok } from '../reply'

/** What the pages of a search offer to members, by the name of the page. */
export const recommendedMembership = new Hono<ApiEnv>().basePath('/web/bizmember/api/get_member_recommend')

recommendedMembership.get('/', c => {
  const { world, member, params } = c.var
  const { mem_id, mem_st } = memberships(world).get(member.id) ?? noMembership
  // Recruiters are pointed to membership 5, and everybody else, including those without a known
  // intention, to 3.
  const target_mem_id = intentions[member.id] === 'recruiter' ? 5 : 3
  const target_url = `${AppConfig.node}uh_memlist?tpl=show&fr=more_select&target_mem_id=${target_mem_id}`
  const banner = bannerUrl('desk', '开通会员，精准找人', '按公司、学历和活跃度筛选', [1029, 192])
  // On any other page this is false, and spreading false below gives an empty object. The inner
  // spread works the same way: an active member loses the banner but keeps the link to the
  // advanced search.
  const places = params.page_name === 'search_list_contact.advanced_select' && {
    ...(mem_st !== 1 && { 'more_select_popup.top_banner': { banner, target_url, target_mem_id } }),
    'more_select_popup.advanced_search': { target_url: `${AppConfig.node}search/uh_adsearch_index?fr=search` },
  }
  return ok(c, { get_member_recommend: { target_mem_id, user: { mem_id, mem_st }, data: { ...places } } })
})

export const intention = new Hono<ApiEnv>().basePath('/open/search_front/user_intention')

// The intention is empty for a member who has none on record, while the position is sent in any
// case.
intention.get('/', c => ok(c, { intention: intentions[c.var.member.id] ?? '', profile: c.var.member.position }))

export const outgoingJobs = new Hono<ApiEnv>().basePath('/open/member/user_type/is_general_extroverted_jobs')

// One of these words anywhere in the position is enough, so 销售总监 counts as outgoing.
outgoingJobs.get('/', c => ok(c, { data: /销售|客户|客服|招聘|运营/.test(c.var.member.position) ? '外向型职业' : '' }))

/** How often a member may still be told of something. */
export const counters = new Hono<ApiEnv>().basePath('/open/member/user_switch_counter')

// Only mem_id 3 gets 6; other memberships, and members without one, get 1.
counters.get('/', c => ok(c, { data: memberships(c.var.world).get(c.var.member.id)?.mem_id === 3 ? 6 : 1 }))

/** New members are shown how people are searched for. */
export const searchGuide = new Hono<ApiEnv>().basePath('/open/member/search_guide/get_search_guide')

// The pictures go to one member id alone; for the rest an empty list means there is no guide.
searchGuide.get('/', c =>
  ok(c, {
    pictures:
      c.var.member.id === 1002
        ? [
            bannerUrl('desk', '用公司和职位找人', '', [726, 180]),
            bannerUrl('charts', '公司加职位，一下就找到', '', [484, 116]),
          ]
        : [],
  }),
)
