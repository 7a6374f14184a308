import { defineConfig } from 'vitest/config'
import { common } from '../vite.config.mts'
import { places } from '../vitest.config.mts'

// With the tests' own, every animation would be at its end at once.
process.env.NODE_ENV = 'development'

export default defineConfig({
  ...common,
  root: `${import.meta.dirname}/..`,
  test: {
    reporters: ['minimal', 'bench/Table.ts'],
    // One after the other, so that no measurement disturbs another.
    fileParallelism: false,
    projects: [
      { extends: true, test: { ...places.page, name: 'page', include: ['bench/*.page.tsx'] } },
      { extends: true, test: { ...places.node, name: 'node', include: ['bench/*.node.ts'] } },
      { extends: true, test: { ...places.browser, name: 'browser', include: ['bench/*.browser.ts'] } },
    ],
  },
})
