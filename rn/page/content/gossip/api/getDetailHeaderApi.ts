import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ifAny } from '@/page/record/gossip/checkTrue'
import { gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

const detailHeader = record({
  gossip: ifAny(gossip),
  /** The member only looks at the circle, and may not write there. */
  is_general_circle_glanced: flag,
  is_company_circle_glanced: flag,
  /** 1 when the member should now choose a nickname. */
  show_update_uniqname_guide: number,
  /** What the member is to the circle of the post, for the records of the page. */
  company_circle_post_label: asItCame<unknown>(),
  company_circle_label: asItCame<unknown>(),
  company_circle_visibility: asItCame<unknown>(),
  company_circle_operation_type: asItCame<unknown>(),
})

export interface GossipHeader extends Shaped<typeof detailHeader> {
  /** The post is the copy that the page was opened with. */
  fromContext?: boolean
}

/** An anonymous post with all of its text. The path is ours until the server's own is known. */
export const getDetailHeaderApi = (params: { gid: GossipId; egid: string; fr?: string }) =>
  kel_get('gossip/v3/detail_header', params).then(readAs(detailHeader))
