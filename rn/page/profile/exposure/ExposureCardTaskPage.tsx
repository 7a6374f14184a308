import { PlannedPage } from '@/page/member/PlannedPage'

export default function ExposureCardTaskPage() {
  return <PlannedPage title="超级曝光卡" words="这里将展示领取曝光卡的任务" />
}
