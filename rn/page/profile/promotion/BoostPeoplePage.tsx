import { PlannedPage } from '@/page/member/PlannedPage'

export default function BoostPeoplePage() {
  return <PlannedPage title="曝光助力" words="这里将展示为你带来的人脉" />
}
