import { PlannedPage } from '@/page/member/PlannedPage'

export default function PublishJobPlace() {
  return <PlannedPage title="工作地点" words="这里将填写工作地点" />
}
