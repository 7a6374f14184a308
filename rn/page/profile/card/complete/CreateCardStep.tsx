import { PlannedPage } from '@/page/member/PlannedPage'

export default function CreateCardStep() {
  return <PlannedPage title="创建名片" words="这里将创建你的名片" />
}
