import { bookingWindow, findBeginDate } from '@/page/recruit/exposure/exposureDates'
import { getAccount, getPosition, getUnavailableDate } from '@/page/recruit/exposure/superExposureApi'
import { pingEvent } from '@/page/recruit/pingEvent'

/** What a booking depends on. Nothing is told of cards or days unless the server has told it. */
export async function loadBookingData(ejid: string) {
  const days = bookingWindow()
  const [beginDate = '', endDate = ''] = [days[0]?.value, days.at(-1)?.value]
  const [positionData, dates, balance] = await Promise.all([
    getPosition(ejid),
    getUnavailableDate({ ejid, beginDate, endDate }),
    getAccount(),
  ])
  pingEvent({ event_name: 'supexp_order.exposure_card.all.show', jid: positionData.jid })
  const taken = [...dates.unavailable_date, ...dates.work_date]
  return { positionData, ...dates, balance, beginDate: days[findBeginDate(days, taken, positionData.days ?? 1)] }
}
export type BookingData = Awaited<ReturnType<typeof loadBookingData>>
