import { PlannedPage } from '@/page/member/PlannedPage'

export default function TalentBankManage() {
  return <PlannedPage title="人才库" words="这里将整理收藏的人才" />
}
