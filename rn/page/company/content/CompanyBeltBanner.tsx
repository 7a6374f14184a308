import { CompanyBeltCard } from '@/page/company/content/CompanyBeltCard'
import { findCompanyBelt } from '@/page/company/content/findCompanyBelt'
import type { CompanyBelt } from '@/page/company/data/CompanyBelt'
import type { CompanyPing } from '@/page/company/data/CompanyPing'

interface CompanyBeltBannerProps {
  webcid?: string
  beltData: readonly CompanyBelt[]
  ping: CompanyPing
}

/** The company's strip, while its time lasts. */
export function CompanyBeltBanner({ webcid, beltData, ping }: CompanyBeltBannerProps) {
  const { is_back, back_data } = findCompanyBelt(webcid, beltData)
  return is_back ? <CompanyBeltCard back_data={back_data} ping={ping} /> : null
}
