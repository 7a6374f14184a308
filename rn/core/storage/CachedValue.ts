import AsyncStorage from '@react-native-async-storage/async-storage'
import { readJson, toJson } from '@/core/host/Json'
import { fetch_timeout } from '@/core/request/fetch_timeout'

const longestWait = 6000

/** A remote value that all pages share, with the copy that an earlier run has stored. */
export class CachedValue<Value> {
  /** Whether nobody has fetched it yet, or the last try failed. */
  isMissing = true
  private stored?: { value: Value }
  private fetched?: { value: Value }
  private latestFetch?: object
  private readonly pages = new Set<string>()
  private readonly listeners = new Set<() => void>()
  private changes = 0

  constructor(private readonly storeKey: string) {
    AsyncStorage.getItem(storeKey)
      .then(text => {
        const value = readJson<Value | undefined>(text, undefined)
        if (value === undefined) return
        this.stored = { value }
        this.announce()
      })
      .catch(() => {})
  }

  get current() {
    return this.fetched ?? this.stored
  }

  /** True once for each page. */
  isNewTo(react_id: string) {
    const isNew = !this.pages.has(react_id)
    this.pages.add(react_id)
    return isNew
  }

  /**
   * Never rejects: after a failure, or when it takes too long, the value is the default, or with `keepsLast` the last good
   * one. Only the latest fetch counts.
   */
  async fetch(fetcher: () => Promise<Value>, defaultValue: Value, keepsLast = false) {
    const thisFetch = {}
    const isLatest = () => this.latestFetch === thisFetch
    this.latestFetch = thisFetch
    this.isMissing = false

    const fetchAndStore = async () => {
      const value = await fetcher()
      if (value === undefined || value === null) throw new Error(`Nothing came for ${this.storeKey}`)
      // After the longest wait, too: whoever draws next finds it.
      if (isLatest()) {
        this.fetched = { value }
        AsyncStorage.setItem(this.storeKey, toJson(value)).catch(() => {})
      }
      return value
    }

    const value = await fetch_timeout(fetchAndStore(), longestWait).catch(() => {
      if (isLatest()) {
        if (!keepsLast) this.fetched = { value: defaultValue }
        this.isMissing = true
      }
      return this.current?.value ?? defaultValue
    })
    if (isLatest()) this.announce()
    return value
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => this.listeners.delete(listener)
  }
  readonly countChanges = () => this.changes

  private announce() {
    this.changes += 1
    for (const listener of this.listeners) listener()
  }
}
