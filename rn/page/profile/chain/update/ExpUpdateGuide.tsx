import { PlannedPage } from '@/page/member/PlannedPage'

export default function ExpUpdateGuide() {
  return <PlannedPage title="更新职业动向" words="这里将记录你的职业动向" />
}
