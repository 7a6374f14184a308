import { PlannedPage } from '@/page/member/PlannedPage'

export default function SaleLeadPage() {
  return <PlannedPage title="栖销宝" words="这里将可以搜索、领取和联系销售线索" />
}
