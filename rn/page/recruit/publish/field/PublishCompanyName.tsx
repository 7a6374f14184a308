import { PlannedPage } from '@/page/member/PlannedPage'

export default function PublishCompanyName() {
  return <PlannedPage title="公司名称" words="这里将填写公司名称" />
}
