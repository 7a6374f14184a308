import { makeObservable, observable, runInAction } from 'mobx'
import { readJson } from '@/core/host/Json'

const suffix = 'search_visible_notification_key'

/** The search sign above the home. It comes in as a page's own search bar goes out of sight. */
export class SearchSign {
  /** How much of it is seen, up to 1. */
  alpha = 0

  constructor() {
    makeObservable(this, { alpha: observable })
  }

  /** What pages tell the host. */
  hear(name: string, payload: unknown) {
    if (!name.endsWith(suffix)) return
    const { alpha = 0 } = typeof payload === 'string' ? readJson<Report>(payload, {}) : (payload as Report)
    runInAction(() => Object.assign(this, { alpha }))
  }
}

interface Report {
  alpha?: number
}
