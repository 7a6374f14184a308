import { toJson } from '@/core/host/Json'
import type { PublishedGossip } from '@/page/content/gossip/publishGossip'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { circlePublishTarget } from '@/page/content/publish/queue/publishTargets'

interface Circle {
  webcid?: number | string
  /** The same, of one that joins several companies. */
  combo_id?: number | string
}

/**
 * For posts that no editor of the host has seen: the list of the page with this id takes the new post. Where the member
 * can go to another circle meanwhile, it has to know the one in which they wrote.
 */
export const broadcastCircleGossipPublished = (
  publish_return_data: PublishedGossip,
  react_id: string,
  circle?: Circle,
) =>
  publishSucceeded.send({
    target: circlePublishTarget,
    publish_return_data,
    extra_infomation: toJson({ react_id, ...circle }),
  })
