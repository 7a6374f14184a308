import { PlannedPage } from '@/page/member/PlannedPage'

export default function JobPushDealOrderPage() {
  return <PlannedPage title="订单详情" words="这里将展示内推的进度，可以退款或换职位" />
}
