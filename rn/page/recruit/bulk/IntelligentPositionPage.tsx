import { PlannedPage } from '@/page/member/PlannedPage'

export default function IntelligentPositionPage() {
  return <PlannedPage title="智能发布职位" words="这里将展示为公司找到的职位" />
}
