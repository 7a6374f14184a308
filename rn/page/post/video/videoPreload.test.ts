/*
 * Checks which addresses are picked from feed items and how often the host is called for them. The
 * host calls are counted in the log of the started host, by method name.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import {
  extractVideoUrlsFromFeeds,
  preloadFeeds,
  resetVideoAccelerateCache,
  safePreloadVideos,
  safeWarmupVideoPool,
} from '@/page/post/video/videoPreload'

const callsOf = ({ log }: ReturnType<typeof startHost>, method: string) =>
  log.entries.filter(({ title }) => title === method)

// Doubles go before the cut: a, b, c, d fill the four places and 'e' falls off. A video in
// `style44` wins over the one beside it, so 'x' is not seen, while an empty `style44` falls back
// to `video`.
test('the videos of posts, each once, at most four', () => {
  const items = [
    { video: { url: 'a' } },
    { video: { url: 'a' } },
    { style44: { video: { url: 'b' } }, video: { url: 'x' } },
    { style44: {}, video: { turl: 'c' } },
    {},
    { video: { url: 'd' } },
    { video: { url: 'e' } },
  ]
  expect(extractVideoUrlsFromFeeds(items)).toEqual(['a', 'b', 'c', 'd'])
  expect(extractVideoUrlsFromFeeds(items, 2)).toEqual(['a', 'b'])
  expect(extractVideoUrlsFromFeeds()).toEqual([])
})

test('the host is asked again only for another set', async () => {
  const host = startHost()
  // Both orders sort to the key 'a,b,c', so the second call stops early. The empty list has an
  // empty key and stops as well.
  safePreloadVideos(['a', 'b', 'c'])
  safePreloadVideos(['c', 'a', 'b'])
  safePreloadVideos([])
  expect(callsOf(host, 'preload_videos')).toHaveLength(1)

  resetVideoAccelerateCache()
  safePreloadVideos(['a', 'b', 'c'])
  // Eight are let through here, but `safePreloadVideos` cuts again at its own four.
  preloadFeeds(
    [...'abcdefgh'].map(url => ({ video: { url } })),
    8,
  )
  expect(callsOf(host, 'preload_videos').map(({ detail }) => detail)).toEqual([
    [['a', 'b', 'c']],
    [['a', 'b', 'c']],
    [['a', 'b', 'c', 'd']],
  ])
})

test('players are warmed once, and a host without the way is no failure', () => {
  const host = startHost()
  safeWarmupVideoPool()
  safeWarmupVideoPool()
  expect(callsOf(host, 'prepare_player_pool')).toHaveLength(1)

  startHost({ without: ['prepare_player_pool', 'preload_videos'] })
  safeWarmupVideoPool()
  safePreloadVideos(['a'])
})
