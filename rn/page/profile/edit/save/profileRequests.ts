/*
 * Asks the server for what the profile editors offer or show, and brings the replies into the form
 * that they use. There are two ways to ask: `ask` puts the page's credentials into the address
 * itself, while `kel_get` is handed just the fields of the query. Failures are not treated alike:
 * some end in an empty or built-in result, others reach the caller.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { getAllDegreesAndIdsArr } from '@/core/member/degrees'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { currentPage } from '@/core/page/currentPage'
import { readAs, record } from '@/core/record/record'
import { asItCame, filledText, id, listOf, number, text } from '@/core/record/values'
import { get } from '@/core/request/formPost'
import { kel_get } from '@/core/request/kel_get'
import { parse_json_info2 } from '@/core/request/readReply'
import { ping_catch_error } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import { appendParams } from '@/core/util/urls'

// Lists that the editors choose from. A list that cannot be had is empty, and nobody is bothered.

/** These pages also run before there is a login: the caller signs the address. */
const ask = (host: string, path: string, fields: object) =>
  get(appendParams(`${host}${path}`, { ...currentPage.credentials, ...fields })).then(parse_json_info2)

/**
 * The handler returns nothing, so after a failure the chain goes on with undefined, which the
 * functions below turn into an empty result.
 */
const failed = (name: string) => (e: unknown) => {
  ping_catch_error({ e, error_from: name })
}

const degrees = record({ data: listOf(record({ degree_desc: filledText, degree: number }, 'degree_desc', 'degree')) })

/** The degrees that a school offers, from the lowest to the highest. */
export async function getDegreesBySchoolPromise(school_name?: string) {
  // Without a school there is nothing to ask the server, and the general list serves.
  if (!school_name) return getAllDegreesAndIdsArr()
  const query = { uid: currentPage.credentials.u, school_name }
  const reply = await ask(AppConfig.online_url, 'user/v5/get_degree_by_school', query)
    .then(readAs(degrees))
    .catch(() => undefined)
  // An empty list counts as no answer, just like a failed request, so the general list steps in
  // for both.
  return reply?.data?.length ? reply.data : getAllDegreesAndIdsArr()
}

const works = record({ data: listOf(record({ id })) })

type Work = Readonly<Record<string, unknown>>

export function getWorksByIdRequest(): Promise<Work[]>
export function getWorksByIdRequest(id: number | string): Promise<Work>
export async function getWorksByIdRequest(workId?: number | string) {
  const reply = await ask(AppConfig.node, 'sdk/profile/work', {})
    .then(readAs(works))
    .catch(failed('profile_utils getWorksByIdRequest'))
  const list = reply?.data ?? []
  // Only a missing id asks for the whole list; 0 is looked up like other ids. An id that is not
  // found gives an empty object, so test a field of the result and not the result itself.
  return workId === undefined ? list : (list.find(work => isSameId(work.id, workId)) ?? {})
}

const subMajors = record({ data: listOf(record({ selected: number, mj_code: text, tag_name: text })) })

/** The direction within a direction that a job has. */
export async function getSelectedSubMajorByWorkExp(work_exp_id?: number | string) {
  // A missing id rejects, without a reason, whereas a failed request resolves to an empty object.
  // Callers that may lack an id need a catch.
  if (!work_exp_id) return Promise.reject()
  const query = { uid: currentPage.credentials.u, work_exp_id }
  const reply = await ask(AppConfig.node, 'sdk/profile/forward/get_work_exp_sub_major_tags', query)
    .then(readAs(subMajors))
    .catch(failed('profile_utils getSelectedSubMajorByWorkExp'))
  // The first entry marked with 1 decides, even if more of them are.
  const chosen = reply?.data?.find(({ selected }) => selected === 1)
  return chosen ? { mj_code: chosen.mj_code, mj_name: chosen.tag_name } : {}
}

/** The directions within one. */
export async function getSubMajorList(major_code: string, showsProgress?: boolean) {
  // The failure is caught before the promise goes to the progress display, so that display sees a
  // request that resolves to undefined, not one that rejects.
  const request = ask(AppConfig.node, 'sdk/profile/forward/get_major_tags', {
    uid: currentPage.credentials.u,
    major_code,
  })
    .then(readAs(subMajors))
    .catch(failed('Major/v2 getSubMajorList'))
  return (await (showsProgress ? showProgressWithDefaultTips(request) : request))?.data ?? []
}

/**
 * A failure gives an empty record here too, but it is not reported.
 */
export const getContactCard = (us = '') =>
  kel_get<Record<string, unknown>>('sdk/company/get_contact_cards', { us }, AppConfig.node).catch(
    (): Record<string, unknown> => ({}),
  )

/**
 * Nothing is caught here, so the caller has to deal with a failure.
 */
export const getUserWorkExp = () =>
  kel_get('user/v5/pfile/work_exp', undefined, AppConfig.online_url).then(
    readAs(record({ work_exp: asItCame<unknown>() })),
  )

export const getMediaInfo = (uid?: number | string) => kel_get('sdk/profile/get_media_account', { uid }, AppConfig.node)
