import { plainRunText } from '@/components/richText/markup/plainRunText'
import { AppConfig } from '@/core/config/AppConfig'
import { readRoute } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/network/data/serverPaths'
import { contactCardData } from '@/page/record/person/ContactCardData'

const route = record({ expType: text, exp_id: text, company: text, cid: text, school: text, sid: text })

/** The job or the studies that were saved, as the route tells it. */
interface SavedExp extends Partial<Shaped<typeof route>> {}

export function savedExpOf(req: PageContextValue['req']): SavedExp {
  const { expType, exp_id, company, cid, school, sid } = readRoute(req, route)
  return { expType, exp_id, company, cid, school, sid }
}

const people = record({ contacts: listOf(contactCardData) })

/** Whom the member may know from there, all at once. */
export async function findPeopleOfExp(page: number, exp: SavedExp) {
  const reply = await kel_get(serverPaths.savedExpPeople, exp, AppConfig.node).then(readAs(people))
  return [{ list: reply.contacts }, page + 1] as const
}

/** How many were found, in blue. Names are written by members. */
export const foundTitle = (realname = '', count = 0) =>
  `${plainRunText(realname)}，我们为你找到了<dref cs=#3375FF>${count}</dref>个可能共事过的同事`
