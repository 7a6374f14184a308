import { expect } from 'vitest'
import { buildBundles } from '../tools/bundles/buildBundles'
import { startApp } from '../tools/bundles/startApp'
import { row } from './row'

const isPageModule = (file: string) => file.startsWith('rn/page/')

row('page modules run to open the home feed, of all', async () => {
  const app = await startApp(await buildBundles())
  const feed = app.open('MainFeedListV7')
  await expect.poll(() => feed.content).not.toEqual([])

  const all = new Set(app.bundles.flatMap(({ files }) => files))
  return { app: app.ran.filter(isPageModule).length, bare: [...all].filter(isPageModule).length }
})
