import { useState } from 'react'
import { Page } from '@/components/page/Page'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { flag } from '@/core/record/values'
import { CompanyTabPage } from '@/page/job/company/CompanyTabPage'
import { CompanyTabStore } from '@/page/job/company/CompanyTabStore'

/** The companies as a page of their own. */
export default function HiringCompaniesPage() {
  const { req } = usePageContext()
  const [store] = useState(() => new CompanyTabStore())
  return (
    <Page pageTitle="热招公司">
      <CompanyTabPage store={store} isJobCircleExp={Boolean(flag(getReqFieldCompatibility(req, 'isJobCircleExp')))} />
    </Page>
  )
}
