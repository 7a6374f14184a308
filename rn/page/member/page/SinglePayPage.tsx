import { PlannedPage } from '@/page/member/PlannedPage'

export default function SinglePayPage() {
  return <PlannedPage title="开通会员" words="这里将展示一种会员的全部套餐" />
}
