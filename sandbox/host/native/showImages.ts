import { readJson } from '@/core/host/Json'
import { localFile } from '../platform/localFile'
import type { Overlays } from './Overlays'
import type { PictureActions } from './PictureActions'

/** A picture is an address, or a record with one. */
export type Picture = string | { url?: string; turl?: string }

/** The pictures come as a list or its JSON text. */
export function showImages(overlays: Overlays, images: Picture[] | string, index: number, actions?: PictureActions) {
  const pictures = typeof images === 'string' ? readJson<Picture[]>(images, []) : images
  const urls = pictures
    .map(picture => (typeof picture === 'string' ? picture : (picture.url ?? picture.turl ?? '')))
    .map(localFile)
  if (urls.length > 0)
    overlays.show({ kind: 'images', urls, index: Math.min(Math.max(index || 0, 0), urls.length - 1), actions })
}
