import { PlannedPage } from '@/page/member/PlannedPage'

export default function ExposureTicketPage() {
  return <PlannedPage title="曝光券" words="这里将展示你的曝光券" />
}
