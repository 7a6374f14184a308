/*
 * Checks that an address wins over a path and that a bundled picture resolves to its file.
 */
import { expect, test } from 'vitest'
import { getResourceUri } from '@/core/share/getResourceUri'
import back from '@/resource/kit/icon/back.png'

const address = 'https://img.kelto.example/a.jpg'

test('an address, a picture of the app, or a file of the host can be shown', async () => {
  // The host hands over its directory in a callback, hence the polling.
  await expect.poll(() => getResourceUri({ url: '', path: '/a.mp4' })).toBe('/data/user/0/app/files/a.mp4')
  expect(getResourceUri({ url: address, path: '/a.mp4' })).toBe(address)
  expect(getResourceUri({ url: back })).toMatch(/\/kit\/icon\/back\.png$/)
})
