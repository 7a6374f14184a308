import { readFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { defineConfig, type TestProjectInlineConfiguration } from 'vitest/config'
import { common } from './vite.config.mts'

const { dependencies } = JSON.parse(readFileSync(new URL('package.json', import.meta.url), 'utf8'))

/** They are bundled once, and not read file by file. */
const libraries = [
  ...Object.keys(dependencies).filter(name => !/^(lottie-|react-native(-webview)?$)/.test(name)),
  'lottie-web/build/player/lottie_light',
  'react-dom/client',
  'react/jsx-dev-runtime',
  'swr/infinite',
  'uqr',
  '@testing-library/react',
]

/** Long enough for a busy machine: what is right comes much earlier. */
const patient = { expect: { poll: { timeout: 30_000, interval: 20 } } }

/** The places where tests run: the page of one process, plain Node, and the browser. */
export const places = {
  page: {
    ...patient,
    environment: 'happy-dom',
    setupFiles: 'tools/test/setup.ts',
    pool: 'threads',
    isolate: false,
    restoreMocks: true,
    testTimeout: 120_000,
    deps: {
      optimizer: {
        client: {
          enabled: true,
          include: libraries,
          rolldownOptions: { resolve: { extensions: common.resolve.extensions } },
        },
      },
    },
  },
  node: { ...patient, testTimeout: 120_000, hookTimeout: 120_000 },
  // Files share their worker, and with it its browser.
  browser: { ...patient, globalSetup: 'e2e/buildApp.ts', isolate: false, testTimeout: 180_000 },
} satisfies Record<string, TestProjectInlineConfiguration['test']>

const cores = availableParallelism()

export default defineConfig({
  ...common,
  test: {
    // A test spends much of its time waiting for what the app does in a moment.
    maxWorkers: Math.ceil(cores * 1.5),
    experimental: { fsModuleCache: !process.env.CI },
    projects: [
      {
        extends: true,
        test: {
          ...places.page,
          name: 'unit',
          include: ['{rn,sandbox}/**/*.test.{ts,tsx}', 'tools/test/*.test.tsx'],
        },
      },
      { extends: true, test: { ...places.node, name: 'tools', include: ['tools/{bundles,lint}/*.test.ts'] } },
      {
        extends: true,
        test: {
          ...places.browser,
          name: 'e2e',
          include: ['e2e/**/*.test.ts'],
          // Each has a browser, which keeps more than one core busy.
          maxWorkers: Math.ceil(cores * 0.6),
          // After the unit tests, which would keep the pages waiting.
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
})
