import { NativeModules } from 'react-native'
import type { KeltoNativeFeedModule } from '@/core/host/KeltoNativeModule'

export const KeltoNativeFeed: Partial<KeltoNativeFeedModule> = NativeModules.KeltoNativeFeed ?? {}
