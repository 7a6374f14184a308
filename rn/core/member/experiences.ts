import dayjs from 'dayjs'
import { getEduDegree } from '@/core/member/degrees'
import type { EduExp } from '@/core/member/EduExp'
import { KTUserIdentityType } from '@/core/member/identityTypes'
import { type Choice, isStudent } from '@/core/member/professionPath'
import type { UserV3 } from '@/core/member/UserV3'
import type { WorkExp } from '@/core/member/WorkExp'
import { isSameId } from '@/core/util/isSameId'
import { cmpTimes, toDate } from '@/core/util/months'

// What pages read from the jobs and studies of a member.

type Experience = Pick<WorkExp, 'id' | 'cur' | 'start_date' | 'end_date'>
type Lists = Partial<Pick<UserV3, 'work_exp' | 'education' | 'profession' | 'profession2'>>
type Identified = Lists & { identity_type?: unknown }

const isCurrent = ({ cur }: Experience) => Number(cur) === 1

export const isNewExp = ({ id }: { id?: number | string } = {}) => !(Number(id) > 0)

export const isMemberStudent = ({ profession2, profession }: Lists = {}) => isStudent(profession2, profession as Choice)

/** The id of the experience that the member's card shows: a job, or studies. */
export const getCurrentCardExpId = ({ work_exp = [], education = [] }: Lists = {}) =>
  [...work_exp, ...education].find(isCurrent)?.id

export const getWorkExpById = ({ work_exp = [] }: Lists = {}, id?: number | string): WorkExp | undefined =>
  work_exp.find(exp => isSameId(exp.id, id))

/** The job that the member's card shows. */
export const getBusinessWorkExp = ({ work_exp = [] }: Lists = {}): WorkExp | undefined =>
  work_exp.find(isCurrent) ?? work_exp[0]

export function getExpStartAndEndDateFromUserInfo(user: Lists = {}) {
  const list: readonly Experience[] = (isMemberStudent(user) ? user.education : user.work_exp) ?? []
  const { start_date = null, end_date = null } = list.find(isCurrent) ?? list[0] ?? {}
  return { start_date, end_date }
}

/** What the member's card shows: a job of who is in service, the studies of a student. */
export function getExpByIdentityType({ work_exp = [], education = [], identity_type }: Identified = {}) {
  const type = Number(identity_type)
  if (type === KTUserIdentityType.InService) return work_exp.find(isCurrent) ?? {}
  return (type === KTUserIdentityType.Student && education.find(isCurrent)) || {}
}

export function getExpByPositionAndCompany(
  { work_exp = [], education = [], identity_type }: Identified = {},
  position?: string,
  company?: string | readonly string[],
): WorkExp | EduExp {
  const type = Number(identity_type)
  if (type === KTUserIdentityType.InService || type === KTUserIdentityType.Dimission) {
    return work_exp.find(exp => exp.position === position && exp.company && company?.includes(exp.company)) ?? {}
  }
  if (type !== KTUserIdentityType.Student) return {}
  return education.find(exp => exp.department === position && exp.school === company) ?? {}
}

/** Since the first job, in words; nothing without a job. */
export function getWorkYears(jobs: readonly WorkExp[] = []) {
  if (jobs.length === 0) return undefined
  const thisMonth = dayjs().format('YYYY-MM')
  const first = jobs.reduce(
    (first, { start_date }) => (start_date && cmpTimes(first, start_date) === 1 ? start_date : first),
    thisMonth,
  )
  const [year = 0, month = 1] = first.split('-').map(Number)
  const months = 12 * (dayjs().year() - year) + dayjs().month() + 1 - month
  if (months < 12) return '1年以内经验'
  return `${Math.floor(months / 12) + (months % 12 >= 7 ? 1 : 0)}年经验`
}

/** Colleges and universities have the lowest codes, and rank above schools. */
const rankOf = ({ degree = -1 }: EduExp) => (degree <= 3 ? degree + 10 : degree)

/** The name of the highest degree. */
export function getMaxDegree(studies: readonly EduExp[] = []) {
  const ranks = studies.filter(({ degree }) => getEduDegree(degree)).map(rankOf)
  return ranks.length > 0 ? getEduDegree(Math.max(...ranks) % 10) : undefined
}

export function getYearOld(birthday?: string) {
  const born = dayjs(birthday)
  // An unknown birthday may come as "0000-00-00".
  if (!birthday || birthday.startsWith('0') || !born.isValid()) return undefined
  const today = dayjs()
  // `diff` would make who was born on a leap day a year older on 28 February.
  return today.year() - born.year() - Number(today.format('MMDD') < born.format('MMDD'))
}

const rejectedLabels = { company_ret: '公司', position_ret: '职位', work_department_ret: '部门', work_desc_ret: '描述' }

/** The first field that failed the server's check; an empty text when none did. */
export function getWorkExpBadTipItem(exp?: WorkExp | null) {
  if (!exp) return false
  const rejected = Object.entries(rejectedLabels).find(([field]) => {
    const result = exp[field as keyof WorkExp]
    return result !== undefined && !result
  })
  return rejected?.[1] ?? ''
}

export const isWorkExpHasBadTip = (exp?: WorkExp | null) => Boolean(getWorkExpBadTipItem(exp))

const yearText = (date?: string | null) => {
  const [year] = date?.split('-') ?? []
  return year && date !== toDate ? `${year}年` : year
}

export function getEduExpCellDateRangeText(start_date?: string | null, end_date?: string | null) {
  const [start, end] = [yearText(start_date), yearText(end_date)]
  return start && end ? `${start} - ${end}` : ''
}

const monthOf = (date: string, isGraduation = false) =>
  // Studies of which only the year was chosen end in the summer.
  dayjs(
    isGraduation && /^\d{4}(-0?1)?$/.test(date) ? `${date.slice(0, 4)}-07-01` : date.replace(/-(\d)$/, '-0$1'),
  ).valueOf()

/** Whether at least two years lie between the end of the studies and the first job. */
export function isLastWorkExpDistanceGraduateTwoYear({ work_exp = [], education = [] }: Lists = {}) {
  const starts = work_exp.flatMap(({ start_date }) => (start_date ? monthOf(start_date) : []))
  const ends = education.flatMap(({ end_date }) => (end_date ? monthOf(end_date, true) : []))
  const [first, last] = [Math.min(...starts.filter(Number.isFinite)), Math.max(...ends.filter(Number.isFinite))]
  return Number.isFinite(first) && Number.isFinite(last) && first - last >= 730 * 86_400_000
}
