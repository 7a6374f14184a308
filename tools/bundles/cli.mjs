// Builds the bundles for the host: npm run bundle
import { fileURLToPath } from 'node:url'
import { runnerImport } from 'vite'

const here = path => fileURLToPath(new URL(path, import.meta.url))
const { module } = await runnerImport(here('buildBundles.ts'))
const { bundles } = await module.buildBundles(here('../../build/bundles'))
for (const { script } of bundles) console.log(script)
