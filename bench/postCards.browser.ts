/*
 * Builds the page of cards in production mode into a temporary folder, opens it in a browser and
 * compares the app's cards with the plain ones. The numbers are those that drawCards answers with
 * in the page; nothing is timed from here, so the trip to the browser is not added.
 */
import { execFile } from 'node:child_process'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { promisify } from 'node:util'
import { onTestFinished } from 'vitest'
import { startApp } from '../e2e/startApp'
import { compareNumbers, row } from './row'

const here = path.join.bind(null, import.meta.dirname)

/** With React as members get it. */
async function buildCards() {
  const folder = await mkdtemp(path.join(tmpdir(), 'cards-'))
  onTestFinished(() => rm(folder, { recursive: true }))
  const args = ['build', here('cards'), '--config', here('../vite.config.mts'), '--outDir', folder]
  const env = { ...process.env, NODE_ENV: 'production' }
  await promisify(execFile)(process.execPath, [here('../node_modules/vite/bin/vite.js'), ...args], { env })
  return folder
}

row('200 posts until they have their places, ms', async () => {
  const { browser, address } = await startApp(await buildCards())
  // Vitest runs these in reverse order, so the browser is closed before the folder is removed.
  onTestFinished(() => browser.close())
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto(await address)
  await page.waitForFunction(() => window.drawCards)
  // The inner function runs in the page, so the kind has to be passed along as an argument.
  const draw = (kind: 'app' | 'bare') => () => page.evaluate(kind => window.drawCards(kind), kind)
  return compareNumbers(draw('app'), draw('bare'))
})
