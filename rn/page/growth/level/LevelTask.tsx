import { PlannedPage } from '@/page/member/PlannedPage'

export default function LevelTask() {
  return <PlannedPage title="等级任务" words="这里将展示可以提升等级的任务" />
}
