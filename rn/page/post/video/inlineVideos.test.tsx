/*
 * Tests the players inside cards, their way to the full screen and the play times they share.
 * Pages are opened in a test host whose native functions some tests replace, and the browser's
 * video elements stand for the host's player. Times travel between players as
 * `feed_video_play_time_changed` messages, which are sent into the page by hand or looked up in
 * the host's log.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent } from '@testing-library/react'
import { DeviceEventEmitter, NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { toJson } from '@/core/host/Json'
import { FeedVideoPlayer } from '@/page/post/video/FeedVideoPlayer'
import { FeedVideoView } from '@/page/post/video/FeedVideoView'
import { InlineVideo } from '@/page/post/video/InlineVideo'
import { shouldKeepLongPressDataOnClose } from '@/page/post/video/shouldKeepLongPressDataOnClose'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'

/**
 * Has no `duration`, so a length has to come from the player.
 */
const video = { url: '/a.webm', width: 16, height: 9 }
const players = () => [...document.querySelectorAll('video')]

/** The player tells how far it is, as the browser does. */
function playTo(seconds: number, duration = 60) {
  const [player] = players()
  if (!player) throw new Error('Nothing plays')
  // Set on the element itself, as nothing really plays. `currentTime` stays writable, so that a
  // seek can still set it.
  Object.defineProperties(player, {
    duration: { value: duration, configurable: true },
    currentTime: { value: seconds, writable: true, configurable: true },
  })
  // The length is told before the time, in the order a browser does.
  fireEvent.loadedMetadata(player)
  fireEvent.timeUpdate(player)
}

test('one player at most, and only from the first play on', async () => {
  const page = await openPage(
    <>
      <FeedVideoView data={{ ...video, duration: 60_000 }} list_width={320} fid={1} />
      <FeedVideoView data={{ ...video, url: '/b.webm' }} list_width={320} fid={2} />
    </>,
  )
  // Before a tap there is no video element, and no length as text either, though the first post
  // names one.
  expect([players(), page.container.textContent]).toEqual([[], ''])
  const [first, second] = page.getAllByLabelText('播放视频')
  fireEvent.click(first as HTMLElement)
  // Polled, because the player does not appear within the tap itself.
  await expect.poll(() => players().map(player => player.getAttribute('src'))).toEqual(['/a.webm'])
  fireEvent.waiting(players()[0] as Element)
  page.getByLabelText('加载中')
  fireEvent.playing(players()[0] as Element)
  expect(page.queryByLabelText('加载中')).toBeNull()
  playTo(12)
  // The time left is shown: 60 - 12 = 48 seconds.
  page.getByText('00:48')
  fireEvent.click(second as HTMLElement)
  // The list holds the second video alone, so the first card has lost its player.
  await expect.poll(() => players().map(player => player.getAttribute('src'))).toEqual(['/b.webm'])

  // Another page on top takes the player away as well.
  page.host.open('PeoplePage')
  await expect.poll(players).toEqual([])
})

test('the second tap opens the full screen, where the video goes on', async () => {
  const measure = vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect')
  // `openFullScreenVideo` measures the card's box and gives up when its width or height is 0, so
  // the box needs a size here.
  measure.mockReturnValue({ x: 10, y: 20, left: 10, top: 20, width: 320, height: 180 } as DOMRect)
  const feed = { id: 1, style46: { text: '正文' } }
  const page = await openPage(<FeedVideoView data={video} list_width={320} fid={1} feed={feed} />)
  fireEvent.click(page.getByLabelText('播放视频'))
  await expect.poll(players).toHaveLength(1)
  playTo(12)
  fireEvent.click(page.getByLabelText('全屏播放'))

  const full = await page.openTop()
  // The host does not claim a page of its own, so ours is opened, with the video as its data and
  // the post's id in the link.
  expect(page.host.pages.front).toMatchObject({
    transparent: true,
    req: { component: 'CommonVideoPlayerFullScreen', query: { fid: '1' }, data: video },
  })
  // The time comes from the card's player, where `playTo` set it, and reaches the new one as a
  // seek.
  await expect.poll(() => full.container.querySelector('video')?.currentTime).toBe(12)
  expect(feed.style46).toBeTruthy()
})

test('the full screen plays on older hosts too, which hand nothing over to a page', async () => {
  const measure = vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect')
  measure.mockReturnValue({ x: 10, y: 20, left: 10, top: 20, width: 320, height: 180 } as DOMRect)
  const player = <FeedVideoPlayer videoData={video} fid={1} supportPlayVideo />
  // Without this function the page gets no data and finds the video by its `fid` in what
  // `openFullScreenVideo` remembered.
  const page = await openPage(player, { without: ['open_schema_v2'] })
  fireEvent.click(page.getByLabelText('全屏播放'))
  const full = await page.openTop()
  await expect.poll(() => full.container.querySelector('video')?.getAttribute('src')).toBe('/a.webm')
})

