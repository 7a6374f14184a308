import type { UserV3 } from '@/core/member/UserV3'
import { isSameId } from '@/core/util/isSameId'
import { toDate } from '@/core/util/months'

interface Employer {
  company?: string
  cid?: number | string
}

/** Whether a company employs the member now: by the card, or by a job that goes on. */
export function worksAt({ company, cid, company_info, work_exp = [] }: UserV3, employer: Employer) {
  const ongoing = work_exp.filter(({ end_date }) => !end_date || end_date === toDate)
  const own: Employer[] = [{ company, cid }, { company: company_info?.stdname }, ...ongoing]
  return own.some(
    ({ company, cid }) =>
      (company && company === employer.company) ||
      // Companies that the server does not know have the number 0.
      (Number(cid) > 0 && isSameId(cid, employer.cid)),
  )
}
