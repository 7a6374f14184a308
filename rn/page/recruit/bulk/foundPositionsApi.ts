/*
 * Makes the requests for found positions, all with kel_get under one path. Each sends the member's
 * auth fields, and readAs turns the reply into the record that the store works with.
 */
import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { filterItems } from '@/page/recruit/bulk/foundFilters'

const jdInfo = record(
  {
    id: number,
    position: text,
    company: text,
    clogo: text,
    province: text,
    city: text,
    salary_str: text,
    salary_share: number,
    degree_str: text,
    work_time_str: text,
    description: text,
    /** Kept by the page. */
    selected: flag,
  },
  'id',
)
/** A position that the recruiter's company advertises elsewhere. */
export interface JdInfo extends Shaped<typeof jdInfo> {}

/**
 * A missing or blank position becomes 职位, so a row has something to show. Other names stay as they
 * came, and a value that jdInfo does not accept is passed on as it is.
 */
const namedJd: Shape<JdInfo> = value => {
  const jd = jdInfo(value)
  return !jd || jd.position?.trim() ? jd : { ...jd, position: '职位' }
}

const found = record({ jd_infos: listOf(namedJd), total: number, member_type: number, remain: number })

const path = '/job/v3/jd_increase'

export const fetchFilterItems = (member: AuthInfo) => kel_get(`${path}/filter_items`, member).then(readAs(filterItems))

export const fetchFound = (member: AuthInfo, query: object) =>
  kel_get(`${path}/list`, { ...member, ...query }).then(readAs(found))

export const fetchDetail = (member: AuthInfo, jd_id: number) =>
  kel_get(`${path}/detail`, { ...member, jd_id }).then(readAs(record({ jd_info: namedJd })))

export const fetchPublishedToday = (member: AuthInfo) =>
  kel_get(`${path}/pub_cnt_today`, member).then(readAs(record({ cnt: number })))

/**
 * Ids travel as one text: [3, 5] becomes '3,5'. With outlivesPage the request is meant to go on
 * after the page closes, and publishJob then reports by toast.
 */
export const publishFound = (member: AuthInfo, jd_ids: readonly number[]) =>
  kel_get(`${path}/publish`, { ...member, jd_ids: jd_ids.join(',') }, undefined, { outlivesPage: true }).then(
    readAs(record({ msg: text })),
  )
