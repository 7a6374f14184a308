let count = 0

/** A fresh id of hexadecimal digits and hyphens: no two alike in this run, and hardly two anywhere. */
export function uniqueId() {
  count += 1
  const chance = Math.floor(Math.random() * 2 ** 40)
  return [Date.now(), count, chance].map(part => part.toString(16)).join('-')
}
