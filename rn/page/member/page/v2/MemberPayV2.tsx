import { PlannedPage } from '@/page/member/PlannedPage'

export default function MemberPayV2() {
  return <PlannedPage title="开通会员" words="这里将可以选择会员、套餐和加购权益" />
}
