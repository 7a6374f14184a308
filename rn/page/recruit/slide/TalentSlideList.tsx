import { PlannedPage } from '@/page/member/PlannedPage'

export default function TalentSlideList() {
  return <PlannedPage title="推荐人才" words="这里将逐个展示推荐的人才" />
}
