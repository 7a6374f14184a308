import { paddingZero } from '@/core/util/days'

/** A duration as a clock shows it. */
export function formatTime(seconds: number) {
  if (!(seconds > 0)) return '00:00'
  const hours = Math.floor(seconds / 3600)
  const rest = [Math.floor(seconds / 60) % 60, Math.floor(seconds) % 60].map(paddingZero)
  return (hours ? [hours, ...rest] : rest).join(':')
}
