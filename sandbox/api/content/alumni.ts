/*
 * Serves the circles of schools, the search for fellow alumni and the campaign in which
 * invitations unlock companies. The campaign's state is the record that `fissionOf` gives for a
 * member: an invitation adds a credit, an unlock spends one, and the home page splits a school's
 * companies by what is unlocked. The handlers change that record in place, so it has to be the one
 * the world keeps.
 */
import { Hono } from 'hono'
import { companiesOf, fissionOf, schools } from '../../world/alumni'
import { careers } from '../../world/careers'
import { sampleCompanies } from '../../world/companies'
import { friends } from '../../world/friends'
import { people } from '../../world/people'
import { strangersTo } from '../../world/recommendations'
import type { ApiEnv } from '../ApiEnv'
import { personCard } from '../network/personCard'
import { pageOf } from '../pageOf'
import { companyUrl, signUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

/** The circles of those who went to the same school. */
export const alumniCircle = new Hono<ApiEnv>().basePath('/open')

const tabs = [
  { id: 'alumni_talk', name: '校友说' },
  { id: 'alumni_work', name: '找校友' },
  { id: 'company_talk', name: '聊公司' },
]

alumniCircle.get('/go_gossip_zephrin/external/v2/get_alumni_circle_header', c => {
  const { world, member } = c.var
  // Someone without any education in their career gets empty data, with neither schools nor tabs.
  const hasStudied = Boolean(careers(world).get(member.id)?.education.length)
  // Logos are borrowed from companies: school 401 shows that of company 6. Only open schools carry
  // a general circle.
  const entrance_list = schools.map(({ sid, name, count, circle, isOpen }) => ({
    ...{ sid, name, webcid: String(circle), alumni_num: count, logo: companyUrl(sid - 395) },
    ...(isOpen && { general_circle_id: circle }),
  }))
  return ok(c, { data: hasStudied ? { entrance_list, tab_list: tabs } : {} })
})

/**
 * The patterns are tested against a person's position. They stay on this side; the route for tags
 * sends just key and name.
 */
const kinds = [
  { tag_key: 'all', tag_name: '全部', words: /./ },
  { tag_key: 'product', tag_name: '产品', words: /产品|策划|运营/ },
  { tag_key: 'tech', tag_name: '技术', words: /工程师|架构|算法|开发|测试/ },
  { tag_key: 'design', tag_name: '设计', words: /设计|原画|插画/ },
]

alumniCircle.get('/organization/alumni/card/tag/lists', c => {
  const tag_list = kinds.map(({ tag_key, tag_name }) => ({ tag_key, tag_name }))
  return ok(c, { tag_info: [{ top_tag_key: 'work', tag_list }] })
})

alumniCircle.get('/organization/alumni/recommend/work/list2', c => {
  const { world, member, params } = c.var
  // An unknown or missing tag falls back to a pattern that any position with text matches.
  const { words = /./ } = kinds.find(({ tag_key }) => tag_key === params.tag_key) ?? {}
  const known = friends(world).get(member.id) ?? new Set()
  // The school's id leaves out a third of the people, so that schools differ: for 401 the
  // remainder is 2, so 1001 is skipped and 1002 stays. Without `sid` the remainder is NaN and
  // nobody is skipped.
  const found = strangersTo(member.id, known).filter(
    ({ id, position }) => words.test(position) && id % 3 !== Number(params.sid) % 3,
  )
  const { items, remain } = pageOf(c, found)
  // Ids without a person drop out here, after paging, so a page may be shorter than its size.
  return ok(c, {
    list: items.flatMap(({ id }) => people(world).get(id) ?? []).map(person => personCard(c, person)),
    remain,
  })
})

/** Students who invite others. */
export const studentCampaign = new Hono<ApiEnv>().basePath('/open/go_growth/external/student_fission')

/**
 * One entry serves three routes: the floating window gets it as an object, the other two as a list
 * of one.
 */
const entry = { icon: signUrl('rocket'), url: 'https://web.kelto.example/n/growth/m/activity/student' }

studentCampaign.get('/get_activity_float_window_conf_info', c => ok(c, { data: entry }))
studentCampaign.get('/get_king_kong_conf_info', c => ok(c, { data: [entry] }))
studentCampaign.get('/get_activity_king_kong_conf_info', c => ok(c, { data: [entry] }))

/** Who has invited others may enter the circles of companies. */
export const alumniFission = new Hono<ApiEnv>().basePath('/web/n/growth/api/activity/alumnus-fission')

/**
 * The id goes out under both names, `cid` and `web_cid`.
 */
const companyRecord = ({ id, name }: { id: number; name: string }) => ({
  ...{ cid: id, web_cid: id, name, logo: companyUrl(id) },
})

alumniFission.get('/home', c => {
  const { world, member, params } = c.var
  // Credits are shown as they stand, so a reload after an invitation or an unlock shows the
  // change.
  const { credits, isCertified, unlocked } = fissionOf(world, member.id)
  const companies = companiesOf(Number(params.sid))
  return ok(c, {
    data: {
      is_white_school: 1,
      is_cert_complete: isCertified,
      locked_companies: companies.filter(({ id }) => !unlocked.has(id)).map(companyRecord),
      unlocked_companies: companies.filter(({ id }) => unlocked.has(id)).map(companyRecord),
      unlock_count: credits,
      exp_id: 'a',
      is_skip_lock: 0,
    },
  })
})

alumniFission.get('/all_companies', c => ok(c, { data: sampleCompanies.map(companyRecord) }))

alumniFission.get('/unlock', c => {
  const { world, member, params } = c.var
  const own = fissionOf(world, member.id)
  // Checked before anything changes, so a refused request leaves credits and unlocked companies as
  // they were.
  if (own.credits === 0) throw new ApiError(403, '还没有解锁机会')
  own.credits -= 1
  own.unlocked.add(Number(params.cid))
  return ok(c, { is_unlock: true })
})

// Asked by the pages of the campaign.
alumniFission.get('/invited', c => {
  fissionOf(c.var.world, c.var.member.id).credits += 1
  return ok(c)
})

alumniFission.get('/certified', c => {
  // The home page reports this as `is_cert_complete`; unlocking looks at the credits alone.
  fissionOf(c.var.world, c.var.member.id).isCertified = true
  return ok(c)
})
