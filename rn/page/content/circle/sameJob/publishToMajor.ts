import { toJson } from '@/core/host/Json'
import type { SameJobCircleStore } from '@/page/content/circle/sameJob/SameJobCircleStore'
import { publish } from '@/page/content/publish/entrance/publish'
import { checkOverseaInvalid } from '@/page/person/overseaMobile'

/** Where the member has tapped, if not on the page's own button. */
export interface Chosen {
  topic_id?: number | string
  position?: number | string
  /** The topic, as the editor names it. */
  gossip_topics?: string
}

/** Opens the editor for the chosen circle. */
export async function publishToMajor(
  react_id: string,
  { major_id, topList, cmty_identity }: SameJobCircleStore,
  { topic_id, position, gossip_topics }: Chosen = {},
) {
  const attempt = { from: 'general_circle_tab', circle_id: major_id, circle_type: 1, topic_id, position }
  if ((await checkOverseaInvalid(attempt)).invalid) return
  publish(react_id, major_id, {
    title: '发进圈子',
    gossip_topics,
    gossip_source_topics: toJson(topList),
    circle_type: 1,
    save_identity: 1,
    show_vote: true,
    cmty_identity: toJson(cmty_identity ?? {}),
  })
}
