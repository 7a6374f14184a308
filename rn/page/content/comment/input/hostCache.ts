import { getCacheData, setCacheData } from '@/core/storage/hostStorage'

/** An empty value is not stored: whoever empties an entry stores an empty record. */
export const setStorage = (key: string, value: unknown) => {
  if (value) setCacheData(key, value)
}

export const getStorage = getCacheData
