import { AppConfig } from '@/core/config/AppConfig'
import { keepFromToast } from '@/core/message/keepFromToast'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { filledText, flag, id, listOf, number, text } from '@/core/record/values'
import { post } from '@/core/request/formPost'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { loginExpiredText } from '@/core/request/loginExpired'
import type { Reply } from '@/core/request/Reply'
import { err_to_msg, isRefused, unreadableText } from '@/core/request/RequestError'
import { parse_json_for_jobs_workbench } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'
import { jobLimitNotice } from '@/page/recruit/limit/jobPostLimit'
import { jobParams } from '@/page/recruit/publish/data/jobParams'
import { serverPaths } from '@/page/recruit/serverPaths'

/** The fields of the member's login. */
type Member = Partial<AuthInfo>

/** An expired login or a lost seat is told by then. It is a refusal like others. */
function done<Fields>(reply: Reply<Fields> | undefined) {
  if (reply) return reply
  keepFromToast(loginExpiredText)
  throw loginExpiredText
}

const published = record({
  ejid: text,
  need_popup_leads_collect: number,
  free_job: flag,
  /** With one of these, nothing was published: a membership, or a letter of the company, is wanted first. */
  job_post_limit: jobLimitNotice,
  company_recruit_paper: record({ jump_url: text }),
})
export interface PublishReply extends Shaped<typeof published> {}

async function submit(path: string, query: object, fields: object): Promise<PublishReply> {
  const response = await post(appendParams(AppConfig.node + path, query), {
    body: { ...fields, client: 'app' },
    credentials: 'same-origin',
    outlivesPage: true,
  })
  const reply = await parse_json_for_jobs_workbench(response).catch(error => {
    const msg = err_to_msg(error)
    // Out of order, or without a reason, the server may have done it all the same.
    throw response.status < 500 && msg !== unreadableText ? error : { msg }
  })
  return readAs(published)(done(reply))
}

export const addJob = (query: object, fields: object) => submit('sdk/jobs/publish_job/add_job', query, fields)
export const updateJob = (query: object, fields: object) => submit('sdk/jobs/publish_job/update_job', query, fields)

/** Whether the server has judged what `addJob` and `updateJob` sent. Else it may be published. */
export const isJudged = (error: unknown) => typeof error === 'string' || isRefused(error)

const ask =
  <Fields>(path: string, shape: Shape<Fields>) =>
  (params: object): Promise<Partial<Fields>> =>
    kel_get(path, params, AppConfig.node).then(readAs(shape))

/** The same for what changes something. */
const change =
  <Fields>(path: string, shape: Shape<Fields>) =>
  (params: object): Promise<Partial<Fields>> =>
    kel_post(path, params, AppConfig.node, { outlivesPage: true }).then(readAs(shape))

const preCheck = record({
  result: text,
  error_code: number,
  error_msg: text,
  add_job_limit: number,
  update_job_limit: number,
  member_type: number,
  /** Where somebody comes from who asks for advice then. */
  fr: text,
  job_post_limit: jobLimitNotice,
})
/** Whether the recruiter may publish at all. */
export interface PreCheckReply extends Shaped<typeof preCheck> {}

export const fetchPrePublish = ask(serverPaths.preCheck, preCheck)
export const fetchPreUpdate = ask(serverPaths.preCheck, preCheck)

/** What the server knows of a position: full amounts, and its highlights under another name. */
const knownJob = record({ position_keywords: text, salary_min: number, salary_max: number })

const formInfo = record({
  /** The fields of the form, save that the salary comes in full. */
  job: jobParams,
  /** 1 while the position is online. */
  status: number,
  has_golden_job: flag,
  is_hunter: flag,
  /** Whether a position that is online can be published anew. */
  allow_modify_info: flag,
  verify_status: number,
  is_published_position: flag,
  metric_id: text,
  /** A position that the member may want to publish, and the words that offer it. */
  recommend_job: knownJob,
  recommend_texts: record({ tip_text: text, no_button_text: text, yes_button_text: text }),
})
/** What the form begins with. */
export interface FormInfo extends Shaped<typeof formInfo> {}
export type RecommendedJob = NonNullable<FormInfo['recommend_job']>
export type OfferTexts = NonNullable<FormInfo['recommend_texts']>

export const fetchFormInfo = ask(serverPaths.positionForm, formInfo)
export const fetchUpdateInfo = ask(serverPaths.positionForm, formInfo)

const option = record({ value: filledText, childs: listOf(record({ value: filledText }, 'value')) }, 'value')
const constants = record({
  /** Each lowest salary with the highest ones that go with it, such as "15k". */
  salary: listOf(option),
  job_levels: listOf(record({ id, value: filledText }, 'id', 'value')),
})
export interface ConstData extends Shaped<typeof constants> {}

export const fetchConstData = (member: Member): Promise<ConstData> => {
  const fields = 'salary,work_times,job_degrees,job_levels,job_levels_v2'
  return kel_get('job/v3/zhaopin_const', { fields, ...member, data_version: '3.1' }).then(readAs(constants))
}

export const closeJob = change(serverPaths.closePosition, record({ update_status: number, error_msg: text }))
export const deleteJob = change(serverPaths.deletePosition, record({ delete_cnt: text }))

/** A direction within what a position is about. */
const direction = record({ code: filledText, name: filledText }, 'code', 'name')
export interface Direction extends Shaped<typeof direction> {}

/** The directions are the first list of `major`. */
export const getMajorNewLv2 = ask(serverPaths.directions, record({ result: text, major: listOf(listOf(direction)) }))

const keyword = record({ name: text, selected: number }, 'name')
export interface DirectionKeyword extends Shaped<typeof keyword> {}

const keywordsByCategory: Shape<Record<string, DirectionKeyword[]>> = value =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).map(([category, list]) => [category, listOf(keyword)(list) ?? []]))
    : undefined

export const getDirection = ask(serverPaths.directionKeywords, record({ data: keywordsByCategory }))

export const getUserPaymentStatus = ask(serverPaths.paymentStatus, record({ try_member_st: number }))
export const sendUserInfoCRM = change(serverPaths.consult, record({}))
/** Whether the server invites talents to chat about the position: `auth_status` 1 or 0. */
export const updateJobAuthStatus = change(serverPaths.invite, record({ result: text }))

/** What the pages that move positions begin with. */
export const getInitDataInfo = (): Promise<object> =>
  kel_get<{ data?: object }>('jobs/position_move_init_data', {}, AppConfig.node).then(
    ({ data }) => data || {},
    () => ({}),
  )
