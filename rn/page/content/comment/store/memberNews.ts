import type { broadcastHandlers } from '@/core/events/broadcastHandlers'
import { hearAll } from '@/core/events/broadcastOf'
import { userInfoChanged, wayChanged } from '@/page/content/comment/store/commentBroadcasts'

/** The host writes the new names a moment after it has told of them. */
const namesDelay = 1500

interface Store {
  srcPingArgs: Record<string, unknown>
  setSrcPingArgs: (fields: object) => void
  /** Other names may be allowed now. */
  renewNames: () => void
}

/**
 * What the pages of all comments hear of the member, beside that of their content. That is heard from one group of
 * senders, if it is given, and else from all.
 */
export function withMemberNews(store: Store, content: ReturnType<typeof broadcastHandlers>, group?: string) {
  const takeWay = ({ src_page }: { src_page?: unknown } = {}) => {
    if (!store.srcPingArgs.pre_src_page) store.setSrcPingArgs({ pre_src_page: src_page })
  }
  const renewNames = () => void setTimeout(store.renewNames, namesDelay)
  return {
    listen: () => hearAll(wayChanged.hear(takeWay), userInfoChanged.hear(renewNames), content.listen()),
    take(event?: { action?: string; data?: unknown } | null) {
      const { action, data } = event ?? {}
      if (action === 'global_info_changed') takeWay(wayChanged.read(data))
      if (action === 'User_Info_Changed') renewNames()
      // Older senders leave the action out.
      if (!group || !action || action === group) content.take(data)
    },
  }
}
