import { PlannedPage } from '@/page/member/PlannedPage'

export default function RegisterProfileCompletePage() {
  return <PlannedPage title="完善资料" words="这里将带你填写个人资料" />
}
