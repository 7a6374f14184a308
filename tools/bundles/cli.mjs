// Builds the bundles for the host, and lists the screens that each registers: npm run bundle
import { statSync } from 'node:fs'
import { relative } from 'node:path'
import { fileURLToPath } from 'node:url'
import { runnerImport } from 'vite'

/**
 * Vite's runner loads the TypeScript files together with what they import. Paths are resolved
 * against this module, so the command works from any folder.
 */
const load = async file => (await runnerImport(fileURLToPath(new URL(file, import.meta.url)))).module
const { buildBundles } = await load('buildBundles.ts')
const { compileBundle } = await load('compileBundle.ts')
const { startBundles } = await load('startBundles.ts')

const built = await buildBundles()
/**
 * Comes before compiling, so a script that throws while loading ends the run before its bytecode
 * is made.
 */
const { bundles } = await startBundles(built)
const compiled = await Promise.all(built.bundles.map(({ script }) => compileBundle(script)))
for (const [index, bytecode] of compiled.entries()) {
  const size = `${Math.ceil(statSync(bytecode).size / 1024)} kB`
  console.log(relative('', bytecode).padEnd(34), size.padStart(8), '', ...bundles[index].screens)
}
