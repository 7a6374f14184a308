import type { VipCenterInfo } from '@/page/member/ios/centreRecords'

interface Props {
  notice?: VipCenterInfo['notice']
}

/** Golden lines that take turns. */
export function MemberNoticeBar(_props: Props) {
  return null
}
