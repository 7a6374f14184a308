import { PlannedPage } from '@/page/member/PlannedPage'

export default function GiftMallPage() {
  return <PlannedPage title="礼物商城" words="这里将展示可以购买的礼物" />
}
