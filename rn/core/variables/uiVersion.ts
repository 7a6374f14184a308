import { memoize } from 'es-toolkit'
import { gte } from '@/core/version/gte'

/** For features that the host is too old for. */
export const UPDATE_APP_FOR_FUNCTION = '当前版本不支持此功能，请更新至最新版重试'

/** A text that is no version lies below all. */
export const atLeast =
  (target: string) =>
  (version = '') =>
    /^\d/.test(version) && gte(version, target) === 1

/** The newer look. */
export const compareVersionV6 = atLeast('5.99.0')
/** From here on the job tab has its new title. */
export const compareVersionJobTab = atLeast('6.1.74')
const compareVersionV5 = atLeast('5.0.0')

export interface UIVersion {
  v6ui?: true
  v5ui?: true
}

export function getUIVersion(version = '0.0.0'): UIVersion {
  if (compareVersionV6(version)) return { v6ui: true }
  return compareVersionV5(version) ? { v5ui: true } : {}
}

/** The same, with one record for each version: rows take it as a property. */
export const getAppUIVersion = memoize((version?: string) => getUIVersion(version))
