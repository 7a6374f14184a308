/*
 * Lists the circles a member looks after and lets them open or close these. A circle is open
 * unless its id is in closedCircles, which turn changes for all three switching routes. The list
 * and the right to switch both come from managedBy.
 */
import { type Context, Hono } from 'hono'
import { membershipOf } from '../../world/circleMembers'
import { findCircle } from '../../world/gossip/circles'
import { closedCircles } from '../../world/managedCircles'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/** What those do who look after circles. */
export const circleManagers = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

const interns = 10000
/**
 * Circles 302 and 305 give 302 and 10000; a member without circles still gets 10000.
 */
const managedBy = ({ var: { member } }: Context<ApiEnv>) => [...membershipOf(member).circles.slice(0, 1), interns]

circleManagers.get('/company_circle_manager_entrance', c => {
  const closed = closedCircles(c.var.world)
  const data = managedBy(c).map(webcid => ({
    ...{ webcid, name: findCircle(webcid)?.title, status: closed.has(webcid) ? 0 : 1 },
  }))
  return ok(c, { data })
})

function turn(c: Context<ApiEnv>, webcid: number, isOpen: boolean) {
  // Has to stand before the change. A missing webcid arrives as NaN, which is in no list, and is
  // refused here too.
  if (!managedBy(c).includes(webcid)) throw new ApiError(403, '只有圈子的管理员可以这样做')
  const closed = closedCircles(c.var.world)
  if (isOpen) closed.delete(webcid)
  else closed.add(webcid)
  return ok(c)
}

const isOn = ({ var: { params } }: Context<ApiEnv>) => params.status === '1'

circleManagers.get('/apply_open_company_circle', c => turn(c, Number(c.var.params.webcid), true))
circleManagers.get('/company_circle_manager_switch', c => turn(c, Number(c.var.params.webcid), isOn(c)))
circleManagers.get('/intern_circle_manager_switch', c => turn(c, interns, isOn(c)))
