/*
 * Lists the exposure tickets in the state that the request names, page by page. The three totals
 * count all tickets in states 1, 2 and 3, whichever state and page are asked for.
 */
import { Hono } from 'hono'
import { exposureTickets } from '../../world/exposureTickets'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

export const ticketLists = new Hono<ApiEnv>().basePath('/web/n/platform/api/member/exposure_ticket_list')

ticketLists.get('/', c => {
  const tickets = exposureTickets(c.var.world)
  const of = (st: number) => tickets.filter(ticket => ticket.st === st)
  const { items, remain } = pageOf(c, of(Number(c.var.params.st)))
  return ok(c, { data: items, remain, total_1: of(1).length, total_2: of(2).length, total_3: of(3).length })
})
