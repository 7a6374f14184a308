import { PlannedPage } from '@/page/member/PlannedPage'

export default function AvatarStep() {
  return <PlannedPage title="上传头像" words="这里将上传你的头像" />
}
