import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function HotCompanyPage() {
  return (
    <Page pageTitle="发现企业空间">
      <EmptyPageView title="发现企业空间" subtitle="按类别发现值得关注的公司" />
    </Page>
  )
}
