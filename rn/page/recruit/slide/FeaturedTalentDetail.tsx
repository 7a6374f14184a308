import { PlannedPage } from '@/page/member/PlannedPage'

export default function FeaturedTalentDetail() {
  return <PlannedPage title="精选人才" words="这里将逐个展示精选的人才" />
}