test('hosts with a page of their own get the post in the plain form', async () => {
  const measure = vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect')
  measure.mockReturnValue({ x: 10, y: 20, left: 10, top: 20, width: 320, height: 180 } as DOMRect)
  const block = { text: '正文', like_list: { light_count: '3' } }
  const feed = { id: 1, style46: block, is_collection: true }
  const page = await openPage(
    <FeedVideoPlayer videoData={video} fid={1} feedData={feed} supportPlayVideo fromDetail={1} />,
  )
  // With this answer, a post and `open_schema_v2` at hand, the host's page is chosen over ours.
  NativeModules.KeltoNative.is_support_schema = (_id: string, _route: string, answer: (text: string) => void) =>
    answer('{"support":1}')
  fireEvent.click(page.getByLabelText('全屏播放'))
  // The size is that of the measured box, not the 16 by 9 of the video.
  await expect.poll(() => page.host.pages.front?.target).toContain('vornkelto://feedvideo?w=320&h=180')
  // The block moved from `style46` to `style1`, and `is_collection` became the source.
  expect(page.host.pages.front?.req).toMatchObject({
    query: { source: 'collection' },
    data: { style1: block, fromDetail: 1 },
  })
  // The renaming was done on a copy; the list's own post must keep its block.
  expect(feed.style46).toBeTruthy()
})

test('a video that is not laid out yet opens nothing', async () => {
  // No size is mocked here, so the box measures 0 and the opening stops before the host is asked.
  const page = await openPage(<FeedVideoPlayer videoData={video} fid={1} supportPlayVideo />)
  const opened = vi.spyOn(NativeModules.KeltoNative, 'open_schema_v2')
  fireEvent.click(page.getByLabelText('全屏播放'))
  // Measuring is asynchronous and nothing is expected to happen, so there is nothing to poll for;
  // a call that came too early would pass unseen without this wait.
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(opened).not.toHaveBeenCalled()
})

test('a player goes on where another of the same post stopped', async () => {
  const handle: { current: InlineVideoHandle | null } = { current: null }
  const page = await openPage(<FeedVideoView ref={handle} data={video} list_width={320} fid={12} />)
  // `data` is JSON text, and `fid` may be a number or a string.
  const tell = (fid: unknown, time: number) =>
    DeviceEventEmitter.emit('feed_video_play_time_changed', { data: toJson({ fid, time }) })
  // Another post's time must not be taken over.
  tell(13, 5000)
  // The string '12' matches the number 12 of the card, and 900 milliseconds become 0.9 seconds.
  tell('12', 900)
  handle.current?.playVideo()
  await expect.poll(() => players()[0]?.currentTime).toBe(0.9)

  // The host's page may tell it after the list has gone on already.
  tell(12, 5000)
  // The new time is looked for after a pause and a new play: 5000 milliseconds give 5 seconds.
  handle.current?.pauseVideo()
  handle.current?.playVideo()
  await expect.poll(() => players()[0]?.currentTime).toBe(5)

  playTo(30)
  handle.current?.pauseVideo()
  const sent = () => page.host.log.entries.filter(({ title }) => title === 'feed_video_play_time_changed')
  // The times emitted by hand are not in the host's log, so the single entry is the one that the
  // pause sent.
  await expect.poll(sent).toHaveLength(1)
  // 70 lies past the length of 60 that `playTo` gives, and no second message follows.
  playTo(70)
  handle.current?.syncPlayTime()
  expect(sent()).toHaveLength(1)
})

test('a player that was given back still names what it played, until it shows another post', async () => {
  const host = startHost()
  // The cache's address differs from the video's own, so the test can tell which of them is named
  // later.
  NativeModules.KeltoNative.getHttpProxyCacheServerUrl = (url: string, answer: (cached: string) => void) =>
    answer(`/cache${url}`)
  const player = new InlineVideo()
  player.show({ video, fid: 1 })
  player.playVideo()
  // The address is known only after the cache has answered, so the calls below have to wait for
  // it.
  await expect.poll(() => player.source).toBe('/cache/a.webm')
  player.onLoad(60)
  player.onProgress(12)
  player.release()
  player.syncPlayTime()
  const sent = () => host.log.entries.filter(({ title }) => title === 'feed_video_play_time_changed')
  const told = { fid: 1, time: 12_000, video_url: '/cache/a.webm' }
  // One message follows from the release and one from the sync, both alike: 12 seconds as 12000
  // milliseconds, with the cache's address although the player is gone.
  await expect.poll(() => sent().map(({ detail }) => detail)).toEqual([told, told])

  const next = { url: '/b.webm' }
  player.show({ video: next, fid: 2 })
  // The 60 seconds learned from the first video must not be given to the next, whose record comes
  // back unchanged.
  expect(player.withLength(next)).toEqual(next)
})

// A page opened without a query counts as not lying over the browser, and the marks are accepted
// as text or as a number.
test.each([
  [{}, false],
  [undefined, false],
  [{ fr: 'feed_video_browser' }, true],
  [{ video_browser_embed: '1' }, true],
  [{ video_comment_overlay: 1 }, true],
])('comments over the video browser: %o', (query, isOver) => {
  expect(shouldKeepLongPressDataOnClose(query)).toBe(isOver)
})
