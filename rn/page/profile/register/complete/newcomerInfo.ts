import { pick } from 'es-toolkit'
import { readEduExp } from '@/core/member/EduExp'
import { KTUserIdentityType } from '@/core/member/identityTypes'
import { choice, isStudent, PROFESSION2_CHANGED } from '@/core/member/professionPath'
import { readWorkExp } from '@/core/member/WorkExp'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, text } from '@/core/record/values'

/** What the server is to forget is null. */
const textOrNone: Shape<string | null> = value => (value === null ? null : text(value))

export const directionGuess = record({ major: choice, select: flag })

/** What a newcomer fills in, and what the pages note of it. */
export const newcomerInfo = record({
  realname: text,
  gender: number,
  avatar: text,
  avatar_src: text,
  /** Above 0 once there is a photo. */
  figure: number,
  province: text,
  city: text,
  /** The mobile number tells it. */
  province_predict: text,
  /** The newcomer has chosen a region himself. */
  location_choose: flag,

  company: textOrNone,
  cid: id,
  logo: textOrNone,
  clogo: textOrNone,
  position: textOrNone,
  identity_type: number,

  profession2: choice,
  major2: choice,
  [PROFESSION2_CHANGED]: flag,
  __user_change_major: flag,
  pf_predict: asItCame<object>(),
  mj_predict: directionGuess,

  work_exp: listOf(readWorkExp),
  education: listOf(readEduExp),
  headline: text,
  ht_province: text,
  ht_city: text,
  birthday: text,
  email: text,
  account: text,
  mobile: text,
  job_tags: listOf(text),
})

export interface NewcomerInfo extends Shaped<typeof newcomerInfo> {
  /** What was entered on the side that is out of sight. */
  __job?: Side
  __studies?: Side
}

const notes = ['province_predict', 'location_choose', 'pf_predict', 'mj_predict', PROFESSION2_CHANGED]

/** What the host is told: the pages' own notes stay here. */
export const infosOf = (info: NewcomerInfo) =>
  Object.fromEntries(Object.entries(info).filter(([field]) => !field.startsWith('__') && !notes.includes(field)))

const { InService, Dimission, Student } = KTUserIdentityType

const knownIdentity = ({ identity_type }: NewcomerInfo) => (identity_type === 255 ? 0 : identity_type)

/** Where the record does not say, somebody works. */
export const identityTypeOf = (info: NewcomerInfo) => knownIdentity(info) || InService

export const hasLeftJob = (info: NewcomerInfo) => identityTypeOf(info) === Dimission

/** Whether company and position are a school and a subject. */
export const isStudying = (info: NewcomerInfo) =>
  knownIdentity(info) ? info.identity_type === Student : isStudent(info.profession2)

const sideFields = ['company', 'cid', 'logo', 'clogo', 'position', 'identity_type'] as const

type Side = Pick<NewcomerInfo, (typeof sideFields)[number]>

/** From a job to studies or back. Each side keeps what was entered there. */
export function changeSide(info: NewcomerInfo, toStudies: boolean): NewcomerInfo {
  const left = pick(info, sideFields)
  const blank = { company: null, cid: 0, logo: null, clogo: null, position: null }
  return {
    ...blank,
    identity_type: toStudies ? Student : InService,
    ...(toStudies ? info.__studies : info.__job),
    [toStudies ? '__job' : '__studies']: left,
  }
}
