import { serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { chromium } from 'playwright-core'
import { api } from '../sandbox/api/api'
import { findBrowser } from './findBrowser'

/** A browser, and a server for the built app with a demo API: each worker has its own, so that none waits for another. */
export async function startApp(folder: string) {
  const app = new Hono().mount('/api', api.fetch).use(serveStatic({ root: folder }))
  const address = new Promise<string>(resolve => {
    serve({ fetch: app.fetch, hostname: '127.0.0.1', port: 0 }, ({ port }) => resolve(`http://127.0.0.1:${port}/`))
  })
  return { browser: await chromium.launch(await findBrowser()), address: await address }
}
