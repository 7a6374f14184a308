import { ComingTab } from '@/page/company/ComingTab'
import type { CompanyPing } from '@/page/company/data/CompanyPing'

export interface CompanyReviewTabProps {
  /** It reads the rest of what the page was opened with by itself. */
  reviewCount?: number
  ping: CompanyPing
  /** Brings the first row of the tab into view, as after a new rating. */
  scrollToIndex?: () => void
}

export const CompanyReviewTab = (_props: CompanyReviewTabProps) => <ComingTab>在职与离职员工的点评</ComingTab>
