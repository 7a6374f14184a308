import dayjs from 'dayjs'
import { isSameId } from '@/core/util/isSameId'
import type { CompanyBelt } from '@/page/company/data/CompanyBelt'

/** Without a time there is none that anything could lie before or after. */
const timeOf = (text?: string) => (text ? dayjs(text).valueOf() : Number.NaN)

/** The company's first strip, if its time has begun and is not over. Further ones do not count. */
export function findCompanyBelt(webcid?: string, belts: readonly CompanyBelt[] = []) {
  const belt = belts.find(belt => isSameId(belt.webcid, webcid))
  const now = Date.now()
  const is_back = timeOf(belt?.begin_time) < now && now < timeOf(belt?.end_time)
  return { is_back, back_data: is_back && belt ? belt : {} }
}
