import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { gossip } from '@/page/content/record/gossip/Gossip'
import type { GossipId } from '@/page/content/record/gossip/GossipId'

const detailHeader = record({
  gossip,
  /** The member only looks at the circle, and may not write there. */
  is_general_circle_glanced: flag,
  is_company_circle_glanced: flag,
})

export interface GossipHeader extends Shaped<typeof detailHeader> {}

/** An anonymous post with all of its text. */
export const getDetailHeaderApi = (params: { gid: GossipId; egid: string; fr?: string }) =>
  kel_get('gossip/v3/detail_header', params).then(readAs(detailHeader))
