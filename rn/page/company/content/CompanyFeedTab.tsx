import { ComingTab } from '@/page/company/ComingTab'
import type { CompanyPing } from '@/page/company/data/CompanyPing'

export interface CompanyFeedTabProps {
  webcid?: string
  ping: CompanyPing
}

export const CompanyFeedTab = (_props: CompanyFeedTabProps) => <ComingTab>员工与公司的新动态</ComingTab>
