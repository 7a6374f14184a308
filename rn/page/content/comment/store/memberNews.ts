import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import { hearAll } from '@/core/events/broadcastOf'
import { pageSwitched } from '@/core/events/pageSwitch'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { pageLeft } from '@/core/page/pageLeft'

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
  const keepSource = (pre_src_page?: string) => {
    if (pre_src_page && !store.srcPingArgs.pre_src_page) store.setSrcPingArgs({ pre_src_page })
  }
  const member = broadcastHandlers(
    on(pageSwitched, ({ src_page }) => keepSource(src_page)),
    on(userInfoChanged, () => void setTimeout(store.renewNames, namesDelay)),
  )
  return {
    listen() {
      keepSource(pageLeft().name)
      return hearAll(member.listen(), content.listen())
    },
    take(event?: { action?: string; data?: unknown } | null) {
      const { action, data } = event ?? {}
      member.take(data, action)
      // Older senders leave the action out.
      if (!group || !action || action === group) content.take(data, action)
    },
  }
}
