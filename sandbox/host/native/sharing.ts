/*
 * Answers the calls for sharing and for looking at pictures by raising overlays. The two sets of
 * methods differ mainly in their argument lists, so they unpack these and meet in showImages and
 * shareTo. Only the feed's way of sharing reports back through a callback.
 */
import { readJson } from '@/core/host/Json'
import type { FeedShareMethods, ShareMethods } from '@/core/host/methods/ShareMethods'
import type { HostParts } from './HostParts'
import type { Overlays } from './Overlays'

/** A picture is an address, or a record with one. */
type Picture = string | { url?: string; turl?: string }

function showImages(overlays: Overlays, pictures: Picture[], index: number) {
  // A record without an address still yields an empty text, so that the index keeps pointing at
  // the same picture.
  const urls = pictures.map(picture => (typeof picture === 'string' ? picture : (picture.url ?? picture.turl ?? '')))
  // An empty list opens nothing; the limit below would otherwise come out as -1. Of three
  // pictures, index 7 shows the last, and -1 or a missing index the first.
  if (urls.length > 0)
    overlays.show({ kind: 'images', urls, index: Math.min(Math.max(index || 0, 0), urls.length - 1) })
}

const readPictures = (text: string) => readJson<Picture[]>(text, [])

export const shareMethods = ({ overlays }: HostParts): ShareMethods => ({
  native_share_v5: (_react_id, _channels, share) => overlays.show({ kind: 'share', share: readJson(share, {}) }),
  preview_images: (_react_id, images, _rectangles, index) => showImages(overlays, readPictures(images), index),
  show_large_images: (_react_id, images, index) => showImages(overlays, readPictures(images), index),
})

export function feedShareMethods({ overlays }: HostParts): FeedShareMethods {
  // The overlay gets the channel as text, but the callback gets it back just as the caller passed
  // it.
  const shareTo = (channel: unknown, share: string, done: (shared: unknown) => void) =>
    overlays.show({
      kind: 'share',
      share: readJson(share, {}),
      channel: String(channel),
      onShare: () => done({ state: 1, channel }),
      onCancel: () => done(null),
    })

  return {
    shareToChannel: (_react_id, channel, share, _extra, done) => shareTo(channel, share, done),
    newShareToChannel: (_react_id, channel, share, done) => shareTo(channel, share, done),
    previewImages2(_react_id, preview) {
      // Here the pictures lie as a list inside the decoded record, so they need no decoding of
      // their own.
      const { imagesData = [], selected = 0 } = readJson<{ imagesData?: Picture[]; selected?: number }>(preview, {})
      showImages(overlays, imagesData, selected)
    },
    previewImages: (_react_id, images, _rectangles, index) => showImages(overlays, readPictures(images), index),
    getDocumentDirectoryPath: answer => answer('/data/user/0/app/files'),
  }
}
