/*
 * Shows a PlannedPage with a title and words about privilege settings.
 */
import { PlannedPage } from '@/page/member/PlannedPage'

export default function MemberPrivilegeSetting() {
  return <PlannedPage title="特权设置" words="这里将可以切换会员的隐私和联系设置" />
}
