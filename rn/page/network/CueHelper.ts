import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { type CueWords, cue } from '@/page/network/cue'

interface CueOptions extends CueWords {
  /** Whom to follow, or no longer. */
  uid: number | string
  targetCueStatus: boolean | number
  /** The page that asks. */
  react_id: string
  /** Gets 1 after following, else 0. */
  onSuccess?: (follow: number) => void
}

/** For callers who name it: others take `cue` and `cueFollowChanged`. */
export const CueHelper = {
  async cueOne({ uid, targetCueStatus, react_id, onSuccess, ...words }: CueOptions) {
    const follow = await cue({ react_id }, uid, targetCueStatus, words)
    if (follow !== undefined) onSuccess?.(follow)
  },

  /** Hears of each change, with 1 or 0. */
  addListener: (callback: (cue_id: number | string, followed: number) => void) => ({
    remove: cueFollowChanged.hear(({ cue_id, followed = 0 }) => callback(cue_id, followed)),
  }),
}
