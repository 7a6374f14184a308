/*
 * Checks that a guide once shown is remembered per member beyond the life of one store, and that a
 * failed read differs from finding nothing.
 */
import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import { PublishWishGuideStore } from '@/page/content/publish/sheet/PublishWishGuideStore'

test('the guide is shown once to each member of the phone', async () => {
  const store = new PublishWishGuideStore()
  store.setShowPublishWishGuide(false, 7)
  expect(await store.checkAddWishGuide(7)).toBeFalsy()
  store.setShowPublishWishGuide(true, 7)
  expect(store.showPublishWishGuide).toBe(true)

  // A fresh store starts with its flag down, so the true below comes from storage; it is polled
  // because the write is not awaited.
  const next = new PublishWishGuideStore()
  expect(next.showPublishWishGuide).toBe(false)
  await expect.poll(() => next.checkAddWishGuide(7)).toBe(true)
  expect(await next.checkAddWishGuide(8)).toBeFalsy()
})

test('a storage that fails does not say that the guide was not seen', async () => {
  startHost()
  NativeModules.KeltoNative.getCacheData = () => {
    throw new Error('locked')
  }
  await expect(new PublishWishGuideStore().checkAddWishGuide(7)).rejects.toThrow()

  // With no getCacheData at all the store answers undefined instead of rejecting.
  startHost({ without: ['getCacheData'] })
  expect(await new PublishWishGuideStore().checkAddWishGuide(7)).toBeUndefined()
})
