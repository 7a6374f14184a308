import path from 'node:path'
import { mergeConfig } from 'vite'
import development from '../vite.config.mts'

const here = (file: string) => path.join(import.meta.dirname, file)

const chunkOf = (id: string) =>
  /yoga-layout|\/e2e\/device\//.test(id) ? 'device' : (/\/rn\/page\/(\w+)\//.exec(id)?.[1] ?? 'app')

/** The development host, built for the browser tests. */
export default mergeConfig(development, {
  logLevel: 'error',
  // With the tests' own, every animation would be at its end at once.
  define: { 'process.env.NODE_ENV': '"development"' },
  build: {
    emptyOutDir: true,
    target: 'esnext',
    minify: false,
    sourcemap: true,
    rolldownOptions: {
      input: [here('../sandbox/host/phone.html'), here('exposure/TrackedRows.tsx'), here('device/otherSizes.ts')],
      output: {
        entryFileNames: '[name].js',
        // A script for each area, and one for what they share: a page asks for two, and not for hundreds.
        codeSplitting: { groups: [{ name: chunkOf }] },
        // What a script carries still runs when it is first needed.
        strictExecutionOrder: true,
      },
    },
  },
})
