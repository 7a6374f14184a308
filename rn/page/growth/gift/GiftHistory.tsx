import { PlannedPage } from '@/page/member/PlannedPage'

export default function GiftHistory() {
  return <PlannedPage title="礼物记录" words="这里将展示你收到和送出的礼物" />
}
