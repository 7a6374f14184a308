import dayjs from 'dayjs'
import { partition } from 'es-toolkit'
import type { EduExp } from '@/core/member/EduExp'
import { KTUserIdentityType } from '@/core/member/identityTypes'
import type { WorkExp } from '@/core/member/WorkExp'
import { isSameId } from '@/core/util/isSameId'
import { cmpTimes, isFutureMouth, toDate } from '@/core/util/months'
import type { BusinessCard } from '@/page/person/card/complete_business_card'

// Which jobs and studies can stand for what a member is now.

type Id = number | string

interface Lists {
  work_exp?: readonly WorkExp[]
  education?: readonly EduExp[]
}

/** A job or studies, as both choosers show them. */
export interface Candidate {
  id: Id
  isWork: boolean
  /** Company or school. */
  company: string
  /** Position or subject. */
  position: string
  exp: WorkExp & EduExp
}

const jobOf = (exp: WorkExp): Candidate => {
  const { id = 0, company = '', position = '' } = exp
  return { id, isWork: true, company, position, exp }
}
const studiesOf = (exp: EduExp): Candidate => {
  const { id = 0, school = '', department = '' } = exp
  return { id, isWork: false, company: school, position: department, exp }
}

export const isOngoing = ({ end_date }: Pick<WorkExp, 'end_date'>) => !end_date || end_date === toDate

/** Some of it is under review. */
export const isHeld = ({ exp }: Candidate) =>
  Boolean(exp.sus_company || exp.sus_position || exp.sus_school || exp.sus_department || exp.sus_description)

const hidden = 2
const isOpen = (candidate: Candidate) => !(isHeld(candidate) && candidate.exp.status === hidden)

const { InService, Dimission, FreeLanceWorker, Student } = KTUserIdentityType

/** What the member is by it. */
export function identityOf({ isWork, exp }: Candidate) {
  if (!isWork) return Student
  return isOngoing(exp) ? InService : Dimission
}

/** The company on the card. That of former days stands there with a "前". */
function companyOf({ company = '', former, identity_type, card_exp_updated }: BusinessCard) {
  const isFormer = Number(former) === 1 || Number(identity_type) === Dimission
  return isFormer && !card_exp_updated ? company.replace(/^前/, '') : company
}

/** What the member can choose from, the experience on the card first. `firstId` is that one's. */
export function candidatesOf({ work_exp = [], education = [] }: Lists, card: BusinessCard) {
  const company = companyOf(card)
  // Companies have several names: where the card knows its experience, that says more.
  const isKnown = ({ id }: Candidate) => isSameId(id, card.exp_id)
  const isOnCard = (one: Candidate) =>
    isKnown(one) || (Boolean(company) && one.company === company && one.position === (card.position ?? ''))
  const list = [
    ...work_exp.map(jobOf).filter(job => isOnCard(job) || (isOngoing(job.exp) && isOpen(job))),
    ...education
      .map(studiesOf)
      .filter(one => isOnCard(one) || ((isOngoing(one.exp) || isFutureMouth(one.exp.end_date ?? '')) && isOpen(one))),
  ]
  const shown = list.find(isKnown) ?? list.find(isOnCard)
  if (!shown) return { list, firstId: undefined }
  const firstId = card.card_exp_id ?? shown.id
  return { list: partition(list, ({ id }) => isSameId(id, firstId)).flat(), firstId }
}

/** Whether the end would come before the beginning, also where the two cannot be compared. */
export const endsTooEarly = (end: string, { start_date }: WorkExp) =>
  Boolean(start_date) && (cmpTimes(start_date ?? '', end) ?? 1) > 0

const isShown = ({ status }: WorkExp) => status === 1
const isCurrent = (exp: WorkExp) => isShown(exp) && isOngoing(exp)

export const hasCurrentJob = ({ work_exp = [] }: Lists) => work_exp.some(isCurrent)

/** Older records have the year alone. */
const endYear = (studies: EduExp) =>
  Number((studies as { end?: number | string }).end) || Number.parseInt(studies.end_date ?? '', 10)

/** The experiences that can stand for each kind of identity. */
export const experiencesFor: Readonly<Record<number, (lists: Lists, now: number) => Candidate[]>> = {
  [InService]: ({ work_exp = [] }) => work_exp.filter(job => isCurrent(job) && job.freelance !== 1).map(jobOf),
  [Student]: ({ education = [] }, now) =>
    education
      .filter(one => isShown(one) && (one.end_date === toDate || endYear(one) >= dayjs(now).year()))
      .map(studiesOf),
  [FreeLanceWorker]: ({ work_exp = [] }) => work_exp.filter(job => isCurrent(job) && job.freelance === 1).map(jobOf),
  /** The last ones: those that go on and lack their end, then all that ended together. */
  [Dimission]({ work_exp = [] }) {
    const last = work_exp.find(job => !isOngoing(job))?.end_date
    return [
      ...work_exp.filter(isCurrent),
      ...work_exp.filter(job => isShown(job) && last && job.end_date === last),
    ].map(jobOf)
  },
}
