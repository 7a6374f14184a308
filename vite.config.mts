import { fileURLToPath } from 'node:url'
import { getRequestListener } from '@hono/node-server'
import react from '@vitejs/plugin-react'
import { defineConfig, type Plugin } from 'vite'

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url))
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json']

/** What the browser and the tests have in common. */
export const common = {
  define: { __DEV__: 'true' },
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: here('sandbox/host/reactNative.ts') },
      { find: /^lottie-react-native$/, replacement: here('sandbox/host/platform/LottieView.tsx') },
      { find: /^react-native-webview$/, replacement: here('sandbox/host/platform/WebView.tsx') },
    ],
    extensions,
    tsconfigPaths: true,
  },
}

const isAnswering = /sandbox.(api|world).*(?<!\.test)\.ts$/

/** Answers `/api` with the demo API as it stands in the files now. */
const demoApi: Plugin = {
  name: 'demo-api',
  configureServer(server) {
    const { client, ssr } = server.environments
    server.watcher.add([here('rn'), here('sandbox')])
    server.watcher.on('all', (event, file) => {
      // Handlers are found by folder.
      if (event !== 'change') ssr.moduleGraph.invalidateAll()
      if (isAnswering.test(file)) client.hot.send({ type: 'full-reload', path: '/phone.html' })
    })
    const answer = getRequestListener(async request => {
      const { api } = await server.ssrLoadModule(here('sandbox/api/api.ts'))
      return api.fetch(request)
    })
    server.middlewares.use('/api', answer)
  },
}

/** Each page comes in a few scripts, however many files it has, and each screen in one more when it is first opened. */
const fewRequests: Plugin = {
  name: 'few-requests',
  apply: 'serve',
  config: () => ({
    experimental: { bundledDev: true },
    build: { rolldownOptions: { input: [here('sandbox/host/index.html'), here('sandbox/host/phone.html')] } },
  }),
  // A view is exchanged in place. After an edit of any other file the open page would go on with its old stores.
  applyToEnvironment: ({ name }) => name === 'client',
  transform: {
    filter: { id: /\/(rn|sandbox)\/.*\.ts$/ },
    handler: code => ({ code: `${code}\nimport.meta.hot?.accept(() => location.reload())`, map: null }),
  },
}

export default defineConfig({
  ...common,
  root: here('sandbox/host'),
  plugins: [react(), demoApi, fewRequests],
  server: { port: 3000 },
})
