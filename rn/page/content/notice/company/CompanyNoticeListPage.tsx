import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function CompanyNoticeListPage() {
  return (
    <Page pageTitle="公司消息">
      <EmptyPageView title="公司消息" subtitle="关注的公司发来的消息" />
    </Page>
  )
}
