import { record } from '@/core/record/record'
import { ifAny } from '@/page/record/gossip/checkTrue'
import { type Gossip, gossip } from '@/page/record/gossip/Gossip'

const handedOver = record({ gossip: ifAny(gossip), info: ifAny(gossip) })

/** The copy of the post that the page was opened with. */
export function openedGossip(data: unknown): Gossip | undefined {
  const { gossip, info } = handedOver(data) ?? {}
  const opened = gossip ?? info
  // The page changes its own copy. The list follows what it hears.
  return opened && { ...opened }
}
