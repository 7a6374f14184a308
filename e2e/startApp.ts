import { chromium } from 'playwright-core'
import { createServer } from 'vite'
import type { TestProject } from 'vitest/node'
import { findBrowser } from './findBrowser'

declare module 'vitest' {
  interface ProvidedContext {
    app: string
    browser: string
  }
}

/** One server and one browser for all browser tests. */
export default async function startApp({ provide }: TestProject) {
  const browser = await chromium.launchServer(await findBrowser())
  const server = await startServer()
  provide('app', server.resolvedUrls?.local[0] ?? '')
  provide('browser', browser.wsEndpoint())
  return async () => {
    await Promise.all([browser.close(), server.close()])
  }
}

/** With the tests' own, every animation would be at its end at once. */
const define = { 'process.env.NODE_ENV': '"development"' }

async function startServer() {
  const server = await createServer({
    configFile: `${import.meta.dirname}/../vite.config.mts`,
    logLevel: 'error',
    // Of its own: a server that a developer has running bundles its libraries anew at any time.
    cacheDir: `${import.meta.dirname}/../node_modules/.vite-e2e`,
    define,
    optimizeDeps: { rolldownOptions: { transform: { define } } },
    // Edits made while the tests run must not reload their pages.
    server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
  })
  return server.listen()
}
