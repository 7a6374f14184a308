import { PlannedPage } from '@/page/member/PlannedPage'

export default function GlobalEduGuide() {
  return <PlannedPage title="教育经历" words="这里将添加你的教育经历" />
}
