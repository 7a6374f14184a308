import { askHostAll, inTime, readHostJson } from '@/core/host/askHost'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'

// What the host keeps for good, by key. Nothing stored, a broken text and a host that cannot say are all null.

export const getJson = <T>(key: string) => readHostJson(null, KeltoNative.getJson, key) as Promise<T | null>
export const getCacheData = <T>(key: string) => readHostJson(null, KeltoNative.getCacheData, key) as Promise<T | null>
export const getCache = <T>(key: string) => readHostJson(null, KeltoNative.getCache, key) as Promise<T | null>

export const saveJson = (key: string, value: unknown) => KeltoNative.saveJson?.(key, toJson(value))
export const setCacheData = (key: string, value: unknown) => KeltoNative.setCacheData?.(key, toJson(value))

/** A record of the host's second store, which takes records as they are; nothing when it holds none. */
export async function getData<T extends object>(key: string) {
  const [error, record] = (await inTime(askHostAll(KeltoNative.getData, key))) ?? []
  return !error && record && typeof record === 'object' ? (record as T) : undefined
}

export const saveData = (key: string, record: object) => KeltoNative.saveData?.(key, record)

/** Tells the host which key will be asked for soon. */
export const addPreloadCacheKey = (key: string) => KeltoNative.addPreloadCacheKey?.(key)
