import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function CompanyMiddlePage() {
  return (
    <Page pageTitle="企业空间">
      <EmptyPageView title="企业空间" subtitle="这家公司的内容与职位" />
    </Page>
  )
}
