import { PlannedPage } from '@/page/member/PlannedPage'

export default function PublishJobHighlights() {
  return <PlannedPage title="职位亮点" words="这里将选择职位亮点" />
}
