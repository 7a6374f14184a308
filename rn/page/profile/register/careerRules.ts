import { omit } from 'es-toolkit'
import { getEduDegree } from '@/core/member/degrees'
import { KTUserIdentityType } from '@/core/member/identityTypes'
import { PROFESSION_CODE_FOR_STUDENT } from '@/core/member/professionPath'
import type { CareerEntry } from '@/page/profile/register/CareerEntry'
import type { Identity } from '@/page/profile/register/stepTexts'

/** From the top; 'here' leaves the page where it is. */
type Place = number | 'end' | 'here'

/** Where each row of a job's form stands. */
const careerRows: readonly (readonly [keyof CareerEntry, Place])[] = [
  ['company', 52],
  ['profession', 154],
  ['position', 256],
  ['lv3_name', 358],
  ['first_work_time', 'end'],
]

/** Where the page scrolls to show what is missing; nothing when all is there. */
export function findMissing(identity: Identity, entry: CareerEntry): Place | undefined {
  if (identity !== 'student') return careerRows.find(([field]) => !entry[field])?.[1]
  const { school, department, degree, start_date, end_date } = entry
  return school && department && getEduDegree(degree) && start_date && end_date ? undefined : 'here'
}

/** What the host is told. The server has words of its own for what a student does. */
export function registrationInfos(identity: Identity, entry: CareerEntry, vbs?: string) {
  if (identity === 'student') {
    const { school, department, degree, start_date, end_date } = entry
    return {
      vbs,
      company: school,
      position: department,
      degree,
      work_start_date: start_date,
      work_end_date: end_date,
      identity_type: KTUserIdentityType.Student,
      need_check_list: ['position'],
      pf2_path: [[PROFESSION_CODE_FOR_STUDENT]],
      major2: [['99']],
    }
  }
  return {
    vbs,
    ...omit(entry, ['professionId', 'profession', 'positionId', 'ownChoices']),
    pf2_path: [entry.professionId?.split(',') ?? []],
    need_check_list: ['position', 'company'],
    with_login: 0,
    identity_type: identity === 'working' ? KTUserIdentityType.InService : KTUserIdentityType.Dimission,
  }
}
