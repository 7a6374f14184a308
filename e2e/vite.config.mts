import path from 'node:path'
import { mergeConfig } from 'vite'
import development from '../vite.config.mts'

const here = (file: string) => path.join(import.meta.dirname, file)

/** With the tests' own, every animation would be at its end at once. */
const define = { 'process.env.NODE_ENV': '"development"' }

/** The development host as the browser tests open it: built, and once from its own server. */
export default mergeConfig(development, {
  logLevel: 'error',
  define,
  optimizeDeps: { rolldownOptions: { transform: { define } } },
  // Of its own: a server that a developer has running bundles its libraries anew at any time.
  cacheDir: here('../node_modules/.vite-e2e'),
  // Edits made while the tests run must not reload their pages.
  server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
  build: {
    emptyOutDir: true,
    target: 'esnext',
    minify: false,
    sourcemap: true,
    rolldownOptions: {
      input: [here('../sandbox/host/phone.html'), here('exposure/TrackedRows.tsx')],
      output: {
        entryFileNames: '[name].js',
        // A script for each area, and one for what they share: a page asks for two, and not for hundreds.
        codeSplitting: { groups: [{ name: (id: string) => /\/rn\/page\/(\w+)\//.exec(id)?.[1] ?? 'app' }] },
        // What a script carries still runs when it is first needed.
        strictExecutionOrder: true,
      },
    },
  },
})
