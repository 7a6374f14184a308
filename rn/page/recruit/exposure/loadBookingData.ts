/*
 * Gathers what the booking page needs in one go: the position, its free and taken days within the
 * window, and the balance of cards. Only the position is indispensable, and its failure rejects
 * the whole load. The other two fall back to values with which nothing can be booked.
 */
import { err_to_msg } from '@/core/request/RequestError'
import { bookingWindow, findBeginDate } from '@/page/recruit/exposure/exposureDates'
import { getAccount, getPosition, getUnavailableDate } from '@/page/recruit/exposure/superExposureApi'
import { pingEvent } from '@/page/recruit/pingEvent'

const noDates: Awaited<ReturnType<typeof getUnavailableDate>> = {
  unavailable_date: [],
  work_date: [],
  available_date: [],
}

/** What a booking depends on. Without cards or days the position stands there, and `errorMsg` says why no more does. */
export async function loadBookingData(ejid: string) {
  const days = bookingWindow()
  const [beginDate = '', endDate = ''] = [days[0]?.value, days.at(-1)?.value]
  let errorMsg = ''
  // Makes a handler that notes the message and resolves with the given value. If both requests
  // fail, the message of the later failure stays.
  const missing =
    <Value>(value: Value) =>
    (error: unknown) => {
      errorMsg = err_to_msg(error, '加载失败')
      return value
    }
  const [positionData, dates, balance] = await Promise.all([
    getPosition(ejid),
    getUnavailableDate({ ejid, beginDate, endDate }).catch(missing(noDates)),
    getAccount().catch(missing(0)),
  ])
  pingEvent({ event_name: 'supexp_order.exposure_card.all.show', jid: positionData.jid })
  // A day is closed to a new start whether others have it or the position already stands at the
  // top then. If no start fits, the search gives -1 and `beginDate` is undefined.
  const taken = [...dates.unavailable_date, ...dates.work_date]
  return {
    positionData,
    ...dates,
    balance,
    errorMsg,
    beginDate: days[findBeginDate(days, taken, positionData.days ?? 1)],
  }
}
export type BookingData = Awaited<ReturnType<typeof loadBookingData>>
