import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

/** `TicketStatus[1]` is its name. */
export enum TicketStatus {
  UNUSED = 1,
  USED = 2,
  EXPIRED = 3,
}

// What a ticket says: the fields are ours until the server's own are known.
const ticket = record({ id, title: text, desc: text, time_text: text }, 'id')

/** Shows the member once to the recruiters of a job. */
export interface Ticket extends Shaped<typeof ticket> {}

const page = record({ data: listOf(ticket), remain: number, total_1: number, total_2: number, total_3: number })

/** How many there are of each status. */
export type TicketTotals = Partial<Record<`total_${TicketStatus}`, number>>

export async function fetchTickets(number: number, { st }: { st: TicketStatus }) {
  const asked = { page: number, count: 10, st }
  const reply = await kt_get('/n/platform/api/member/exposure_ticket_list', asked, AppConfig.node)
  const { data: list = [], remain, total_1, total_2, total_3 } = readAs(page)(reply)
  const extra: TicketTotals = { total_1, total_2, total_3 }
  return [{ list, remain, extra }, number + 1] as const
}
