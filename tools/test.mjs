// Runs every check, side by side: npm test
import { spawn } from 'node:child_process'
import { fileURLToPath } from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))
const started = Date.now()
const running = new Set()
const totals = { passed: 0, failed: 0, skipped: [] }

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => {
    for (const child of running) child.kill(signal)
  })
}

const vitest = [
  ...['vitest', 'run', '--silent=passed-only', '--allowOnly=false'],
  ...['--reporter=minimal', '--reporter=tools/test/Totals.ts'],
]
const steps = {
  lint: ['biome', 'check', '--error-on-warnings'],
  types: ['tsc'],
  tests: [...vitest, '--project=!e2e'],
  roads: [...vitest, '--project=e2e'],
}
const failed = []
await Promise.all(Object.entries(steps).map(([name, command]) => run(name, ...command)))

// Something other than a test may have failed the run.
if (failed.includes('tests') || failed.includes('roads')) totals.failed ||= 1
const { skipped } = totals
if (skipped.length > 0) console.log(`\nSkipped:\n${skipped.join('\n')}`)
if (failed.length > 0) console.log(`\nFailed: ${failed.join(', ')}`)
console.log(
  `${totals.passed} passed, ${totals.failed} failed${skipped.length > 0 ? `, ${skipped.length} skipped` : ''}`,
)
process.exitCode = failed.length > 0 ? 1 : 0

/** What a program says is printed when it ends, so that it stays together. */
function run(name, program, ...args) {
  const output = []
  const child = spawn(`${root}/node_modules/.bin/${program}`, args, {
    cwd: root,
    env: { ...process.env, [process.stdout.isTTY ? 'FORCE_COLOR' : 'NO_COLOR']: '1' },
    stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
    shell: process.platform === 'win32',
  })
  running.add(child)
  for (const stream of [child.stdout, child.stderr]) stream.on('data', data => output.push(data))
  child.on('message', ({ passed, failed, skipped }) => {
    totals.passed += passed
    totals.failed += failed
    totals.skipped.push(...skipped)
  })
  return new Promise(resolve => {
    child.on('close', code => {
      running.delete(child)
      console.log(`${code === 0 ? '✓' : '✗'} ${name} ${((Date.now() - started) / 1000).toFixed(1)} s`)
      if (code !== 0) {
        failed.push(name)
        process.stdout.write(Buffer.concat(output))
      }
      resolve()
    })
  })
}
