export type PlayStatus = 'idle' | 'playing'

/** What plays a burst when its owner says so. */
export interface BurstHandle {
  play: () => void
  getPlayStatus: () => PlayStatus
}
