import { expect, test } from 'vitest'

export interface Row {
  /** What the app needs for a piece of work. */
  app: number
  /** What the same work needs when it is written down in the plainest way. */
  bare: number
}

declare module 'vitest' {
  interface TaskMeta {
    row?: Row
  }
}

/**
 * Adds a row to the table. Both sides are measured in the same run. The row fails where the app needs more than `most`, or
 * more than so many times what the plain version needs.
 */
export const row = (name: string, measure: () => Promise<Row>, most: number | { times: number } = Infinity) =>
  test(name, { timeout: 120_000 }, async ({ task }) => {
    const found = await measure()
    task.meta.row = found
    expect(found.app).toBeLessThanOrEqual(typeof most === 'number' ? most : most.times * found.bare)
  })

/** The median time of one run, in milliseconds. */
export const compareTimes = (app: () => unknown, bare: () => unknown, runs?: number) =>
  compareNumbers(timeOf(app), timeOf(bare), runs)

const timeOf = (work: () => unknown) => async () => {
  const start = performance.now()
  await work()
  return performance.now() - start
}

type Measure = () => Promise<number>

/** The median of what both measures answer. They take turns, so that the machine's moods hit both. */
export async function compareNumbers(app: Measure, bare: Measure, runs = 50): Promise<Row> {
  const numbers = { app: [] as number[], bare: [] as number[] }
  for (let run = 0; run < runs; run++) {
    numbers.app.push(await app())
    numbers.bare.push(await bare())
  }
  const median = (values: number[]) => values.sort((a, b) => a - b)[runs >> 1] ?? 0
  return { app: median(numbers.app), bare: median(numbers.bare) }
}
