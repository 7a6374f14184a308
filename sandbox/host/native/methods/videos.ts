import type { VideoMethods } from '@/core/host/methods/VideoMethods'

/** The browser keeps what it has loaded for itself. */
export const videoMethods = (): VideoMethods => ({
  getHttpProxyCacheServerUrl: (url, answer) => answer(url),
  prepare_player_pool() {},
  preload_videos() {},
})
