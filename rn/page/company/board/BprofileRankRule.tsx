import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function BprofileRankRule() {
  return (
    <Page pageTitle="员工贡献积分">
      <EmptyPageView title="员工贡献积分" subtitle="积分怎样得来，榜单怎样排名" />
    </Page>
  )
}
