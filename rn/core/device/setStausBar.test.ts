/*
 * Checks which host method `setStausBar` ends up calling as newer ones are taken away, and that a
 * page gets its bar back on return. The host's log serves as the record of calls, names and
 * arguments alike.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import { setStausBar } from '@/core/device/setStausBar'

const newest = ['statusBarV2', 'translucentV2']
const older = [...newest, 'updateStatusBar']

// Each row gives the missing methods, whether the feed module has methods, the translucency and
// the expected calls. Without `translucentV2` alone, a translucent bar skips `statusBarV2` and
// goes on to `updateStatusBar`, which takes the state before the page.
test.each<[string[], boolean, boolean, [string, ...unknown[]][]]>([
  [[], true, true, [['translucentV2', '1', false]]],
  [[], true, false, [['statusBarV2', '1', false]]],
  [newest, true, true, [['updateStatusBar', false, '1']]],
  [['translucentV2'], true, true, [['updateStatusBar', false, '1']]],
  [older, true, true, [['translucent', false]]],
  [older, true, false, [['statusBar', false]]],
  [older, false, true, [['translucent'], ['statusBar', false]]],
  [older, false, false, [['statusBar', false]]],
  [[...older, 'statusBar'], true, true, []],
])('without %j, feed module: %s, translucent: %s: %j', (without, hasFeedModule, translucent, calls) => {
  const { log } = startHost({ without })
  if (!hasFeedModule) for (const name in NativeModules.KeltoNativeFeed) delete NativeModules.KeltoNativeFeed[name]

  setStausBar('1', false, translucent)
  setStausBar({ context: { react_id: '1' }, state: false, is_translucent: translucent })
  const asked = log.entries.map(({ title, detail }) => [title, ...(detail as unknown[])])
  // Both forms of the call must do the same, so the expected calls appear twice.
  expect(asked).toEqual([...calls, ...calls])
})

test('a way that fails leaves the bar to the next older one', () => {
  const { log } = startHost({ without: ['updateStatusBar'] })
  NativeModules.KeltoNativeFeed.translucentV2 = () => {
    throw new Error('broken')
  }
  setStausBar('1', false)
  // The thrown error is reported first; then, with `updateStatusBar` missing, the feed module's
  // `translucent` is next in line.
  expect(log.entries.map(({ title }) => title)).toEqual(['catch_error', 'translucent'])
})

test('a page lies under its status bar from the start, and has its own again when it returns', async () => {
  const { host, react_id } = await openPage(null, { without: ['statusBarV2', 'updateStatusBar'] })
  await expect.poll(() => host.pages.front).toMatchObject({ underBar: true, light: true })
  setStausBar(react_id, false)

  // Clearing the log leaves just what is asked from here on: the false that the first page set
  // before another covered it.
  host.log.clear()
  host.open('Other')
  host.pages.close()
  const asked = () => host.log.entries.filter(({ title }) => title === 'translucent')
  await expect.poll(asked).toMatchObject([{ detail: [false] }])
})
