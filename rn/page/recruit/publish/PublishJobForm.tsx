import { PlannedPage } from '@/page/member/PlannedPage'

export default function PublishJobForm() {
  return <PlannedPage title="发布职位" words="这里将可以填写并发布职位" />
}
