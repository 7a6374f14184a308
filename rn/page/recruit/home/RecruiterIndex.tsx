import { PlannedPage } from '@/page/member/PlannedPage'

export default function RecruiterIndex() {
  return <PlannedPage title="招人" words="这里将展示投递和推荐的人才" />
}
