import { PlannedPage } from '@/page/member/PlannedPage'

export default function ExposurePosition() {
  return <PlannedPage title="职位超级曝光" words="这里将可以预约职位置顶" />
}
