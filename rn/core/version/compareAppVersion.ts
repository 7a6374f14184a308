/** Compares the components as texts, so "10" stands before "9". Use `compareVersion` for anything new. */
export function compareAppVersion(a?: string | number, b?: string | number) {
  // biome-ignore lint/suspicious/noDoubleEquals: a number and its text are the same version
  if (a == b) return 0

  const left = String(a ?? '').split('.')
  const right = String(b ?? '').split('.')
  for (let i = 0; i < Math.max(left.length, right.length); i++) {
    const [x, y] = [left[i] ?? '0', right[i] ?? '0']
    if (x !== y) return x > y ? 1 : -1
  }
  return 0
}
