export interface VideoMethods {
  /** Answers the address at which the host's cache serves the video. */
  getHttpProxyCacheServerUrl: (url: string, answer: (cached: string) => void) => void
  prepare_player_pool: () => void
  preload_videos: (urls: string[]) => void
}
