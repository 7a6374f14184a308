import { PlannedPage } from '@/page/member/PlannedPage'

export default function EditBusinessCard() {
  return <PlannedPage title="编辑名片" words="这里将编辑你的名片" />
}
