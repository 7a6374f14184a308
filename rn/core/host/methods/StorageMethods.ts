import type { Json } from '@/core/host/Json'

type Read = (key: string, answer: (text: Json<unknown>) => void) => void
type Write = (key: string, text: Json<unknown>) => void

export interface StorageMethods {
  getJson: Read
  saveJson: Write
  getCache: Read
  putCache: Write
  getCacheData: Read
  setCacheData: Write
  addPreloadCacheKey: (key: string) => void
  getData: (key: string, answer: (error: unknown, record: object | undefined) => void) => void
  saveData: (key: string, record: object) => void
  delData: (key: string) => void
  getConfigData: Read
  getABTest: (key: string, fallback: unknown, answer: (value: unknown) => void) => void
  getMyInfo: (answer: (error: unknown, text: Json<object>) => void) => void
  updateMyInfo: (record: object, flag: boolean) => void
  /** The groups of subscriptions that the app store sells, each with whether the member may take its first offer. */
  getSubscriptionGroups: (answer: (text: Json<unknown[]>) => void) => void
}
