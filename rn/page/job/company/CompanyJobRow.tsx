/*
 * Shows one job under its company and opens it on a tap. It is an observer that reads the shared
 * record of the job while rendering, so the row can vanish once the job is marked hidden.
 */
import { omit } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import { JobLines } from '@/page/job/card/JobLines'
import { openJob } from '@/page/job/card/openJob'
import { companySource } from '@/page/job/company/companyTabs'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { ping } from '@/page/job/jobPing'

interface Props {
  job: JobCardRecord
  webcid: string | number
  pageAB: number
}

const { Row } = makeParts(tokens => ({
  Row: touchable({ marginTop: 12, padding: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
}))

/** One of the jobs of the company above it. */
export const CompanyJobRow = observer(function CompanyJobRow({ job, webcid, pageAB }: Props) {
  const page = usePageContext()
  const open = useTapOnce(() => openJob(job, { page, ping, from: companySource(pageAB), query: { webcid } }))
  // Stands below the hooks, since React needs the same hooks at each render, whether the row is
  // hidden or not.
  if (watchRecord(job).hidden) return null
  // The company's own fields are left out of a copy, as the block above tells them; openJob still
  // gets the whole job.
  return (
    <Row activeOpacity={0.8} onPress={open}>
      <JobLines job={omit(job, ['company', 'company_stage', 'company_scale'])} />
    </Row>
  )
})
