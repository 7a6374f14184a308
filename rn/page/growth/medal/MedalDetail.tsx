import { PlannedPage } from '@/page/member/PlannedPage'

export default function MedalDetail() {
  return <PlannedPage title="徽章" words="这里将展示这枚徽章" />
}
