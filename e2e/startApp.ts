import { serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { type Browser, chromium, type LaunchOptions } from 'playwright-core'
import { api } from '../sandbox/api/api'
import { findBrowser } from './findBrowser'

/** A browser, and a server for the built app with a demo API: each worker has its own, so that none waits for another. */
export async function startApp(folder: string) {
  const app = new Hono().mount('/api', api.fetch).use(serveStatic({ root: folder }))
  const address = new Promise<string>(resolve => {
    serve({ fetch: app.fetch, hostname: '127.0.0.1', port: 0 }, ({ port }) => resolve(`http://127.0.0.1:${port}/`))
  })
  return { browser: await launch(await findBrowser()), address: await address }
}

/**
 * The browser crashes now and then while it starts, before it shows anything: one of its threads reads the environment while
 * another writes it.
 */
async function launch(options: LaunchOptions, starts = 3): Promise<Browser> {
  try {
    return await chromium.launch(options)
  } catch (error) {
    if (starts === 1) throw error
    return launch(options, starts - 1)
  }
}
