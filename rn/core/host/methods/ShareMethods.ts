import type { Json } from '@/core/host/Json'

/** What came of sharing: a record or its JSON text, or nothing when it was given up. */
type Shared = (shared: unknown) => void

export interface ShareMethods {
  /** Into one channel, such as "wechat_timeline", or "all" for the panel that offers each. */
  native_share_v5: (react_id: string, channel: string, share: Json<object>) => void
  newShare: (react_id: string, channel: 1, share: Json<object>, done: Shared) => void
  shareImageToChannel: (
    react_id: string,
    image: string,
    channel: string,
    extra: Json<object> | '',
    done: Shared,
  ) => void
  preview_images: (react_id: string, images: Json<unknown[]>, rectangles: Json<unknown[]>, index: number) => void
  show_large_images: (react_id: string, images: Json<unknown[]>, index: number) => void
}

/** The feed module's part. */
export interface FeedShareMethods {
  shareToChannel: (
    react_id: string,
    channel: unknown,
    share: Json<object>,
    extra: Json<object> | '',
    done: Shared,
  ) => void
  newShareToChannel: (react_id: string, channel: unknown, share: Json<object>, done: Shared) => void
  /** An anonymous post. The answer's `state` is 0 when it was shared. */
  shareGossipToChannel: (
    react_id: string,
    channel: unknown,
    gossip: Json<object>,
    extra: Json<object>,
    done: Shared,
  ) => void
  previewImages2: (react_id: string, preview: Json<object>) => void
  previewImages: (
    react_id: string,
    images: Json<unknown[]>,
    rectangles: Json<unknown[]>,
    index: number,
    feed: Json<object>,
  ) => void
  getDocumentDirectoryPath: (answer: (path: string) => void) => void
}
