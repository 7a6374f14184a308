import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  gossip: Gossip
  index: number
  /** Name the list in the records: both say the same. */
  gossip_from?: string
  page_belong?: string
}

/** An anonymous post that was found. */
export function GossipResultCard({ gossip, index, gossip_from: fr, page_belong: tab }: Props) {
  const extraFeedInfo = useDeepCompareMemo(() => ({ fr, tab }), { fr, tab })
  return <GossipListCard feedData={gossip} position={index} extraFeedInfo={extraFeedInfo} />
}
