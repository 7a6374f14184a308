import { PlannedPage } from '@/page/member/PlannedPage'

export default function Subscribe() {
  return <PlannedPage title="推荐人才" words="这里将展示为订阅推荐的人才" />
}
