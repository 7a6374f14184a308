import { PlannedPage } from '@/page/member/PlannedPage'

export default function GiftRankingPage() {
  return <PlannedPage title="收礼榜" words="这里将展示收到礼物最多的人" />
}
