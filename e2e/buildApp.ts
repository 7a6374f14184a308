import { execFile } from 'node:child_process'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import type { TestProject } from 'vitest/node'
import { findBrowser } from './findBrowser'

declare module 'vitest' {
  interface ProvidedContext {
    app: BuiltApp
  }
}

interface BuiltApp {
  folder: string
  /** Why there is nothing in it. */
  failure?: string
}

/**
 * Builds the development host once for all browser tests: from its server, each page would ask for hundreds of files. A
 * watched run builds it again.
 */
export default async function buildApp(project: TestProject) {
  const folder = await mkdtemp(path.join(tmpdir(), 'app-'))
  const build = async () => project.provide('app', { folder, failure: await buildInto(folder) })
  await Promise.all([build(), findBrowser()])
  project.onTestsRerun(build)
  return () => rm(folder, { recursive: true })
}

const vite = path.join(import.meta.dirname, '../node_modules/vite/bin/vite.js')

/** Answers what went wrong. In a process of its own, so that tests without a browser run all the same. */
const buildInto = (folder: string) =>
  new Promise<string | undefined>(resolve => {
    const args = [vite, 'build', '--config', 'e2e/vite.config.mts', '--outDir', folder]
    execFile(process.execPath, args, { cwd: path.dirname(import.meta.dirname) }, (error, _, complaint) =>
      resolve(error ? complaint || error.message : undefined),
    )
  })
