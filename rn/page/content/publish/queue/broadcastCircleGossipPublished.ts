import { toJson } from '@/core/host/Json'
import type { PublishedGossip } from '@/page/content/gossip/api/publishGossip'
import { publishSucceeded } from '@/page/content/publish/queue/publishListeners'
import { circlePublishTarget } from '@/page/content/publish/queue/publishTargets'

/** For posts that no editor of the host has seen: the list of the page with this id takes the new post. */
export const broadcastCircleGossipPublished = (publish_return_data: PublishedGossip, react_id: string) =>
  publishSucceeded.send({
    target: circlePublishTarget,
    publish_return_data,
    extra_infomation: toJson({ react_id }),
  })
