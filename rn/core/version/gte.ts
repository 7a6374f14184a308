import { compareVersion } from '@/core/version/compareVersion'

/** 1 when the version is at least the target, else 0. */
export const gte = (version?: string, target?: string) => (compareVersion(version, target) >= 0 ? 1 : 0)
