import { PlannedPage } from '@/page/member/PlannedPage'

export default function SuperExposureEffect() {
  return <PlannedPage title="职位超级曝光" words="这里将展示置顶的效果" />
}
