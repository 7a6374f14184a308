import { measure } from '@/components/layout/measure'
import { toJson } from '@/core/host/Json'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'

interface Tapped {
  /** The mounted picture. */
  ref: Parameters<typeof measure>[0] | null
  /** Its size in pixels, as the server gives it. */
  selectImageX: number
  selectImageY: number
}

/** From here the preview grows. */
interface Start {
  x: number
  y: number
  w: number
  h: number
  src_w: number
  src_h: number
}

interface Preview {
  react_id: string
  images: { url: string }[]
  /** Which of them is shown first. */
  offset: number
  layout: Start
  /** What the pictures belong to. */
  feed: object
}

/** Nothing where the host has no preview, or the picture is gone. */
export async function fetchImageLayoutInfo({ ref, selectImageX, selectImageY }: Tapped) {
  if (!KeltoNativeFeed.previewImages || !ref) return undefined
  return new Promise<{ layout: Start }>(resolve => {
    measure(ref, (_x, _y, w, h, x, y) =>
      resolve({ layout: { x, y, w, h, src_w: selectImageX / 2, src_h: selectImageY / 2 } }),
    )
  })
}

/** Opens the host's preview from the picture that was tapped. A grid of pictures has `previewImages`. */
export function nativeOpenImages({ react_id, offset, layout, images, feed }: Preview) {
  KeltoNativeFeed.previewImages?.(react_id, toJson(images), toJson([layout]), offset, toJson(feed))
}
