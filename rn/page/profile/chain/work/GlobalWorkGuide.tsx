import { PlannedPage } from '@/page/member/PlannedPage'

export default function GlobalWorkGuide() {
  return <PlannedPage title="完善工作经历" words="这里将一步步完善你的工作经历" />
}
