import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, text } from '@/core/record/values'
import { kel_post } from '@/core/request/kel_get'
import { n_fetch } from '@/core/request/n_fetch'
import { serverPaths } from '@/page/person/data/serverPaths'

type Id = number | string

const cooperation = record({ id, title: text, desc: text, demand_type: text, time: text }, 'id')

/** Whom or what a member looks for. */
export interface Cooperation extends Shaped<typeof cooperation> {}

export const readCooperations = listOf(cooperation)

/** Its entries are as they came: whether a page was full does not depend on what is wrong in it. */
const page = record({ result: text, data: record({ cooperate_infos: listOf(asItCame<unknown>()) }) })

/** A refusal resolves too. */
const listAt = (path: string) => (query: object) => n_fetch(AppConfig.node + path, { query }).then(readAs(page))

export const getCooperationList = listAt(serverPaths.cooperations)
export const getUniversalWindowList = listAt(serverPaths.windows)

const change = (path: string, query: object) => kel_post(path, query, AppConfig.node, { outlivesPage: true })

interface NewEntry {
  demand_type: string
  title: string
  desc: string
  /** Of a window that the member has. */
  target_type?: string
  window_type?: string
}

export const addCooperation = (entry: NewEntry) => change(serverPaths.addCooperation, entry)

export const deleteCooperation = (query: { cooperate_id: Id }) => change(serverPaths.deleteCooperation, query)
export const deleteUniversalWindow = (query: { window_type?: string; id: Id }) =>
  change(serverPaths.deleteWindow, query)

/** Takes a position out of the showcase. It stays open. */
export const deleteJob = (query: { uid?: Id; shop_window_flag: 1; ejid?: string }) =>
  change(serverPaths.removeShowcaseJob, query)
