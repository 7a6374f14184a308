import { PlannedPage } from '@/page/member/PlannedPage'

export default function SuperExposureJobList() {
  return <PlannedPage title="职位超级曝光" words="这里将展示可以置顶的职位" />
}
