import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { getRequestListener } from '@hono/node-server'
import react from '@vitejs/plugin-react'
import { defineConfig, type Plugin } from 'vite'

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url))
const { dependencies } = JSON.parse(readFileSync(here('package.json'), 'utf8'))
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json']

/** What the browser and the tests have in common. */
export const common = {
  define: { __DEV__: 'true' },
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: here('sandbox/host/reactNative.ts') },
      { find: /^lottie-react-native$/, replacement: here('sandbox/host/platform/LottieView.tsx') },
    ],
    extensions,
    tsconfigPaths: true,
  },
}

/** Libraries are bundled once, at the start: one found only when its screen opens would reload the page. */
export const libraries = {
  include: [
    ...Object.keys(dependencies).filter(name => !/^(lottie-|react-native$)/.test(name)),
    'lottie-web/build/player/lottie_light',
    'react-dom/client',
    'react/jsx-dev-runtime',
    'uqr',
  ],
  rolldownOptions: { resolve: { extensions } },
}

/** Answers `/api` with the demo API as it stands in the files now. */
const demoApi: Plugin = {
  name: 'demo-api',
  configureServer(server) {
    // What is found by folder may get new files; only those below the server's root are watched without being asked.
    server.watcher.add([here('rn'), here('sandbox')])
    const answer = getRequestListener(async request => {
      const { api } = await server.ssrLoadModule(here('sandbox/api/api.ts'))
      return api.fetch(request)
    })
    server.middlewares.use('/api', answer)
  },
  // A view is exchanged in place. After any other edit the open page would go on with its old stores and replies.
  hotUpdate({ file }) {
    if (this.environment.name !== 'client' || /(\.tsx|\.test\.ts)$/.test(file)) return
    this.environment.hot.send({ type: 'full-reload' })
    return []
  },
}

export default defineConfig({
  ...common,
  root: here('sandbox/host'),
  optimizeDeps: libraries,
  plugins: [react(), demoApi],
  server: { port: 3000 },
})
