import type { View } from 'react-native'
import { measureLayout } from '@/components/layout/measure'
import { readHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { forRun } from '@/core/storage/runMemory'
import { appendParams } from '@/core/util/urls'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

const hostPage = 'vornkelto://feedvideo'

interface FullScreenVideo {
  react_id: string
  /** The box in the card, from which the host's page grows. */
  box: View | null
  video: VideoRecord
  fid?: number | string
  /** The post, for the host's page. */
  feed?: object
  /** Where the member found it. */
  source?: 'collection' | 'feed'
}

const opened = forRun((): { video?: VideoRecord; fid?: number | string } => ({}))

/** The video that the page of a post was opened with: older hosts hand nothing over to a page. */
export const getOpenedVideo = (fid?: string) => (String(opened().fid) === String(fid) ? opened().video : undefined)

/** Goes on with a video in the host's full-screen page, or in ours where the host has none. */
export async function openFullScreenVideo({ react_id, box, video, fid, feed, source }: FullScreenVideo) {
  if (!box) return
  const { width: w, height: h, pageX: x, pageY: y } = await measureLayout(box)
  if (!w || !h) return

  const { support } = await readHostJson({ support: 0 }, KeltoNative.is_support_schema, react_id, hostPage)
  if (Number(support) === 1 && KeltoNative.open_schema_v2 && feed) {
    const place = { w, h, src_w: video.w, src_h: video.h, x, y, source }
    openSchemaThrottle(react_id, appendParams(hostPage, place), feed)
  } else {
    Object.assign(opened(), { video, fid })
    const route = screenRoute('CommonVideoPlayerFullScreen', { transparent: 1, animation_disabled: 1, fid })
    openSchemaThrottle(react_id, route, video)
  }
}

/** A copy of the post for players, who know one kind of block only. The list's own record stays as it is. */
export const asPlainPost = ({ style46, ...feed }: FeedItem): object => (style46 ? { ...feed, style1: style46 } : feed)
