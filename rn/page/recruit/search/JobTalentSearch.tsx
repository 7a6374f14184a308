import { PlannedPage } from '@/page/member/PlannedPage'

export default function JobTalentSearch() {
  return <PlannedPage title="人才搜索" words="这里将可以搜索人才" />
}
