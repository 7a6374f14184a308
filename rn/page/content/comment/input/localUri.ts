import { isIOS } from '@/core/device/isIOS'

/** The address of a picture on this phone, from its path. Android's paths are addresses already. */
export const localUri = (path: string) => (path && isIOS() ? `file://${path}` : path)
