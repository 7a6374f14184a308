/*
 * Gathers the tests of a finished run and logs a line for each with its app value, its bare value
 * and their ratio; a test without such values shows NaN.
 */
import type { Reporter, TestModule } from 'vitest/node'

/** Prints all rows as one table. */
export default class Table implements Reporter {
  onTestRunEnd(modules: readonly TestModule[]) {
    const rows = modules.flatMap(module => [...module.children.allTests()])
    const width = Math.max(...rows.map(({ name }) => name.length))
    const line = (...cells: string[]) => cells.map((cell, at) => (at ? cell.padStart(9) : cell.padEnd(width))).join('')

    console.log(line('', 'app', 'bare', 'ratio'))
    for (const test of rows) {
      const { app, bare } = test.meta().row ?? { app: Number.NaN, bare: Number.NaN }
      console.log(line(test.name, ...[app, bare, app / bare].map(short)))
    }
  }
}

/**
 * Keeps three digits: 1234 becomes 1.23e+3, which Number turns back into 1230.
 */
const short = (value: number) => String(Number(value.toPrecision(3)))
