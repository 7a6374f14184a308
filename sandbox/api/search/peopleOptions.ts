/*
 * Serves what the people search needs beside its results: places and industries to filter by,
 * school names for a typed text, and answers about people already found. Each route stands alone
 * and reads from the world data.
 */
import { Hono } from 'hono'
import { writtenTo } from '../../world/acquaintances'
import { industries } from '../../world/industries'
import { jobPlaces } from '../../world/jobPlaces'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/**
 * Puts 全部 first, so a level without items, such as an industry with no sub, still offers one
 * entry.
 */
const level = (name: string, items: readonly string[]) => ({ name, items: ['全部', ...items].map(name => ({ name })) })

/** Places and industries by which people are narrowed. */
export const contactFilter = new Hono<ApiEnv>().basePath('/web/sdk/search/contact_filter')

contactFilter.get('/', c =>
  ok(c, {
    data: {
      locals: Object.entries(jobPlaces).map(([name, cities]) => level(name, cities)),
      profession: industries.map(({ name, sub = [] }) =>
        level(
          name,
          sub.map(({ name }) => name),
        ),
      ),
    },
  }),
)

export const searchNames = new Hono<ApiEnv>().basePath('/web/sdk/jobs')

searchNames.get('/get_school_sugs', c => {
  const { keyword = '' } = c.var.params
  // The Set leaves one entry for a school that several people share, in the order of first
  // appearance.
  const schools = new Set([...people(c.var.world).values()].map(({ school }) => school))
  // An empty keyword is contained in every name and so lists all schools.
  return ok(c, { data: [...schools].filter(name => name.includes(keyword)).map(name => ({ name })) })
})

/** With whom the member has written, of those who were found. */
searchNames.get('/batch_dc_status', c => {
  const { world, member, params } = c.var
  const ids = String(params.to_uids ?? '').split(',')
  // The key is the member's id, a blank and the other id, in that order. For '5,7', with only 5
  // written to, the answer is 1 under 5 and 0 under 7.
  return ok(c, { data: Object.fromEntries(ids.map(id => [id, Number(writtenTo(world).has(`${member.id} ${id}`))])) })
})

/** Who was found sees it among the visitors. */
export const searchVisits = new Hono<ApiEnv>().basePath('/open/member/search_add_visit_list')

searchVisits.get('/', c => {
  if (!people(c.var.world).has(Number(c.var.params.uid2))) throw new ApiError(4004, '没有找到这位会员')
  return ok(c, {})
})
