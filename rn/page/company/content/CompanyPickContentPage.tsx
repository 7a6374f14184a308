import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function CompanyPickContentPage() {
  return (
    <Page pageTitle="精选内容">
      <EmptyPageView title="精选内容" subtitle="这家公司挑选的内容" />
    </Page>
  )
}
