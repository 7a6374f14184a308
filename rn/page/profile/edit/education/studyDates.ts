import dayjs from 'dayjs'
import { newEndDegreeTimeMatch } from '@/core/member/degrees'
import type { EduExp } from '@/core/member/EduExp'

const yearIn = (month = '') => Number.parseInt(month, 10)

/** "2024-6" for "2024-06". */
export const bareMonth = (month: string) => month.replace(/-0(\d)$/, '-$1')

/** When the studies will have begun, going by their end and the degree. Without an end, a year ago. */
export function usualStart({ end_date, degree }: EduExp) {
  const end = yearIn(end_date)
  return `${end ? end - newEndDegreeTimeMatch(degree) : dayjs().year() - 1}-9`
}

/** When they end, going by their start. */
export function usualEnd({ start_date, degree }: EduExp) {
  const start = yearIn(start_date)
  return `${start ? start + newEndDegreeTimeMatch(degree) : dayjs().year() - 1}-6`
}

/** They may end in years to come. */
export const studyLimits = () => ({ maxValue: dayjs().add(8, 'year').format('YYYY-M') })
