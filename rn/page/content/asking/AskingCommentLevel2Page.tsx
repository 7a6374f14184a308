import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function AskingCommentLevel2Page() {
  return (
    <Page pageTitle="回复">
      <EmptyPageView title="回复" subtitle="一条回答和它的全部回复" />
    </Page>
  )
}
