import { PlannedPage } from '@/page/member/PlannedPage'

export default function BuyOneUnlockPage() {
  return <PlannedPage title="人脉解锁包" words="这里将可以购买人脉解锁次数" />
}
