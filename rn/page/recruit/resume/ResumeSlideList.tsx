import { PlannedPage } from '@/page/member/PlannedPage'

export default function ResumeSlideList() {
  return <PlannedPage title="收到的简历" words="这里将逐个处理收到的简历" />
}
