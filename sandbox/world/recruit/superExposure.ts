import dayjs from 'dayjs'
import { worldPart } from '../worldPart'
import { ownPositions } from './ownPositions'

/** Days on which a position stands at the top of the lists. */
export interface ExposureBooking {
  id: number
  job: number
  /** ISO dates, the earliest first. */
  dates: string[]
  /** Otherwise its dates tell how far it is. */
  ended?: 'failed' | 'cancelled'
  /** Why it cannot be booked again. */
  refusal?: string
}

interface ExposureAccount {
  /** Each card pays for a day. */
  balance: number
  bookings: ExposureBooking[]
}

/** The recruiter with many positions has more cards than a booking takes; others too few, or none. */
const cards = new Map([
  [1003, 5],
  [1036, 2],
  [1133, 1],
])

const samples = [
  { from: 2, days: 2 },
  { from: 1, days: 1 },
  { from: 0, days: 2 },
  { from: -12, days: 3 },
  { from: -3, days: 1, ended: 'failed' },
  { from: 5, days: 1, ended: 'cancelled' },
  { from: -20, days: 2, ended: 'cancelled', refusal: '该职位已关闭，无法重新预约' },
] as const

const accounts = worldPart(() => new Map<number, ExposureAccount>())
type World = Parameters<typeof accounts>[0]

export const dayFrom = (world: World, distance: number) => dayjs(world.start).add(distance, 'day').format('YYYY-MM-DD')

function makeAccount(world: World, member: number): ExposureAccount {
  const own = member === 1003 ? ownPositions(world, member) : []
  const count = own.length > 0 ? 2 * samples.length : 0
  const bookings = Array.from({ length: count }, (_, at): ExposureBooking => {
    const { from, days, ...rest } = samples[at % samples.length] ?? samples[0]
    // The second round is older.
    const first = from - (at < samples.length ? 0 : 30)
    const dates = Array.from({ length: days }, (_, day) => dayFrom(world, first + day))
    return { id: 76_001 + at, job: own[at % own.length]?.id ?? 0, dates, ...rest }
  })
  return { balance: cards.get(member) ?? 0, bookings }
}

export function exposureAccount(world: World, member: number) {
  const account = accounts(world).get(member) ?? makeAccount(world, member)
  accounts(world).set(member, account)
  return account
}

/** How many of the coming days others have left free, by the last digit of the position's id. */
const free = [5, 2, 1, 0, 14, 3]
export const freeDays = (job: number) => free[job % 10] ?? 9
