import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function CompanyMilestonePage() {
  return (
    <Page pageTitle="公司大事记">
      <EmptyPageView title="公司大事记" subtitle="同事们在这家公司的新进展" />
    </Page>
  )
}
