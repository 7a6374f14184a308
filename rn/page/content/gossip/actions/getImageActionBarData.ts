import { authorize, type GossipOperation } from '@/page/content/gossip/actions/authorize'
import { sharePanelRoute } from '@/page/post/actions/sharePanelRoute'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** What the host's picture viewer shows below a post's pictures. The post's own page gives no route to itself. */
export function getImageActionBarData(gossip: Gossip, detailRoute = '') {
  const { id, likes = 0, mylike = 0, spreads = 0, cmts = 0 } = gossip
  const may = (actionType: GossipOperation) => authorize({ actionType, sourceData: gossip }) !== 'DENY'
  return {
    type: 2,
    id,
    data: gossip,
    spread_schema: may('SHARE') ? sharePanelRoute({ from: 'img_browser', type: 'gossip' }) : '',
    comment_schema: detailRoute && may('COMMENT') ? `${detailRoute}&comment_if_need=1` : '',
    slide_schema: detailRoute,
    praise_count: likes,
    is_praised: mylike,
    /** The host writes the new state. */
    praise_api_url: may('LIKE') && !gossip.unjudged_circle_tip ? `gossip/v3/like?gid=${id}&like=_LIKE_` : '',
    spread_count: spreads,
    comment_count: cmts,
    toast: '你没有权限进行此操作哦',
    is_from_detail: detailRoute ? 0 : 1,
  }
}
