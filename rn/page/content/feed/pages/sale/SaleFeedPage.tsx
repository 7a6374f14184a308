import { PlannedPage } from '@/page/member/PlannedPage'

export default function SaleFeedPage() {
  return <PlannedPage title="产品动态" words="这里将展示你的产品动态和访客" />
}
