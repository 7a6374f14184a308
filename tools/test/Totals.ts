import type { Reporter, TestModule } from 'vitest/node'

/** Tells `npm test` how the tests ended. */
export default class Totals implements Reporter {
  onTestRunEnd(modules: readonly TestModule[], errors: readonly unknown[]) {
    const tests = modules.flatMap(module => [...module.children.allTests()])
    const count = (state: string) => tests.filter(test => test.result().state === state).length
    // A file that cannot be loaded has no tests to fail.
    const broken = modules.filter(module => module.errors().length > 0).length
    process.send?.({
      passed: count('passed'),
      failed: count('failed') + broken + errors.length,
      skipped: tests
        .filter(test => test.result().state === 'skipped')
        .map(test => `${test.module.relativeModuleId}: ${test.fullName}`),
    })
  }
}
