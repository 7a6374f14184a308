import { PlannedPage } from '@/page/member/PlannedPage'

export default function PublishJobName() {
  return <PlannedPage title="职位名称" words="这里将填写职位名称" />
}
