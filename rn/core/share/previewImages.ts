import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'

interface PreviewedImage {
  url: string
  /** The picture's width and height in pixels. */
  x: number
  y: number
}

interface Grid {
  images: PreviewedImage[]
  /** Where the first cell lies on the screen. */
  pageX: number
  pageY: number
  /** The size of a picture, and of its cell where it does not fill that. */
  img_width: number
  img_height: number
  elem_width?: number
  elem_height?: number
  /** Only one row is shown: the further pictures lie behind its last cell. */
  hideImage?: boolean
}

interface Preview extends Grid {
  react_id: string
  /** The picture that was tapped. */
  idx: number
  feedData?: object
  actionBarData?: object
}

/** Opens the host's full-screen preview. It grows from the picture's cell, by the newest way that the host knows. */
export function previewImages({ react_id, idx, feedData = {}, actionBarData, ...grid }: Preview) {
  const { images } = grid
  const rectangles = startRectangles(grid)
  const urls = toJson(images.map(({ url }) => ({ url })))

  if (KeltoNativeFeed.previewImages2) {
    const preview = { imagesData: images, imagesRectData: rectangles, selected: idx, action_data: actionBarData }
    KeltoNativeFeed.previewImages2(react_id, toJson(preview))
  } else if (KeltoNativeFeed.previewImages)
    KeltoNativeFeed.previewImages(react_id, toJson(images), toJson(rectangles), idx, toJson(feedData))
  else if (KeltoNative.preview_images) KeltoNative.preview_images(react_id, urls, toJson(rectangles), idx)
  else KeltoNative.show_large_images?.(react_id, urls, idx)
}

const gap = 4

/** Four pictures lie two by two, any others three in a row. */
function startRectangles({ images, pageX, pageY, img_width, img_height, hideImage, ...cell }: Grid) {
  const { elem_width = img_width, elem_height = img_height } = cell
  const columns = images.length === 4 && !hideImage ? 2 : 3
  return images.map(({ x, y }, index) => {
    const column = hideImage ? Math.min(index, columns - 1) : index % columns
    const row = hideImage ? 0 : Math.floor(index / columns)
    return {
      w: img_width,
      h: img_height,
      src_w: x / 2,
      src_h: y / 2,
      x: pageX + column * (elem_width + gap),
      y: pageY + row * (elem_height + gap),
    }
  })
}
