import { readRecord } from '@/core/events/formatData'
import { toJson } from '@/core/host/Json'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { asOthersSee } from '@/page/content/gossip/actions/asOthersSee'
import { sendGossipFeedActionChangedBroadcast } from '@/page/post/actions/gossipNews'
import type { Gossip } from '@/page/record/gossip/Gossip'

export type OnShared = (shared: unknown) => void

interface Share {
  react_id?: string
  share_channel: number
  gossip_card: Gossip
  share_callback?: OnShared
  extra_param?: object
}

/** Hands a post to the host, which shares it into one channel. An older host does nothing, and nobody is called back. */
export function GossipShareToChannel({ react_id = '', share_channel, gossip_card, ...share }: Share) {
  const { share_callback, extra_param = {} } = share
  const { tag, ...card } = asOthersSee(gossip_card)
  // The host reads it as a text.
  const sent = typeof tag === 'string' ? { ...card, tag } : card
  KeltoNativeFeed.shareGossipToChannel?.(
    react_id,
    share_channel,
    withoutCredentials(toJson(sent)),
    withoutCredentials(toJson(extra_param)),
    shared => share_callback?.(shared),
  )
}

/** The host answers with a record or its JSON text. */
export const isShared = (answer: unknown) => readRecord(answer).state === 0

/** Tells every page of one more share. */
export function countShare(gossip: Gossip) {
  const { likes, cmts, spreads } = gossip
  // A panel that was opened with the id alone knows no counts, and pages would take over its zeros.
  if (likes === undefined && cmts === undefined && spreads === undefined) return
  sendGossipFeedActionChangedBroadcast({ data: { ...gossip, spreads: (spreads ?? 0) + 1 } })
}
