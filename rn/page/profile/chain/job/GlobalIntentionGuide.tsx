import { PlannedPage } from '@/page/member/PlannedPage'

export default function GlobalIntentionGuide() {
  return <PlannedPage title="求职意向" words="这里将填写你的求职意向" />
}
