import { execFile } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { promisify } from 'node:util'
import type { TestProject } from 'vitest/node'
import { findBrowser } from './findBrowser'

declare module 'vitest' {
  interface ProvidedContext {
    /** The folder of the built app. */
    app: string
  }
}

/**
 * Builds the development host once for all browser tests: from its server, each page would ask for hundreds of files. The
 * other tests begin meanwhile. A watched run builds it again.
 */
export default async function buildApp(project: TestProject) {
  const folder = await mkdtemp(path.join(tmpdir(), 'app-'))
  project.provide('app', folder)
  const built = buildInto(folder)
  project.onTestsRerun(() => buildInto(folder))
  return async () => {
    await built
    await rm(folder, { recursive: true })
  }
}

/** Says that the build has ended, and what went wrong. */
const reportOf = (folder: string) => path.join(folder, 'report.txt')

export async function whenBuilt(folder: string) {
  while (!existsSync(reportOf(folder))) await setTimeout(50)
  const failure = readFileSync(reportOf(folder), 'utf8')
  if (failure) throw new Error(`The app is not built: ${failure}`)
}

const vite = path.join(import.meta.dirname, '../node_modules/vite/bin/vite.js')

/** In a process of its own, so that tests without a browser run all the same. */
async function buildInto(folder: string) {
  // Other test runs build into folders of their own.
  const args = [vite, 'build', '--config', 'e2e/vite.config.mts', '--outDir', folder, '--bypass-lock']
  const building = promisify(execFile)(process.execPath, args, { cwd: path.dirname(import.meta.dirname) })
  const failure = building.then(
    () => '',
    ({ stderr, message }) => stderr || message,
  )
  // Unpacked now, and not by each worker for itself. Why it cannot be had is told when a page is opened.
  await findBrowser().catch(() => {})
  await writeFile(reportOf(folder), await failure)
}
