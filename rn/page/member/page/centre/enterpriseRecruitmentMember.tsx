import { PlannedPage } from '@/page/member/PlannedPage'

export default function EnterpriseRecruitmentMember() {
  return <PlannedPage title="企业招聘会员" words="这里将展示招聘权益，可以用栖点购买" />
}
