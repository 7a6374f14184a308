import { PlannedPage } from '@/page/member/PlannedPage'

export default function GrainWalletPage() {
  return <PlannedPage title="我的栖粒" words="这里将展示你的余额和明细" />
}
