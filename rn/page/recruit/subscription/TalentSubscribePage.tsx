import { PlannedPage } from '@/page/member/PlannedPage'

export default function TalentSubscribePage() {
  return <PlannedPage title="人才订阅" words="这里将管理人才订阅" />
}
