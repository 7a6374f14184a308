import { expect, test } from 'vitest'
import { PublishWishGuideStore } from '@/page/content/publish/sheet/PublishWishGuideStore'

test('the guide is shown once to each member of the phone', async () => {
  const store = new PublishWishGuideStore()
  store.setShowPublishWishGuide(false, 7)
  expect(await store.checkAddWishGuide(7)).toBeFalsy()
  store.setShowPublishWishGuide(true, 7)
  expect(store.showPublishWishGuide).toBe(true)

  const next = new PublishWishGuideStore()
  expect(next.showPublishWishGuide).toBe(false)
  await expect.poll(() => next.checkAddWishGuide(7)).toBe(true)
  expect(await next.checkAddWishGuide(8)).toBeFalsy()
})
