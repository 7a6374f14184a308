import { PlannedPage } from '@/page/member/PlannedPage'

export default function HiringDirectionPage() {
  return <PlannedPage title="招聘方向" words="这里将选择优先招聘的方向" />
}
