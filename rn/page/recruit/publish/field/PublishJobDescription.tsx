import { PlannedPage } from '@/page/member/PlannedPage'

export default function PublishJobDescription() {
  return <PlannedPage title="职位描述" words="这里将填写职位描述" />
}
