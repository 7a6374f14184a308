import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function EmployeePointsRankPage() {
  return (
    <Page pageTitle="员工贡献积分榜">
      <EmptyPageView title="员工贡献积分榜" subtitle="本月与累计的积分排行" />
    </Page>
  )
}
