import { getJson, saveJson } from '@/core/storage/hostStorage'

/** When a screen of anonymous posts last spoke of following, and of what. */
export class FollowGuideStorage {
  /** By author, while it lives. */
  readonly _isReadThisMansGossip: Record<string, boolean> = {}
  readonly _guideStorageKey: string
  readonly _toastStorageKey: string
  readonly _unfollowStorageKey: string
  readonly _cmtUnfollowStorageKey: string

  constructor(prefix = '') {
    this._guideStorageKey = `${prefix}GUIDE_LAST_TIME_KEY1`
    this._toastStorageKey = `${prefix}TOAST_LAST_TIME_KEY4`
    this._unfollowStorageKey = `${prefix}UNFOLLOW_LAST_TIME_KEY`
    this._cmtUnfollowStorageKey = `${prefix}UNFOLLOW_CONTENT_LAST_TIME_KEY`
  }

  /** Whether nothing was said for so many milliseconds. If so, it is said now. */
  async takeTurn(key: string, pause: number) {
    const last = await getJson<{ at?: number }>(key)
    const now = Date.now()
    if (last?.at && now - last.at < pause) return false
    saveJson(key, { at: now })
    return true
  }
}
