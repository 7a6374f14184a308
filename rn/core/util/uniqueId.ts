import { forRun } from '@/core/storage/runMemory'

const given = forRun(() => ({ count: 0 }))

/** A fresh id of hexadecimal digits and hyphens: no two alike in this run, and hardly two anywhere. */
export function uniqueId() {
  const count = ++given().count
  const chance = Math.floor(Math.random() * 2 ** 40)
  return [Date.now(), count, chance].map(part => part.toString(16)).join('-')
}
