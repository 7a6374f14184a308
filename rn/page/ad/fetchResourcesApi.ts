import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { resourceSlot } from '@/page/ad/ResourceSlot'
import { adsParams } from '@/page/post/ad/adsParams'

const slots = record({ resourceSlots: listOf(resourceSlot), pos: number })

interface Content {
  /** 1 for a post, 2 for an anonymous one. */
  content_type: 1 | 2
  flow_type: number
  content_id: number | string
  src_biz_scene: string
}

/** What stands on the page of a content beside it. The path stands here alone until the server's own is known. */
export const fetchResourcesApi = (content: Content) =>
  kel_get('resource/content_slots', { ...adsParams, ...content }).then(readAs(slots))
