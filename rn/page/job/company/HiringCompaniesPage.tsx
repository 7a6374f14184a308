/*
 * Shows the hiring companies in a titled page frame, handing the view a store that this page makes
 * and one flag from the route.
 */
import { useState } from 'react'
import { Page } from '@/components/page/Page'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { CompanyTabPage } from '@/page/job/company/CompanyTabPage'
import { CompanyTabStore } from '@/page/job/company/CompanyTabStore'

const route = record({ isJobCircleExp: flag })

/** The companies as a page of their own. */
export default function HiringCompaniesPage() {
  const { isJobCircleExp } = useRoute(route)
  // The initializer runs only when the page mounts, so later renders keep one store and its list.
  const [store] = useState(() => new CompanyTabStore())
  return (
    <Page pageTitle="热招公司">
      <CompanyTabPage store={store} isJobCircleExp={Boolean(isJobCircleExp)} />
    </Page>
  )
}
