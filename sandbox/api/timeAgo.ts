/**
 * Puts the age of a timestamp in milliseconds into Chinese words, in the largest unit that fits.
 */
const minute = 60_000
const units = [
  { size: 30 * 24 * 60 * minute, name: '个月前' },
  { size: 24 * 60 * minute, name: '天前' },
  { size: 60 * minute, name: '小时前' },
  { size: minute, name: '分钟前' },
]

export function timeAgo(at: number) {
  const passed = Date.now() - at
  // The units run from large to small, so the first match is the largest: 90 minutes give `1小时前`.
  const unit = units.find(({ size }) => passed >= size)
  return unit ? `${Math.floor(passed / unit.size)}${unit.name}` : '刚刚'
}
