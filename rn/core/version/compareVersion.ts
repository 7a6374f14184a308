/** 1, 0 or -1: the dotted version `a` is above, equal to or below `b`. A missing version is below any other. */
export function compareVersion(a?: string, b?: string) {
  if (!a || !b) return Math.sign(Number(Boolean(a)) - Number(Boolean(b)))

  const left = a.split('.')
  const right = b.split('.')
  for (let i = 0; i < Math.max(left.length, right.length); i++) {
    const difference = Number(left[i] ?? 0) - Number(right[i] ?? 0)
    if (difference) return Math.sign(difference)
  }
  return 0
}
