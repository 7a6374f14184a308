import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { unreadableText } from '@/core/request/RequestError'

type Id = number | string

const company = record(
  {
    cid: id,
    /** Of the company's circle. */
    web_cid: id,
    name: text,
    logo: text,
  },
  'cid',
)

/** A company where alumni work. */
export interface FissionCompany extends Shaped<typeof company> {}

const home = record({
  is_white_school: flag,
  is_cert_complete: flag,
  locked_companies: listOf(company),
  unlocked_companies: listOf(company),
  /** So many companies the member can unlock. */
  unlock_count: number,
  exp_id: id,
  /** The member may enter locked ones too. */
  is_skip_lock: flag,
})

export interface AlumniFissionHome extends Shaped<typeof home> {}

const ask = <Fields>(name: string, params?: object) =>
  kt_get<Fields>(`n/growth/api/activity/alumnus-fission/${name}`, params, AppConfig.node)

/** Fails without data: companies that are shown must not vanish because of an odd answer. */
export async function getHomeData(sid: Id): Promise<AlumniFissionHome> {
  const { data } = await ask('home', { sid }).then(readAs(record({ data: home })))
  if (!data) throw new Error(unreadableText)
  return data
}

export const unlockCompany = (cid: Id) =>
  ask('unlock', { cid })
    .then(readAs(record({ is_unlock: flag })))
    .then(({ is_unlock }) => is_unlock)

export const getAllCompanies = () => ask<{ data?: unknown }>('all_companies').then(({ data }) => data)
export const readCompanies = listOf(company)
