/*
 * Serves the ranking of a company's employees by points, for the month or in total, page by page.
 * Next to the page goes the member's own row, taken from the whole board and not just from the
 * part sent.
 */
import { Hono } from 'hono'
import { companies } from '../../world/companies'
import { type EmployeePoints, employeePoints } from '../../world/company/employeePoints'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { avatarUrl } from '../pictures/urls'
import { ok } from '../reply'

/** Who has done most for the page of their company. */
export const pointsBoard = new Hono<ApiEnv>().basePath('/open/cooperation')

pointsBoard.get('/employee_points_rank', c => {
  const { world, member, params } = c.var
  // Without `webcid` it is the board of the member's own company.
  const company = Number(params.webcid ?? member.company)
  const board = employeePoints(world).get(company)?.[params.list_type === 'total' ? 'total' : 'month'] ?? []
  const record = (row: EmployeePoints) => {
    // Finds the row by identity, so it has to be the board's own object. The row made up for a
    // member without points is not on the board and gets no rank.
    const place = board.indexOf(row)
    // Ids that belong to no known person borrow a face from 1001 to 1040: 1050 % 40 is 10, which
    // gives 1011.
    const avatar = people(world).has(row.id) ? avatarUrl(row.id) : avatarUrl(1001 + (row.id % 40))
    return { ...row, avatar, rank: place < 0 ? undefined : place + 1 }
  }
  const { items, remain } = pageOf(c, board, 20)
  const { id, name, position } = member
  const own = board.find(row => row.id === id) ?? { id, name, position, points: 0 }
  return ok(c, {
    rank_list: items.map(record),
    more: remain > 0 ? 1 : 0,
    // Only those who work there have a place of their own.
    my_info: member.company === company ? record(own) : {},
    cinfo: { title: companies(world).get(company)?.name },
  })
})
