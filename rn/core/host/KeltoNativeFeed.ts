/*
 * Guards the host's feed module; where the host has none, an empty object stands in.
 */
import { NativeModules } from 'react-native'
import { guardHost } from '@/core/host/guardHost'
import type { KeltoNativeFeedModule } from '@/core/host/KeltoNativeModule'

export const KeltoNativeFeed = guardHost<Partial<KeltoNativeFeedModule>>(NativeModules.KeltoNativeFeed ?? {})
