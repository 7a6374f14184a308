import { Page } from '@/components/page/Page'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { JobDetailBody } from '@/page/job/detail/JobDetailBody'

/** A job. */
export default function JobDetailMain() {
  const { req } = usePageContext()
  return (
    <Page pageTitle="职位详情">
      <JobDetailBody ejid={getReqFieldCompatibility(req, 'ejid') ?? ''} />
    </Page>
  )
}
