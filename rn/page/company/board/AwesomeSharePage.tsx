import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function AwesomeSharePage() {
  return (
    <Page pageTitle="榜单海报">
      <EmptyPageView title="榜单海报" subtitle="选一家优企，生成它的海报分享出去" />
    </Page>
  )
}
