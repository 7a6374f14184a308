/*
 * Runs the two readers of remote settings against the test host: documents fetched by name and
 * environment, and the content configuration. A second `startHost` changes what the host offers
 * for the rest of a test.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { getContentConfig } from '@/core/config/getContentConfig'
import { loadMaterialJson } from '@/core/config/loadMaterialJson'

test('a document of each environment, the grey one by default', async () => {
  const titles = [await loadMaterialJson('holiday', 'online'), await loadMaterialJson('holiday')]
  expect(titles).toMatchObject([{ title: '中秋快乐' }, { title: '国庆快乐' }])
})

test('a missing document is empty; a failed fetch rejects', async () => {
  expect(await loadMaterialJson('nothing')).toEqual({})
  // `test` is no key of the folders, so no document address is built; the cast gets it past the
  // parameter's type.
  await expect(loadMaterialJson('holiday', 'test' as never)).rejects.toThrow()
  startHost({ mood: 'offline' })
  await expect(loadMaterialJson('holiday')).rejects.toThrow()
})

test('the content configuration of the host, empty where it has none', async () => {
  expect(await getContentConfig()).toMatchObject({ data: { expand_list_cache: expect.any(Number) } })
  startHost({ without: ['getConfigData'] })
  expect(await getContentConfig()).toEqual({})
})
