import type { CompanyPing } from '@/page/company/data/CompanyPing'

export interface FeatureStripProps {
  webcid?: string
  /** Of the company as an account. */
  cid?: number | string
  /** Its marked rating is shown too. */
  isShowRatingTab: boolean
  ping: CompanyPing
}

/** The marked rating of a company, and its activities. */
export const FeatureStrip = (_props: FeatureStripProps) => null
