import { KeltoNative } from '@/core/host/KeltoNative'

export const toast = (text = '') => KeltoNative.toast?.(text)
