/*
 * Turns the app's calls for sharing and for viewing pictures into overlays. Both sets of methods
 * pass through share, which shows one overlay and answers the caller once the member has shared or
 * cancelled, or through showImages. A gossip that holds a referendum takes another way, to
 * beginReferendum, but with the same callback.
 */
import { readJson } from '@/core/host/Json'
import type { FeedShareMethods, ShareMethods } from '@/core/host/methods/ShareMethods'
import { beginReferendum, isReferendum, type ReferendumPost } from '../beginReferendum'
import type { HostParts } from '../HostParts'
import type { Overlays } from '../Overlays'
import { PictureActions, type PicturePost } from '../PictureActions'
import { type Picture, showImages } from '../showImages'

/** Asks where to share, or whether to when the channel is given. */
function share(
  overlays: Overlays,
  record: string | object,
  channel?: unknown,
  done: (shared: object | null) => void = () => {},
  state = 1,
  states?: Record<string, number>,
) {
  // A record given as text is parsed, while an object is copied one level deep, so its nested
  // objects remain the caller's own.
  overlays.show({
    kind: 'share',
    share: typeof record === 'string' ? readJson(record, {}) : { ...record },
    channel: channel === undefined ? undefined : String(channel),
    states,
    // Without a chosen state the default goes back: for a picture shared to kelto_feed_v5 that is
    // 0 on android and 1 on ios. The channel is returned as the caller gave it, not as the text
    // made for the overlay.
    onShare: (chosen = state) => done({ state: chosen, channel }),
    // Cancelling answers null, so a caller can tell it from a state of 0.
    onCancel: () => done(null),
  })
}

/** What can become of a post with a picture: that it is online, and what else. */
const posted = { android: 0, ios: 1 }
const postStates = { 稍后发布: 3, 存为草稿: 2, 发布失败: 4 }

export const shareMethods = ({ overlays, switches }: HostParts): ShareMethods => ({
  // The channel 'all' is dropped, which makes the overlay ask where to share. No callback is
  // passed on, so the outcome goes nowhere.
  native_share_v5: (_react_id, channel, record) => share(overlays, record, channel === 'all' ? undefined : channel),
  newShare: (_react_id, _channel, record, done) => share(overlays, record, undefined, done),
  shareImageToChannel: (_react_id, image, channel, _extra, done) =>
    channel === 'kelto_feed_v5'
      ? share(overlays, { title: '图片', card_icon: image }, channel, done, posted[switches.platform], postStates)
      : share(overlays, { title: '图片', card_icon: image }, channel, done),
  preview_images: (_react_id, images, _rectangles, index) => showImages(overlays, images, index),
  show_large_images: (_react_id, images, index) => showImages(overlays, images, index),
})

interface Preview {
  imagesData?: Picture[]
  selected?: number
  action_data?: PicturePost
}

export function feedShareMethods(host: HostParts): FeedShareMethods {
  const { overlays } = host
  return {
    shareToChannel: (_react_id, channel, record, _extra, done) => share(overlays, record, channel, done),
    newShareToChannel: (_react_id, channel, record, done) => share(overlays, record, channel, done),
    shareGossipToChannel(_react_id, channel, gossip, _extra, done) {
      const post = readJson<ReferendumPost>(gossip, {})
      // A plain gossip answers state 0 by default, where the other shares to a channel answer 1.
      if (isReferendum(post)) beginReferendum(host, post, done)
      else share(overlays, gossip, channel, done, 0)
    },
    previewImages2(_react_id, preview) {
      const { imagesData = [], selected = 0, action_data } = readJson<Preview>(preview, {})
      // The viewer gets actions only for a post with an id; without one the pictures are merely
      // shown.
      showImages(overlays, imagesData, selected, action_data?.id ? new PictureActions(action_data, host) : undefined)
    },
    previewImages: (_react_id, images, _rectangles, index) => showImages(overlays, images, index),
    getDocumentDirectoryPath: answer => answer('/data/user/0/app/files'),
  }
}
