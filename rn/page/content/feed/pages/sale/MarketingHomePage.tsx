import { PlannedPage } from '@/page/member/PlannedPage'

export default function MarketingHomePage() {
  return <PlannedPage title="营销主页" words="这里将展示销售会员的产品和动态" />
}
