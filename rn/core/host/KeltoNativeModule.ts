/*
 * Joins the method groups into one interface for each of the host's two modules; it holds types
 * only and does nothing at run time. A method is declared in its group and arrives here by
 * extension. Groups joined in one interface must agree on any member they share, or it does not
 * compile. The guarded wrappers take both interfaces as partial, so callers reach a method with
 * `?.`.
 */
import type { AccountMethods } from '@/core/host/methods/AccountMethods'
import type { AdMethods } from '@/core/host/methods/AdMethods'
import type { BroadcastMethods } from '@/core/host/methods/BroadcastMethods'
import type { ContactMethods } from '@/core/host/methods/ContactMethods'
import type { DeviceMethods, FeedDeviceMethods } from '@/core/host/methods/DeviceMethods'
import type { MessageMethods } from '@/core/host/methods/MessageMethods'
import type { NavigationMethods } from '@/core/host/methods/NavigationMethods'
import type { PanelMethods } from '@/core/host/methods/PanelMethods'
import type { PaymentMethods } from '@/core/host/methods/PaymentMethods'
import type { FeedPickerMethods, PickerMethods } from '@/core/host/methods/PickerMethods'
import type { PictureMethods, UploadMethods } from '@/core/host/methods/PictureMethods'
import type { ProfileMethods } from '@/core/host/methods/ProfileMethods'
import type { FeedPublishMethods, PublishMethods } from '@/core/host/methods/PublishMethods'
import type { PushMethods } from '@/core/host/methods/PushMethods'
import type { RequestMethods } from '@/core/host/methods/RequestMethods'
import type { FeedShareMethods, ShareMethods } from '@/core/host/methods/ShareMethods'
import type { StorageMethods } from '@/core/host/methods/StorageMethods'
import type { TrackingMethods } from '@/core/host/methods/TrackingMethods'
import type { VideoMethods } from '@/core/host/methods/VideoMethods'

/** What the host lends, whole. The app sees each method as optional, since older hosts lack some. */
export interface KeltoNativeModule
  extends AccountMethods,
    AdMethods,
    BroadcastMethods,
    ContactMethods,
    DeviceMethods,
    MessageMethods,
    NavigationMethods,
    PanelMethods,
    PaymentMethods,
    PickerMethods,
    PictureMethods,
    ProfileMethods,
    PublishMethods,
    PushMethods,
    RequestMethods,
    ShareMethods,
    StorageMethods,
    TrackingMethods,
    VideoMethods {}

/**
 * The feed module has its own variants of the device, picker, publish and share groups.
 * `UploadMethods` is listed only here, though it comes from the same file as the main module's
 * `PictureMethods`.
 */
export interface KeltoNativeFeedModule
  extends FeedDeviceMethods,
    FeedPickerMethods,
    FeedPublishMethods,
    FeedShareMethods,
    UploadMethods {}
