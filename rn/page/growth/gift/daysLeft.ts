const day = 86_400_000

/** How long a gift in the bag can still be given. */
export function daysLeft(exp_time?: number) {
  if (exp_time === undefined) return ''
  const left = exp_time - Date.now()
  if (left <= 0) return '已过期'
  return left < day ? '剩余不足1天' : `剩余${Math.floor(left / day)}天`
}
