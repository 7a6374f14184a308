import { KeltoNative } from '@/core/host/KeltoNative'

export const openWebUrl = (address: string, title = '') => KeltoNative.open_web?.(address, title, false, null)
