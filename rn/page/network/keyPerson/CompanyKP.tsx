import { PlannedPage } from '@/page/member/PlannedPage'

export default function CompanyKP() {
  return <PlannedPage title="公司关键人" words="这里将按公司展示关键人" />
}
