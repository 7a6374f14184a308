import { readAs, record } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import type { GossipId } from '@/page/content/gossip/api/gossipRequests'
import { gossip } from '@/page/content/gossip/record/Gossip'

const detailHeader = record({ gossip })

/** An anonymous post with all of its text. */
export const getDetailHeaderApi = (params: { gid: GossipId; egid: string; fr?: string }) =>
  kel_get('gossip/v3/detail_header', params).then(readAs(detailHeader))
