import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function SimilarCompanyPage() {
  return (
    <Page pageTitle="相似公司">
      <EmptyPageView title="相似公司" subtitle="和这家公司相似的公司" />
    </Page>
  )
}
