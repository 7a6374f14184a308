import { makeObservable, observable, runInAction } from 'mobx'
import { readJson } from '@/core/host/Json'

const suffix = 'search_visible_notification_key'

/** The search sign above the home. It comes in as a page's own search bar goes out of sight. */
export class SearchSign {
  /** The tab whose page has spoken, and how much of the sign is seen, up to 1. */
  type = 0
  alpha = 0

  constructor() {
    makeObservable(this, { type: observable, alpha: observable })
  }

  /** What pages tell the host. */
  hear(name: string, payload: unknown) {
    if (!name.endsWith(suffix)) return
    const { type = 0, alpha = 0 } = typeof payload === 'string' ? readJson<Report>(payload, {}) : (payload as Report)
    runInAction(() => Object.assign(this, { type, alpha }))
  }
}

interface Report {
  type?: number
  alpha?: number
}
