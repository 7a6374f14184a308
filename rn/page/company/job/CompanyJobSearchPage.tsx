import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function CompanyJobSearchPage() {
  return (
    <Page pageTitle="搜索职位">
      <EmptyPageView title="搜索职位" subtitle="按职位名称查找这家公司的职位" />
    </Page>
  )
}
