import { PlannedPage } from '@/page/member/PlannedPage'

export default function ProfileGuideProfession() {
  return <PlannedPage title="确认行业及职业方向" words="这里将确认你的行业和方向" />
}
