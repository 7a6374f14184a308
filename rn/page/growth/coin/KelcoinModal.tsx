import { PlannedPage } from '@/page/member/PlannedPage'

export default function KelcoinModal() {
  return <PlannedPage title="栖点余额不足" words="这里将展示栖点充值套餐" />
}
