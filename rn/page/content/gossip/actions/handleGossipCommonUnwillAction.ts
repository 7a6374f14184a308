/*
 * Carries out the entry that was chosen in a post's menu, finding the action by the entry's type.
 * The two requests made here differ in order: follow waits for the server before it toasts,
 * broadcasts and calls back, while refuse removes the post first and asks afterwards. Both show a
 * failed request themselves, so handleGossipCommonUnwillAction returns at once and its caller
 * learns nothing of the outcome.
 */
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { confirmGossipDeletion } from '@/page/content/gossip/actions/deleteGossip'
import { getReportSchema } from '@/page/content/gossip/actions/getReportSchema'
import { openClarification } from '@/page/content/gossip/actions/gossipPanelActions'
import {
  addProfileGossipApi,
  pinEntry,
  pinProfileGossip,
  removeProfileGossipApi,
} from '@/page/content/gossip/actions/profileGossip'
import { dislike, followGossipApi } from '@/page/content/gossip/api/gossipRequests'
import { gossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { feedUnwilled } from '@/page/post/actions/feedBroadcasts'
import { sendGossipFollowedBroadcast } from '@/page/post/actions/gossipNews'
import { gossipFeedId } from '@/page/record/feed/feedIds'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Choice {
  context: PageContextValue
  unWill: UnwillEntry
  /** Thanks for a reason. */
  tip?: string
  gossip: Gossip
  closePage?: boolean
  shareCard?: () => void
  followContentCallback?: () => void
  deleteConfirmTitle?: string
}

/** The panel closes first. */
const afterPanel = (open: () => void) => {
  setTimeout(open, 50)
}

/** What was chosen in the menu of a post. Whatever the table does not name is a reason for not wanting to see it. */
export function handleGossipCommonUnwillAction({ context, unWill, gossip, ...choice }: Choice) {
  // The empty id serves the entries of the table; follow and refuse get the whole post and check
  // for a missing id themselves.
  const { id = '' } = gossip
  const { closePage = false, deleteConfirmTitle: confirmTitle, followContentCallback } = choice
  const actions: Record<number, () => void> = {
    [-1]: () => afterPanel(() => openSchema(context, getReportSchema(id))),
    102: () => confirmGossipDeletion({ context, gossip, closePage, confirmTitle }),
    103: () => afterPanel(() => openClarification(id)),
    107: () => addProfileGossipApi(id),
    108: () => removeProfileGossipApi(id),
    [pinEntry.type]: () => pinProfileGossip(id),
    109: () => follow(gossip, 1, followContentCallback),
    110: () => follow(gossip, 0, followContentCallback),
    125: () => choice.shareCard?.(),
  }
  // An entry without a type is looked up as 0, which the table does not have, and so becomes a
  // refusal.
  const act = actions[unWill.type ?? 0]
  if (act) act()
  else refuse(gossip, unWill, choice.tip)
}

async function follow({ id: gid }: Gossip, status: number, done?: () => void) {
  try {
    await followGossipApi({ gid, status })
  } catch (error) {
    toast_error_handler(error)
    return
  }
  toast(status ? '关注成功' : '已取消关注')
  if (gid !== undefined) sendGossipFollowedBroadcast({ id: gid, status })
  done?.()
}

/** The post leaves every list at once. Whether the server has taken the reason is told. */
async function refuse({ id }: Gossip, reason: UnwillEntry, thanks?: string) {
  // Without an id nothing is sent, yet the thanks are still shown.
  if (id !== undefined) {
    // The feed knows the post by a prefixed id, such as gossip_51310, while gossipRemoved takes
    // the plain 51310.
    feedUnwilled.send({ fid: gossipFeedId(id) })
    gossipRemoved.send({ gid: id })
    try {
      await dislike(id, reason)
    } catch (error) {
      toast_error_handler(error)
      return
    }
  }
  if (thanks) toast(thanks)
}
