import { plainRunText } from '@/components/richText/markup/plainRunText'
import { AppConfig } from '@/core/config/AppConfig'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/network/data/serverPaths'
import { contactCardData } from '@/page/record/person/ContactCardData'

const fields = ['expType', 'exp_id', 'company', 'cid', 'school', 'sid'] as const

/** The job or the studies that were saved, as the route tells it. */
export interface SavedExp extends Partial<Record<(typeof fields)[number], string>> {}

export const savedExpOf = (req: PageContextValue['req']): SavedExp =>
  Object.fromEntries(fields.map(field => [field, getReqFieldCompatibility(req, field)]))

const people = record({ contacts: listOf(contactCardData) })

/** Whom the member may know from there, all at once. */
export async function findPeopleOfExp(page: number, exp: SavedExp) {
  const reply = await kel_get(serverPaths.savedExpPeople, exp, AppConfig.node).then(readAs(people))
  return [{ list: reply.contacts }, page + 1] as const
}

/** How many were found, in blue. Names are written by members. */
export const foundTitle = (realname = '', count = 0) =>
  `${plainRunText(realname)}，我们为你找到了<dref cs=#3375FF>${count}</dref>个可能共事过的同事`
