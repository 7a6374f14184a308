/*
 * Books days at the top of the lists for a position, at one unit of balance per day. `daysOf`
 * sorts the asked days into booked, unavailable and available ones; the date query and the booking
 * both rely on it, so they follow the same rule. Booking lowers the balance and cancelling
 * restores it, which works only before the first day. The status is worked out from the dates on
 * each request and not stored.
 */
import { type Context, Hono } from 'hono'
import { ownPositions } from '../../world/recruit/ownPositions'
import { dayFrom, type ExposureBooking, exposureAccount, freeDays } from '../../world/recruit/superExposure'
import type { ApiEnv } from '../ApiEnv'
import { ejidOf } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { findPosition, positionRecord } from './positions'

/** Paid days on which a position stands at the top of the lists. */
export const superExposure = new Hono<ApiEnv>().basePath('/open/enterprise')

const accountOf = ({ var: { world, member } }: Context<ApiEnv>) => exposureAccount(world, member.id)
/**
 * A refusal is an ordinary JSON reply with `code` 1, not an exception, so handlers must return it.
 */
const refuse = (c: Context<ApiEnv>, msg: string) => c.json({ code: 1, msg })

/** See `EXPOSURE_STATUS`. */
function statusOf({ var: { world } }: Context<ApiEnv>, { ended, dates }: ExposureBooking) {
  // `ended` is tested first because it overrules the dates: a failed booking gives 2, any other
  // ended one 3.
  if (ended) return ended === 'failed' ? 2 : 3
  const today = dayFrom(world, 0)
  // Days are compared as text, which needs a format that sorts by date, and the first and last
  // entry must be the earliest and latest. A booking for the 3rd to the 5th gives 1 on the 2nd, 4
  // from the 3rd through the 5th, and 5 on the 6th.
  if ((dates[0] ?? '') > today) return 1
  return (dates.at(-1) ?? '') >= today ? 4 : 5
}

/** The days on which a position stands at the top already, or will. */
const bookedDays = (c: Context<ApiEnv>, job: number) =>
  accountOf(c).bookings.flatMap(booking => (booking.job === job && !booking.ended ? booking.dates : []))

/** What is left of the days that were asked about. */
function daysOf(c: Context<ApiEnv>, ejid: unknown, from = dayFrom(c.var.world, 1), to = dayFrom(c.var.world, 14)) {
  const job = findPosition(c, job => ejidOf(job) === ejid)
  if (!job) return undefined
  // Candidates are the 60 days from today on, so a range reaching further is cut off there.
  // Without a range, tomorrow and the 13 days after it are asked about.
  const asked = Array.from({ length: 60 }, (_, day) => dayFrom(c.var.world, day)).filter(
    day => day >= from && day <= to,
  )
  const work_date = bookedDays(c, job.id).filter(day => asked.includes(day))
  const others = asked.filter(day => !work_date.includes(day))
  // Nobody else wants the later ones.
  const unavailable_date = others.slice(0, Math.max(0, others.length - freeDays(job.id)))
  // The unavailable days are the front part of `others`, so cutting off that length leaves the
  // free ones. With 14 days asked, 2 booked and 5 free, 12 remain: the first 7 are unavailable and
  // the last 5 available. `Math.max` matters when more days are free than remain, as a negative
  // end would make `slice` count from the back.
  return { job, unavailable_date, work_date, available_date: others.slice(unavailable_date.length) }
}

superExposure.get('/manager/account', c => ok(c, { code: 0, data: { super_exposure_balance: accountOf(c).balance } }))

superExposure.get('/super/exposure/available/date/get', c => {
  const { ejid, beginDate, endDate } = c.var.params
  const days = daysOf(c, ejid, beginDate, endDate)
  if (!days) return refuse(c, '职位不存在')
  const { job: _, ...data } = days
  return ok(c, { code: 0, data })
})

superExposure.post('/super/exposure/add', async c => {
  const { ejid, dates = [] } = await c.req.json<{ ejid?: string; dates?: string[] }>()
  const account = accountOf(c)
  const days = daysOf(c, ejid)
  // All three checks come before the first change, so a refused booking leaves balance and
  // bookings as they were.
  if (!days || dates.length === 0) return refuse(c, '请选择职位和日期')
  if (account.balance < dates.length) return refuse(c, '超级曝光卡不足')
  if (!dates.every(date => days.available_date.includes(date))) return refuse(c, '所选日期已约满，请重新选择')
  account.balance -= dates.length
  // One above the account's highest order id, so the first booking of an empty account gets 76001.
  const id = Math.max(76_000, ...account.bookings.map(({ id }) => id)) + 1
  account.bookings.unshift({ id, job: days.job.id, dates })
  return ok(c, { code: 0, data: { order_id: id } })
})

superExposure.get('/super/exposure/cancel', c => {
  const account = accountOf(c)
  const booking = account.bookings.find(({ id }) => id === Number(c.var.params.order_id))
  // Status 1 means that no day has begun, which is why the full number of days can be given back
  // below.
  if (!booking || statusOf(c, booking) !== 1) return refuse(c, '该预约已开始或已取消')
  // Setting `ended` turns the status into 3, so a second cancel is refused and the days are
  // returned only once.
  booking.ended = 'cancelled'
  account.balance += booking.dates.length
  return ok(c, { code: 0, msg: '' })
})

superExposure.get('/super/exposure/position/count/get', c =>
  ok(c, { code: 0, data: { can_expose_count: ownPositions(c.var.world, c.var.member.id).length } }),
)

superExposure.get('/super/exposure/list', c => {
  const { bookings } = accountOf(c)
  const own = ownPositions(c.var.world, c.var.member.id)
  const { items } = pageOf(c, bookings, Number(c.var.params.size ?? 10))
  const list = items.flatMap(booking => {
    const job = own.find(({ id }) => id === booking.job)
    if (!job) return []
    const status = statusOf(c, booking)
    // Only running and finished bookings have figures. Booking 76001 with 3 days leaves remainder
    // 2, so it has 3 × 182 = 546 exposures, and from these 60 visitors and 7 deliveries, both
    // rounded down.
    const seen = status >= 4 ? booking.dates.length * (120 + (booking.id % 7) * 31) : 0
    return {
      id: booking.id,
      status,
      can_reorder: Number(!booking.refusal),
      toast: booking.refusal,
      begin_date: booking.dates[0],
      end_date: booking.dates.at(-1),
      job_info: positionRecord(c, job),
      exposure_count: seen,
      visitor_count: Math.floor(seen / 9),
      delivery_count: Math.floor(seen / 70),
    }
  })
  return ok(c, { code: 0, data: { list, total: bookings.length } })
})
