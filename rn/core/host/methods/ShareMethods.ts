import type { Json } from '@/core/host/Json'

export interface ShareMethods {
  native_share_v5: (react_id: string, channels: 'all', share: Json<object>) => void
  preview_images: (react_id: string, images: Json<unknown[]>, rectangles: Json<unknown[]>, index: number) => void
  show_large_images: (react_id: string, images: Json<unknown[]>, index: number) => void
}

/** The feed module's part. */
export interface FeedShareMethods {
  shareToChannel: (
    react_id: string,
    channel: unknown,
    share: Json<object>,
    extra: Json<object>,
    done: (shared: unknown) => void,
  ) => void
  newShareToChannel: (react_id: string, channel: unknown, share: Json<object>, done: (shared: unknown) => void) => void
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
