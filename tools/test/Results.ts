import path from 'node:path'
import type { Reporter, TestModule } from 'vitest/node'

interface Failure {
  message?: string
  diff?: string
  stack?: string
  /** Where the run was when it came out of nowhere. */
  VITEST_TEST_PATH?: string
  VITEST_TEST_NAME?: string
}

/** Tells `npm test` how the tests ended, and why. */
export default class Results implements Reporter {
  onTestRunEnd(modules: readonly TestModule[], errors: readonly Failure[]) {
    const tests = modules.flatMap(module => [...module.children.allTests()])
    const inState = (state: string) => tests.filter(test => test.result().state === state)
    const nameOf = ({ module, fullName }: (typeof tests)[number]) => `${module.relativeModuleId} > ${fullName}`

    // One broken file can fail a hundred tests: what has the same reason stands together.
    const reasons: Record<string, string[]> = {}
    const add = (name: string, failures: readonly Failure[] = []) => {
      if (failures.length === 0) return
      const reason = failures.map(describe).join('\n')
      reasons[reason] = [...(reasons[reason] ?? []), name]
    }
    for (const test of inState('failed')) add(nameOf(test), test.result().errors)
    for (const module of modules) {
      // What fails around tests, or before there are any.
      for (const group of [module, ...module.children.allSuites()]) add(module.relativeModuleId, group.errors())
    }
    for (const error of errors) {
      const place = [path.relative(root, error.VITEST_TEST_PATH ?? ''), error.VITEST_TEST_NAME].filter(Boolean)
      add(`Outside of any test${place.length > 0 ? `, during ${place.join(' > ')}` : ''}`, [error])
    }
    if (modules.length === 0) add('tests', [{ message: 'There are none.' }])

    process.send?.({ passed: inState('passed').length, skipped: inState('skipped').map(nameOf), reasons })
  }
}

const describe = ({ message, diff, stack }: Failure) => [message, diff, placeOf(stack)].filter(Boolean).join('\n')

const root = path.resolve(import.meta.dirname, '../..')

/** The first line of our own that led to it. */
function placeOf(stack = '') {
  const own = stack.split('\n').find(line => line.includes(root) && !line.includes('node_modules'))
  return own?.trim().replace(`${root}${path.sep}`, '')
}
