import { PlannedPage } from '@/page/member/PlannedPage'

export default function UploadResumePage() {
  return <PlannedPage title="上传简历" words="这里将上传你的简历" />
}
