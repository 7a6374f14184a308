import { PlannedPage } from '@/page/member/PlannedPage'

export default function EditCustomTitlePage() {
  return <PlannedPage title="自定义头衔" words="这里将修改你的头衔" />
}
