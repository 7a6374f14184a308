// Runs every check: npm test
// Or those of some folders, with their screens in the bundles: npm test -- rn/page/network
// With a host that is slow to hear the app, or in browsers a slow app: npm test -- --late-host, --slow-app
import { spawn } from 'node:child_process'
import { existsSync } from 'node:fs'
import path from 'node:path'
import { fileURLToPath } from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))
const started = Date.now()
const running = new Set()
const results = { passed: 0, skipped: [], reasons: {} }

// A handler replaces the default exit: the signal goes on to the children, and this process lives
// until they have closed and the summary is printed.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => {
    for (const child of running) child.kill(signal)
  })
}

const given = process.argv.slice(2)
/**
 * One trouble at a time: the flag found is taken out of the arguments, and all the rest count as
 * paths.
 */
const [trouble] = ['late-host', 'slow-app'].filter(trouble => given.includes(`--${trouble}`))
const files = given.filter(argument => argument !== `--${trouble}`)
/**
 * Paths are read from where the command was called, then made relative to the root with forward
 * slashes, which the test for rn below relies on.
 */
const wanted = files.map(file => path.relative(root, path.resolve(file)).replaceAll('\\', '/'))
const unknown = wanted.filter(file => !existsSync(path.join(root, file)))
if (unknown.length > 0) throw new Error(`No such file or folder: ${unknown}`)

/**
 * No extension means a folder: rn/page/network counts, rn/page/a.test.ts does not. With no
 * arguments wanted stays empty, and vitest runs everything.
 */
const folders = wanted.filter(file => /^rn\b/.test(file) && !/\.\w+$/.test(file))
if (folders.length > 0) wanted.push('tools/bundles/bundles.test.ts')

// All three run at once. run resolves on any exit code, so one failure does not cut the others
// short, and results is complete after this.
await Promise.all([
  run('lint', ['biome', 'check', '--error-on-warnings']),
  run('types', ['tsc']),
  run('tests', ['vitest', 'run', '--silent', '--allowOnly=false', '--reporter=tools/test/Results.ts', ...wanted], {
    ...(trouble && { TROUBLE: trouble }),
    ...(folders.length > 0 && { SCREENS_IN: folders.join(path.delimiter) }),
  }),
])

const { passed, skipped, reasons } = results
if (skipped.length > 0) console.log(`\nSkipped:\n${skipped.join('\n')}`)
const failed = Object.entries(reasons).map(([reason, names]) => ({ count: names.length, text: tell(names, reason) }))
// The last one is read first.
for (const { text } of failed.sort((a, b) => b.text.length - a.text.length)) console.log(`\n${text}`)
const count = failed.reduce((sum, { count }) => sum + count, 0)
console.log(`\n${passed} passed, ${count} failed${skipped.length > 0 ? `, ${skipped.length} skipped` : ''}`)
process.exitCode = count > 0 ? 1 : 0

/**
 * Seven names give five lines, then "and 2 more", then the reason they share.
 */
function tell(names, reason) {
  const others = names.length > 5 ? [`✗ and ${names.length - 5} more`] : []
  return [...names.slice(0, 5).map(name => `✗ ${name}`), ...others, reason].join('\n')
}

/** What a program says counts only when it fails and gives no other reason. */
function run(name, [program, ...args], env) {
  const output = []
  // The ipc channel is what gives the reporter a process.send to report through.
  const child = spawn(`${root}/node_modules/.bin/${program}`, args, {
    cwd: root,
    env: { ...process.env, ...env, [process.stdout.isTTY ? 'FORCE_COLOR' : 'NO_COLOR']: '1' },
    stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
    shell: process.platform === 'win32',
  })
  running.add(child)
  for (const stream of [child.stdout, child.stderr]) stream.on('data', data => output.push(data))
  let explained = false
  child.on('message', ({ passed, skipped, reasons }) => {
    results.passed += passed
    results.skipped.push(...skipped)
    Object.assign(results.reasons, reasons)
    // A report without reasons explains nothing, so a non-zero exit still shows the output.
    explained = Object.keys(reasons).length > 0
  })
  return new Promise(resolve => {
    // Unlike exit, close comes after both streams have ended, so output is whole when it becomes
    // the reason.
    child.on('close', code => {
      running.delete(child)
      console.log(`${code === 0 ? '✓' : '✗'} ${name} ${((Date.now() - started) / 1000).toFixed(1)} s`)
      if (code !== 0 && !explained) results.reasons[Buffer.concat(output).toString().trim()] = [name]
      resolve()
    })
  })
}
