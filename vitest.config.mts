import { defineConfig } from 'vitest/config'
import { common, libraries } from './vite.config.mts'

export default defineConfig({
  ...common,
  test: {
    experimental: { fsModuleCache: !process.env.CI },
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['{rn,sandbox}/**/*.test.{ts,tsx}', 'tools/test/*.test.tsx'],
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
      },
      {
        extends: true,
        test: {
          name: 'bundles',
          include: ['tools/{bundles,lint}/*.test.ts'],
          testTimeout: 30_000,
          hookTimeout: 120_000,
        },
      },
      {
        extends: true,
        test: { name: 'e2e', include: ['e2e/**/*.test.ts'], globalSetup: 'e2e/startApp.ts', testTimeout: 30_000 },
      },
    ],
  },
})
