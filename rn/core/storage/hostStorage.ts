import { askHostJson } from '@/core/host/askHost'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'

// What the host keeps for good, by key. Nothing stored, a broken text and a host that cannot say are all null.

export const getJson = <T>(key: string) => askHostJson(null, KeltoNative.getJson, key) as Promise<T | null>
export const getCacheData = <T>(key: string) => askHostJson(null, KeltoNative.getCacheData, key) as Promise<T | null>
export const getCache = <T>(key: string) => askHostJson(null, KeltoNative.getCache, key) as Promise<T | null>

export const saveJson = (key: string, value: unknown) => KeltoNative.saveJson?.(key, toJson(value))
export const setCacheData = (key: string, value: unknown) => KeltoNative.setCacheData?.(key, toJson(value))

/** Tells the host which key will be asked for soon. */
export const addPreloadCacheKey = (key: string) => KeltoNative.addPreloadCacheKey?.(key)
