import type { Shape } from '@/core/record/Shape'
import { listOf } from '@/core/record/values'
import { type CompanyCardRecord, companyCardRecord } from '@/page/company/CompanyCardRecord'

const listed: Shape<CompanyCardRecord> = value => {
  const company = companyCardRecord(value)
  return company?.webcid === undefined ? undefined : company
}

/** Companies that can be opened: one without an id is no row. */
export const companyList = listOf(listed)

export const keyOfCompany = ({ webcid }: CompanyCardRecord) => String(webcid)
