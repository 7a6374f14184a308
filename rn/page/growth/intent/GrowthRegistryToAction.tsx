import { PlannedPage } from '@/page/member/PlannedPage'

export default function GrowthRegistryToAction() {
  return <PlannedPage title="选择意向" words="这里将询问你想用栖栖做什么" />
}
