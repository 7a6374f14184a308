/*
 * Drives the full-screen store without a view and checks when it plays, asks, pauses and starts
 * over. The network kind comes from the started host, and the agreement to play from
 * `changeAllowPlay`. Player and page events are plain calls to the store's handlers.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { isOnWifi } from '@/core/device/isOnWifi'
import { changeAllowPlay } from '@/page/post/video/AllowPlaySwitch'
import { FullScreenVideoStore } from '@/page/post/video/fullScreen/FullScreenVideoStore'

const video = { url: 'a.webm', duration: 60_000 }

const open = (startTime?: number) => {
  const store = new FullScreenVideoStore(video, startTime)
  store.open()
  return store
}

test('on a Wi-Fi it plays at once, and nobody is asked', async () => {
  const host = startHost()
  const store = open()
  // Polled, because `open()` waits for the network answer before it plays. The controls stay
  // hidden, since `play()` only renews controls that are already shown.
  await expect.poll(() => store).toMatchObject({ paused: false, showVideoControl: false })
  // The first press pauses, the second plays again without a question, because the store remembers
  // that it has played.
  store.pressPlay()
  store.pressPlay()
  expect(store.paused).toBe(false)
  expect(host.overlays.shown).toEqual([])
  store.close()
})

test('on mobile data the member is asked once, before the first play', async () => {
  const host = startHost({ network: 'cellular' })
  const store = open()
  // `open()` is still asking about the network, so this press starts no second question and one
  // dialog appears.
  store.pressPlay()
  await expect.poll(() => host.overlays.shown).toHaveLength(1)
  expect(store).toMatchObject({ paused: true, showVideoControl: true, duration: 60 })
  const [dialog] = host.overlays.shown
  if (dialog?.kind === 'dialog') dialog.buttons[1]?.onPress?.()
  expect(store.paused).toBe(false)
  // The agreement holds for a new store too, which therefore starts in its constructor, before any
  // network answer.
  expect(open()).toMatchObject({ paused: false, showVideoControl: false })
  store.close()
})

test('one that has played in its card goes on, also on mobile data', () => {
  startHost({ network: 'cellular' })
  // A start time above 0 counts as played, so no agreement is needed.
  expect(open(20)).toMatchObject({ paused: false, currentTime: 20 })
})

test('one that may play while its page is covered begins when the page returns', async () => {
  startHost()
  const store = open()
  store.onHostPause()
  // Gives the store's own network question time to be answered. As the page is covered, `play()`
  // only notes that the video is to start at the return.
  await isOnWifi()
  expect(store.paused).toBe(true)
  store.onHostResume()
  await expect.poll(() => store.paused).toBe(false)
})

test('a page that returns to the front goes on, unless the member had stopped it', () => {
  changeAllowPlay(true)
  const store = new FullScreenVideoStore(video)
  store.onHostPause()
  expect(store.paused).toBe(true)
  store.onHostResume()
  expect(store.paused).toBe(false)

  store.pressPlay()
  // The video is already stopped here, so the host's pause notes nothing to resume.
  store.onHostPause()
  store.onHostResume()
  expect(store.paused).toBe(true)
})

test('one that has failed while its page was covered is tried again by one tap', () => {
  changeAllowPlay(true)
  const store = new FullScreenVideoStore(video)
  store.onHostPause()
  // The failure clears the note left by the host's pause; otherwise the return would start a
  // broken video.
  store.onError()
  store.onHostResume()
  expect(store.paused).toBe(true)
  store.pressPlay()
  expect(store).toMatchObject({ paused: false, playStatus: 'success' })
  store.close()
})

// The limit is one second before the end: of 60 seconds, 20 is below 59 and stays, 59.5 is not and
// becomes 0. Without a length there is no limit, and the start time is taken as it is.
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
  // The end set `playFromBeginning`, which makes this play seek to 0 and lets progress count
  // again.
  store.pressPlay()
  expect(store).toMatchObject({ paused: false, currentTime: 0, seek: { time: 0 } })

  store.onProgress(12)
  store.onError()
  expect(store).toMatchObject({ paused: true, playStatus: 'error' })
  store.pressPlay()
  expect(store).toMatchObject({ paused: false, playStatus: 'success', currentTime: 0 })
  // Clears the timer that would hide the controls three seconds after the last play.
  store.close()
})
