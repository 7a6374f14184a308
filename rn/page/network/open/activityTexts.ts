// In words, when a person was here last. Times are in seconds.

const minute = 60
const hour = 3600
const day = 86_400
const week = 604_800

const minutes = (seconds: number) => Math.max(1, Math.round(seconds / minute))

/** The kind "1" tells how long ago it was, "2" only that it was within the week. A text of the server's comes first. */
export function transform_2(seconds: number, kind?: string, ready?: string) {
  if (ready) return ready
  if (kind === '2' && seconds < week) return '活跃'
  if (kind !== '1' || !(seconds > 0) || seconds > week) return null
  if (seconds <= hour) return `${minutes(seconds)}分钟内活跃`
  if (seconds <= day) return `${Math.round(seconds / hour)}小时内活跃`
  return `${Math.round(seconds / day)}天前活跃`
}

/** The same, where the kind "3" wants the time as it came. */
export const transformActivity = (seconds: number, kind?: string, ready?: string) =>
  kind === '3' && !ready ? seconds : transform_2(seconds, kind, ready)

/** The same for the last day alone. Here a whole hour is an hour, not 60 minutes. */
export function transformActivityMember5Exp(seconds?: number, kind?: string) {
  if (!seconds || !['1', '2', '3'].includes(kind as string) || seconds > day) return null
  return seconds < hour ? `${minutes(seconds)}分钟前活跃` : `${Math.round(seconds / hour)}小时前活跃`
}
