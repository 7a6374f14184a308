import { PlannedPage } from '@/page/member/PlannedPage'

export default function LevelCentrePage() {
  return <PlannedPage title="等级中心" words="这里将展示你的等级和特权" />
}
