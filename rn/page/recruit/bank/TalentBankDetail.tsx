import { PlannedPage } from '@/page/member/PlannedPage'

export default function TalentBankDetail() {
  return <PlannedPage title="人才分组" words="这里将展示一个分组里的人才" />
}
