import { PlannedPage } from '@/page/member/PlannedPage'

export default function ImportPosition() {
  return <PlannedPage title="职位自动导入" words="这里将可以粘贴职位链接" />
}
