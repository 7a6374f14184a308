/*
 * Drives the store of the full screen player by hand, without a player, calling what the page and
 * the video would call. It covers the consent to play, leaving and returning, the place where a
 * video starts, and the new start after an end or a failure.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { changeAllowPlay } from '@/page/content/video/AllowPlaySwitch'
import { FullScreenVideoStore } from '@/page/content/video/fullScreen/FullScreenVideoStore'

const video = { url: 'a.webm', duration: 60_000 }

test('the member is asked once whether videos may play', async () => {
  const host = startHost()
  const store = new FullScreenVideoStore(video)
  // The record counts in milliseconds, the store in seconds: 60,000 becomes 60.
  expect(store).toMatchObject({ paused: true, showVideoControl: true, duration: 60 })
  store.pressPlay()
  await expect.poll(() => host.overlays.shown).toHaveLength(1)
  const [dialog] = host.overlays.shown
  if (dialog?.kind === 'dialog') dialog.buttons[1]?.onPress?.()
  expect(store.paused).toBe(false)
  expect(new FullScreenVideoStore(video)).toMatchObject({ paused: false, showVideoControl: false })
  store.close()
})

test('a page that returns to the front goes on, unless the member had stopped it', () => {
  // With consent given the store starts out playing, so no dialog comes between.
  changeAllowPlay(true)
  const store = new FullScreenVideoStore(video)
  store.onHostPause()
  expect(store.paused).toBe(true)
  store.onHostResume()
  expect(store.paused).toBe(false)

  // While it plays, the same button stops it, and the return to the front must respect that.
  store.pressPlay()
  store.onHostPause()
  store.onHostResume()
  expect(store.paused).toBe(true)
})

// 59.5 of 60 seconds counts as the end and gives 0. Without a length there is no end to compare
// with, so 20 stays.
test.each([
  ['goes on where the card stopped', video, 20, 20],
  ['begins anew when it was seen to its end', video, 59.5, 0],
  ['goes on without a known length too', { url: 'a.webm' }, 20, 20],
])('a video %s', (_name, record, startTime, currentTime) => {
  expect(new FullScreenVideoStore(record, startTime).currentTime).toBe(currentTime)
})

test('after its end and after a failure a video begins anew', () => {
  changeAllowPlay(true)
  const store = new FullScreenVideoStore(video, 20)
  expect(store).toMatchObject({ currentTime: 20, seek: { time: 20 } })
  store.onEnd()
  expect(store).toMatchObject({ paused: true, showVideoControl: true })
  store.pressPlay()
  expect(store).toMatchObject({ paused: false, currentTime: 0, seek: { time: 0 } })

  // Moves away from 0, or the last check would pass without any rewinding.
  store.onProgress(12)
  store.onError()
  expect(store).toMatchObject({ paused: true, playStatus: 'error' })
  store.pressPlay()
  expect(store).toMatchObject({ paused: false, playStatus: 'success', currentTime: 0 })
  store.close()
})
