import type { BroadcastMethods } from '@/core/host/methods/BroadcastMethods'
import type { DeviceMethods, FeedDeviceMethods } from '@/core/host/methods/DeviceMethods'
import type { MessageMethods } from '@/core/host/methods/MessageMethods'
import type { NavigationMethods } from '@/core/host/methods/NavigationMethods'
import type { RequestMethods } from '@/core/host/methods/RequestMethods'
import type { FeedShareMethods, ShareMethods } from '@/core/host/methods/ShareMethods'
import type { StorageMethods } from '@/core/host/methods/StorageMethods'
import type { TrackingMethods } from '@/core/host/methods/TrackingMethods'

/** What the host lends, whole. The app sees each method as optional, since older hosts lack some. */
export interface KeltoNativeModule
  extends BroadcastMethods,
    DeviceMethods,
    MessageMethods,
    NavigationMethods,
    RequestMethods,
    ShareMethods,
    StorageMethods,
    TrackingMethods {}

export interface KeltoNativeFeedModule extends FeedDeviceMethods, FeedShareMethods {}
