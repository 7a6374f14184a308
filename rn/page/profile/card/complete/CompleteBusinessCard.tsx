import { PlannedPage } from '@/page/member/PlannedPage'

export default function CompleteBusinessCard() {
  return <PlannedPage title="完善名片" words="这里将补全你的名片" />
}
