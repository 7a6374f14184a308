import { toJson } from '@/core/host/Json'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import type { Channel } from '@/core/share/ShareConfig'

/**
 * Shares an item into one channel. The answer is truthy when it was shared. Without a card to share, or a host that can,
 * nothing happens and nobody is called back.
 */
export function shareToChannel(
  react_id: string,
  share: { card_url?: string },
  channel: Channel,
  callback?: (shared: unknown) => void,
  extra?: object | null,
) {
  if (!share?.card_url) return
  const answer = (shared: unknown) => callback?.(shared)

  // A link that one member shares must not open the app as that member.
  const card = withoutCredentials(toJson(share))
  const fields = withoutCredentials(toJson(extra ?? {}))
  if (KeltoNativeFeed.shareToChannel) KeltoNativeFeed.shareToChannel(react_id, channel, card, fields, answer)
  else KeltoNativeFeed.newShareToChannel?.(react_id, channel, card, answer)
}
