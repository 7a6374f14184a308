import { PlannedPage } from '@/page/member/PlannedPage'

export default function TargetJobSearchPage() {
  return <PlannedPage title="选择目标职位" words="这里将可以搜索想要曝光的职位" />
}
