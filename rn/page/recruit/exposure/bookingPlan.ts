import { applyDefaultDuration, datesOf } from '@/page/recruit/exposure/exposureDates'

interface Means {
  available_date: readonly string[]
  balance: number
}

export const noCard = '暂无超级曝光卡，请联系管理员获取'

/** What would be booked: for the duration that the recruiter has picked, or else the usual one. */
export function planBooking({ available_date, balance }: Means, picked = -1) {
  const { options, chosen: usual } = applyDefaultDuration(available_date.length, balance)
  const chosen = options[picked]?.disabled === false ? picked : usual
  const dates = datesOf(available_date, chosen)
  const lack = balance === 0 ? noCard : balance < dates.length ? `还差${dates.length - balance}张超级曝光卡` : ''
  return { options, chosen, dates, lack, canBook: dates.length > 0 && !lack }
}
export type BookingPlan = ReturnType<typeof planBooking>
