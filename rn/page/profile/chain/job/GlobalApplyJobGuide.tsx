import { PlannedPage } from '@/page/member/PlannedPage'

export default function GlobalApplyJobGuide() {
  return <PlannedPage title="求职状态" words="这里将选择你的求职状态" />
}
