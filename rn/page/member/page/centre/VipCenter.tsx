import { PlannedPage } from '@/page/member/PlannedPage'

export default function VipCenter() {
  return <PlannedPage title="会员中心" words="这里将展示你的会员卡和权益" />
}
