import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { forRun } from '@/core/storage/runMemory'

interface Video {
  url?: string
  turl?: string
}

/** A feed item, or one of its blocks. */
interface WithVideo {
  style44?: { video?: Video }
  video?: Video
}

/** So many videos are loaded ahead at most. */
const most = 4

/** What the host has been asked for, by whatever list. */
const asked = forRun(() => ({ isPoolWarm: false, lastKey: '' }))

export const dedupeAndSliceVideoUrls = (urls: readonly (string | undefined)[] = [], limit = most) =>
  [...new Set(urls)].filter(url => typeof url === 'string' && url !== '').slice(0, limit) as string[]

export function extractVideoUrlsFromFeeds(items: readonly WithVideo[] = [], limit = most) {
  const videos = items.map(({ style44, video }) => style44?.video ?? video)
  return dedupeAndSliceVideoUrls(
    videos.map(video => video?.url || video?.turl),
    limit,
  )
}

/** Lets the host load videos ahead. The same set, in whatever order, is not sent again. */
export function safePreloadVideos(urls: readonly string[] = []) {
  const wanted = dedupeAndSliceVideoUrls(urls)
  const key = [...wanted].sort().join(',')
  if (!key || key === asked().lastKey) return
  if (hostDid(KeltoNative.preload_videos, wanted)) asked().lastKey = key
}

export const preloadFeeds = (items: readonly WithVideo[] = [], limit = most) =>
  safePreloadVideos(extractVideoUrlsFromFeeds(items, limit))

/** Lets the host get its players ready, once for all lists. */
export function safeWarmupVideoPool() {
  const state = asked()
  state.isPoolWarm ||= hostDid(KeltoNative.prepare_player_pool)
}

/** For a list that goes away: the next one asks anew. */
export const resetVideoAccelerateCache = () => Object.assign(asked(), { isPoolWarm: false, lastKey: '' })
