import { PlannedPage } from '@/page/member/PlannedPage'

export default function KelcoinRechargePage() {
  return <PlannedPage title="栖点充值" words="这里将展示你的栖点和充值套餐" />
}
