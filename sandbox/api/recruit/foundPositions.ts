/*
 * Lets a recruiter browse positions found for him and publish some of them as his own. Filters,
 * list, details and today's count all read the member's entry through foundBy. Publishing moves
 * positions: they leave the found list, raise today's count and join his own positions under the
 * same ids.
 */
import { type Context, Hono } from 'hono'
import { companies } from '../../world/companies'
import { applicantsOf } from '../../world/recruit/applicants'
import { type Found, type FoundPosition, foundPositions } from '../../world/recruit/foundPositions'
import { allPositions } from '../../world/recruit/ownPositions'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { companyUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

export const increase = new Hono<ApiEnv>().basePath('/open/job/v3/jd_increase')

/**
 * The substitute for a member without an entry is made anew at each call and not stored.
 * Publishing never changes it, as its empty list leads to the error first.
 */
const foundBy = ({ var: { world, member } }: Context<ApiEnv>): Found =>
  foundPositions(world).get(member.id) ?? { memberType: 3, publishedToday: 0, list: [] }

function recordOf({ var: { world, member } }: Context<ApiEnv>, found: FoundPosition) {
  const { id, position, province, city, salary, degree, years, description } = found
  const company = companies(world).get(member.company ?? 0)
  // Salaries are in thousands here: 10 and 20 are joined to "10k-20" and get the last k after it,
  // "10k-20k".
  const words = { salary_str: `${salary.join('k-')}k`, degree_str: degree, work_time_str: years }
  const logo = company && companyUrl(company.id)
  return { id, position, province, city, description, ...words, company: company?.name, clogo: logo }
}

/** The two levels of what is found. */
function treeOf(list: FoundPosition[], first: 'province' | 'firstClass', second: 'city' | 'secondClass') {
  // The set drops repeated names and keeps the order in which they first appear.
  const names = [...new Set(list.map(found => found[first]))]
  return names.map(name => {
    const below = new Set(list.filter(found => found[first] === name).map(found => found[second]))
    // The entry for everything heads each second level, even if only one name follows.
    return { name, items: ['全部', ...below].map(name => ({ name })) }
  })
}

increase.get('/filter_items', c => {
  const { list } = foundBy(c)
  return ok(c, {
    province_cities: treeOf(list, 'province', 'city'),
    majors: treeOf(list, 'firstClass', 'secondClass'),
  })
})

increase.get('/list', c => {
  const { province, city, first_class, second_class, w = '' } = c.var.params
  const { memberType, list } = foundBy(c)
  // A filter that is missing or empty lets everything pass, and so does an empty w, as every
  // string includes it. The total below counts all matches and not just the page.
  const wanted = list.filter(
    found =>
      (!province || found.province === province) &&
      (!city || found.city === city) &&
      (!first_class || found.firstClass === first_class) &&
      (!second_class || found.secondClass === second_class) &&
      found.position.includes(w),
  )
  const { items, remain } = pageOf(c, wanted, 20)
  return ok(c, {
    jd_infos: items.map(found => recordOf(c, found)),
    total: wanted.length,
    member_type: memberType,
    remain,
  })
})

increase.get('/detail', c => {
  const found = foundBy(c).list.find(({ id }) => id === Number(c.var.params.jd_id))
  if (!found) throw new ApiError(404, '职位已下线')
  return ok(c, { jd_info: recordOf(c, found) })
})

increase.get('/pub_cnt_today', c => ok(c, { cnt: foundBy(c).publishedToday }))

increase.get('/publish', c => {
  const { world, member, params } = c.var
  // Ids are turned into numbers to match those in the list. Without the parameter the set is
  // empty, which ends in the 400 below.
  const ids = new Set(params.jd_ids?.split(',').map(Number))
  const known = foundBy(c)
  const chosen = known.list.filter(({ id }) => ids.has(id))
  if (chosen.length === 0) throw new ApiError(400, '请选择要发布的职位')
  // The entry itself is changed, so the published positions are gone from later lists and cannot
  // be published twice.
  known.list = known.list.filter(({ id }) => !ids.has(id))
  known.publishedToday += chosen.length
  // Own positions count in single units and carry the months of pay: 10 and 15 become 10000, 15000
  // and 12.
  const published = chosen.map(({ id, position, province, city, salary: [from, to], degree, years, description }) => ({
    ...{ id, title: position, province, city, degree, years, description, by: member.id, company: member.company },
    salary: [from * 1000, to * 1000, 12] as [number, number, number],
    state: 'open' as const,
  }))
  // Whoever has applied so far did so for other positions.
  applicantsOf(world, member.id)
  // The new positions go to the front and keep their order among themselves.
  allPositions(world, member.id).unshift(...published)
  return ok(c, { msg: `已成功发布${chosen.length}个职位` })
})
