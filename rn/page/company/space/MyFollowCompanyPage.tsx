import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function MyFollowCompanyPage() {
  return (
    <Page pageTitle="关注的公司">
      <EmptyPageView title="关注的公司" subtitle="关注的公司与它们的新内容" />
    </Page>
  )
}
