import { PlannedPage } from '@/page/member/PlannedPage'

export default function JobPushDealListPage() {
  return <PlannedPage title="内推订单" words="这里将展示你购买的内推服务" />
}
