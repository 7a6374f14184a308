import { PlannedPage } from '@/page/member/PlannedPage'

export default function RegisterV7() {
  return <PlannedPage title="完善资料" words="这里将带你完成注册" />
}
