/*
 * Puts a company and, where it fits, one of its jobs on a card. The two conditions are worked out
 * here once and passed to the company block, so its hint and the presence of the job row rest on
 * the same values.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { CompanyBlock } from '@/page/job/company/CompanyBlock'
import { CompanyJobRow } from '@/page/job/company/CompanyJobRow'
import { isEvaluateTab } from '@/page/job/company/companyTabs'
import type { HiringCompany } from '@/page/job/company/HiringCompany'

interface Props {
  company: HiringCompany
  /** Of the list in which it stands. */
  tab_id?: string
  pageAB: number
  isJobCircleExp?: boolean
}

const { Card } = makeParts(tokens => ({
  Card: view(
    {
      marginHorizontal: 12,
      marginBottom: 12,
      paddingVertical: 16,
      paddingHorizontal: 12,
      borderRadius: 8,
      backgroundColor: tokens['bg-card'],
    },
    { wide: { marginHorizontal: 0, borderRadius: 0 } },
  ),
}))

/** A company, and below it a job. Rankings are about the company alone. */
export function CompanyCard({ company, tab_id, pageAB, isJobCircleExp }: Props) {
  const { webcid, cinfo, jd_infos: job } = company
  const is_evaluate_tab = isEvaluateTab(tab_id)
  // A job counts when it has a `degree`. A record with just an `ejid` gives no row, though the
  // block still receives that id.
  const is_has_job = Boolean(job?.degree)
  // `job &&` looks redundant beside `is_has_job`, but TypeScript does not narrow `job` through the
  // Boolean() call.
  return (
    <Card wide={isJobCircleExp}>
      <CompanyBlock
        company={cinfo}
        webcid={webcid}
        ejid={job?.ejid}
        pageAB={pageAB}
        is_evaluate_tab={is_evaluate_tab}
        is_has_job={is_has_job}
      />
      {job && is_has_job && !is_evaluate_tab ? <CompanyJobRow job={job} webcid={webcid} pageAB={pageAB} /> : null}
    </Card>
  )
}
