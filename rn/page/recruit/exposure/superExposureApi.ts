import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { keepFromToast } from '@/core/message/keepFromToast'
import { currentPage } from '@/core/page/currentPage'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { filledText, flag, id, listOf, number, text } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { loginExpiredText } from '@/core/request/loginExpired'
import { codeOf } from '@/core/request/Reply'
import { parse_json_info2 } from '@/core/request/readReply'
import { scriptFetch } from '@/core/request/scriptFetch'
import { appendParams } from '@/core/util/urls'
import { enterpriseGet } from '@/page/recruit/talent/enterpriseGet'

const fields = {
  jid: id,
  ejid: filledText,
  name: text,
  company: text,
  province: text,
  degree_str: text,
  work_time_str: text,
  /** In thousands. */
  salary_min: number,
  salary_max: number,
  salary_share: number,
  /** A booking takes so many days. */
  days: number,
}
const position = record(fields)
export interface ExposedPosition extends Shaped<typeof position> {}

const version = { data_version: '4.1' }

const positions = record({ data: record({ project_list: listOf(record(fields, 'ejid')), total: number }) })

/** The recruiter's positions that can stand at the top. */
export async function getSuperExposePositionList(params: { page: number; size: number }) {
  const open = { is_closed: 0, is_private: 0, can_super_expose: 1, to_uid: '', project_type: 0 }
  const { data } = readAs(positions)(await enterpriseGet('enterprise/project/list', { ...version, ...open, ...params }))
  const { project_list = [], total = 0 } = data ?? {}
  return { list: project_list, total }
}

export const getPosition = async (ejid: string): Promise<ExposedPosition> =>
  readAs(record({ data: position }))(await enterpriseGet('enterprise/project/get', { ...version, ejid })).data ?? {}

/** How many cards the recruiter has left. Each pays for a day. */
export async function getAccount() {
  const account = record({ data: record({ super_exposure_balance: number }) })
  return readAs(account)(await enterpriseGet('enterprise/manager/account')).data?.super_exposure_balance ?? 0
}

/** Such as "2026-03-02". Nobody is to pay for a day that cannot be read. */
const date: Shape<string> = value => (typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value) ? value : undefined)
const days = record({
  /** Others have taken them. */
  unavailable_date: listOf(date),
  /** The position stands at the top by then. */
  work_date: listOf(date),
  available_date: listOf(date),
})

export async function getUnavailableDate(params: { ejid: string; beginDate: string; endDate: string }) {
  const path = 'enterprise/super/exposure/available/date/get'
  const { data } = readAs(record({ data: days }))(await enterpriseGet(path, { client: 'app', ...params }))
  const { unavailable_date = [], work_date = [], available_date = [] } = data ?? {}
  return { unavailable_date, work_date, available_date }
}

interface Booking {
  ejid: string
  /** ISO dates. */
  dates: readonly string[]
  /** The booking that is made anew. */
  project_id?: number | string
}

/** Spends a card for each day. It rejects unless the server has agreed. */
export async function addSuperExposure(booking: Booking) {
  const address = appendParams(`${AppConfig.online_url}enterprise/super/exposure/add`, currentPage.credentials)
  const headers = { 'Content-Type': 'application/json' }
  const sent = scriptFetch(address, { method: 'POST', headers, body: toJson(booking) })
  const reply = await parse_json_info2<{ msg?: string }>(await fetch_timeout(sent, 15_000))
  // An expired login has a dialog of its own.
  if (!reply) keepFromToast(loginExpiredText)
  const { code = 0, msg } = answered(reply)
  if (codeOf(code) !== 0) throw msg || '预约失败，请稍后重试'
}

export const cancelSuperExposure = (order_id: number | string) =>
  enterpriseGet('enterprise/super/exposure/cancel', { order_id }, { outlivesPage: true })

const counts = record({ can_expose_count: number })

export const getSuperExposurePositionCount = async (): Promise<Shaped<typeof counts>> =>
  readAs(record({ data: counts }))(await enterpriseGet('enterprise/super/exposure/position/count/get')).data ?? {}

const exposureItem = record(
  {
    id,
    /** One of `EXPOSURE_STATUS`. */
    status: number,
    can_reorder: flag,
    /** Why not. */
    toast: text,
    begin_date: text,
    end_date: text,
    job_info: position,
    exposure_count: number,
    visitor_count: number,
    delivery_count: number,
  },
  'id',
)
/** Days that were booked for a position, and what came of them. */
export interface ExposureItem extends Shaped<typeof exposureItem> {}

const bookings = record({ data: record({ list: listOf(exposureItem), total: number }) })

export async function getSuperExposureList(params: { page: number; size: number }) {
  const reply = await enterpriseGet('enterprise/super/exposure/list', { client: 'app', ...params })
  const { list = [], total = 0 } = readAs(bookings)(reply).data ?? {}
  return { list, total }
}
