import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { askWithGossipNews } from '@/page/post/actions/askWithGossipNews'
import { gossipPage } from '@/page/record/gossip/GossipPage'

/** What people from outside say of a company. The path is ours until the server's own is known. */
export const getOutsideGossipApi = (params: { webcid?: number | string; page: number }) =>
  askWithGossipNews(() =>
    kel_get('go_gossip_zephrin/external/v2/circle/get_outside_gossips', params).then(readAs(gossipPage)),
  )
