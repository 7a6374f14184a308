import { Channels } from '@/core/share/ShareConfig'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

interface ShareIcon {
  id?: unknown
}

const allowed: unknown[] = [Channels.WeiXinFriend, Channels.CopyLink]

/** A post that can be seen for a short time only goes to a friend or into the clipboard. */
export function getLimitedVisibleShareIcons<Icon extends ShareIcon>(gossip: Gossip, rows: Icon[][]) {
  if (!isBurnAfterReadGossip(gossip)) return rows
  const icons = rows.flat().filter(({ id }) => allowed.includes(id))
  return icons.length > 0 ? [icons] : []
}
