/*
 * Holds the rules of the ranking that need no store: which prize a place wins, which medals the
 * first three get, and how times are written.
 */
import { paddingZero } from '@/core/util/days'
import medal1 from '@/resource/feed/rank/medal1.png'
import medal2 from '@/resource/feed/rank/medal2.png'
import medal3 from '@/resource/feed/rank/medal3.png'

/** By the last place that gets it. */
export const prizes = [
  { last: 1, bonus: '888元' },
  { last: 2, bonus: '666元' },
  { last: 3, bonus: '500元' },
  { last: 8, bonus: '200元' },
  { last: 15, bonus: '120元' },
  { last: 25, bonus: '88元' },
]

/**
 * Takes the first row whose last place is not before the rank, so prizes must stay sorted upwards.
 * Place 9 passes 8 and stops at 15: '120元'. Place 26, 0, NaN and undefined give ''.
 */
export const calculateBonus = (rank?: number) =>
  (rank !== undefined && rank > 0 && prizes.find(({ last }) => rank <= last)?.bonus) || ''

export const RANK_ICONS = [medal1, medal2, medal3]

/** The day of a time: "2025.03.07" for "2025-03-07 09:05". */
export const formatDateFromTimestamp = (time?: string) => (time ?? '').split(' ')[0]?.replaceAll('-', '.') ?? ''

/**
 * Local time of the device, to the minute. getMonth counts from 0, hence the + 1.
 */
export function getFormattedTime() {
  const now = new Date()
  const day = [now.getFullYear(), now.getMonth() + 1, now.getDate()].map(paddingZero).join('-')
  return `${day} ${[now.getHours(), now.getMinutes()].map(paddingZero).join(':')}`
}
