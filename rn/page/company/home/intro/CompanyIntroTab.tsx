import { ComingTab } from '@/page/company/ComingTab'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import type { CompanyManager, CompanyProduct } from '@/page/company/data/companyPageRecords'

export interface CompanyIntroTabProps {
  webcid?: string
  version?: 'v3' | 'v4'
  cinfo: CompanyCardRecord
  manager_data: readonly CompanyManager[]
  product_data: readonly CompanyProduct[]
  ping: CompanyPing
  /** Lead to the jobs, and to what the community says. */
  onJobTitleClick: () => void
  onFeedTitleClick: () => void
  onFeedsBottomLabelClick: () => void
}

export const CompanyIntroTab = (_props: CompanyIntroTabProps) => <ComingTab>公司介绍、资质与发展历程</ComingTab>
