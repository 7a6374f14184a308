/*
 * Builds and sends the requests that have a description rewritten, one pair for jobs and one for
 * studies. In each pair a post starts the work and a get asks for its status. Both take their ids
 * from the same context builder, so the same experience is named alike in the two requests.
 * Replies pass through dataOf, which gives the inner data or an empty object.
 */
import { toJson } from '@/core/host/Json'
import { noDegree } from '@/core/member/degrees'
import type { EduExp } from '@/core/member/EduExp'
import type { WorkExp } from '@/core/member/WorkExp'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'

// The server writes the description of a job or of studies anew. It is asked for it, and then whether it is done.

/** What it is told of the experience, beside its text. */
export type Described = WorkExp & EduExp & { draft_id?: string; profession_name?: string; major_name?: string }

/** An experience that has no id yet goes by one of the page's. */
const draftIds = { work: /^[\w-]{1,64}$/, education: /^[\da-f-]{1,64}$/i }

/**
 * An id that does not fit counts as none: "a_1" passes for a job, but for studies, which take only
 * hex digits and hyphens, it becomes an empty text.
 */
const draftIdOf = (kind: keyof typeof draftIds, { draft_id = '' }: Described) =>
  draftIds[kind].test(draft_id) ? draft_id : ''

const mostTags = 10

/**
 * Gaps are filled, so a bare {} gives id 0, empty texts and no tags; of 12 tags the first 10 go
 * along.
 */
const buildExpContext = (kind: keyof typeof draftIds, exp: Described) => ({
  id: exp.id || 0,
  draft_id: draftIdOf(kind, exp),
  department: exp.department || '',
  start_date: exp.start_date || '',
  end_date: exp.end_date || '',
  tags: (exp.tags ?? []).slice(0, mostTags),
  major_name: exp.major_name || '',
})

export const buildWorkExpContext = (exp?: Described | null) => ({
  ...buildExpContext('work', exp ?? {}),
  cid: exp?.cid || 0,
  company: exp?.company || '',
  position: exp?.position || '',
  profession_name: exp?.profession_name || '',
})

/**
 * degree uses ?? where its neighbours use ||, so a degree of 0 would be kept and only a missing
 * one becomes noDegree.
 */
export const buildEducationExpContext = (exp?: Described | null) => ({
  ...buildExpContext('education', exp ?? {}),
  sid: exp?.sid || 0,
  school: exp?.school || '',
  degree: exp?.degree ?? noDegree,
})

const polished = record({ data: record({ status: text, text }) })

/** While its status is "pending" the server still writes. */
export interface Polished extends NonNullable<Shaped<typeof polished>['data']> {}

/**
 * A reply without data becomes {}, and as its missing status is not "pending", Polishing would
 * stop asking. A rejected request rejects here too and is left to the caller.
 */
const dataOf = async (reply: Promise<unknown>): Promise<Polished> => (await reply.then(readAs(polished))).data ?? {}

export function optimizeWorkDescription(text: string, exp?: Described | null, force = false) {
  const params = { text, work_exp: toJson(buildWorkExpContext(exp)), force: Number(force) }
  return dataOf(kel_post('evaluation/ai_work_description_generate', params))
}

export function getAIWorkDescriptionStatus(exp?: Described | null) {
  const { id: exp_id, cid, draft_id } = buildWorkExpContext(exp)
  return dataOf(kel_get('evaluation/ai_work_description_status', { exp_id, cid, draft_id }))
}

export function optimizeEducationDescription(text: string, exp?: Described | null, force = false) {
  const params = { text, education_exp: toJson(buildEducationExpContext(exp)), force: Number(force) }
  return dataOf(kel_post('evaluation/ai_education_description_generate', params))
}

export function getAIEducationDescriptionStatus(exp?: Described | null) {
  const { id: exp_id, sid, draft_id } = buildEducationExpContext(exp)
  return dataOf(kel_get('evaluation/ai_education_description_status', { exp_id, sid, draft_id }))
}
