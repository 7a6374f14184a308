import { PlannedPage } from '@/page/member/PlannedPage'

export default function EditCooperation() {
  return <PlannedPage title="发布合作需求" words="这里将填写你的合作需求" />
}
