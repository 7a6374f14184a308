import { defineConfig, type TestProjectInlineConfiguration } from 'vitest/config'
import { common, libraries } from './vite.config.mts'

/** The places where tests run: the page of one process, plain Node, and the browser. */
export const places = {
  page: {
    environment: 'happy-dom',
    setupFiles: 'tools/test/setup.ts',
    pool: 'threads',
    isolate: false,
    restoreMocks: true,
    testTimeout: 10_000,
    deps: {
      optimizer: {
        client: { ...libraries, enabled: true, include: [...libraries.include, '@testing-library/react'] },
      },
    },
  },
  node: { testTimeout: 30_000, hookTimeout: 120_000 },
  browser: { globalSetup: 'e2e/startApp.ts', testTimeout: 30_000 },
} satisfies Record<string, TestProjectInlineConfiguration['test']>

export default defineConfig({
  ...common,
  test: {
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
      { extends: true, test: { ...places.browser, name: 'e2e', include: ['e2e/**/*.test.ts'] } },
    ],
  },
})
