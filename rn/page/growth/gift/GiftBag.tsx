import { PlannedPage } from '@/page/member/PlannedPage'

export default function GiftBag() {
  return <PlannedPage title="礼物背包" words="这里将展示你买到的礼物" />
}
