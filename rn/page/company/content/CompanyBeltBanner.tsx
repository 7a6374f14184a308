import type { CompanyBelt } from '@/page/company/data/CompanyBelt'
import type { CompanyPing } from '@/page/company/data/CompanyPing'

export interface CompanyBeltBannerProps {
  webcid?: string
  beltData: readonly CompanyBelt[]
  ping: CompanyPing
}

/** The company's strip, while its time lasts. */
export const CompanyBeltBanner = (_props: CompanyBeltBannerProps) => null
