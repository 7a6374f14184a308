import { PlannedPage } from '@/page/member/PlannedPage'

export default function MedalWallPage() {
  return <PlannedPage title="徽章墙" words="这里将展示你的徽章" />
}
