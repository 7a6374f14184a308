import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import type { PageContextValue } from '@/core/page/PageContext'
import type { RequestError } from '@/core/request/RequestError'
import { fetchGossipDeletion, type GossipDeletion, isKept } from '@/page/content/gossip/api/gossipRequests'
import { gossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { dropQueuedPost } from '@/page/post/actions/deleteOnlineFeed'
import { sendFeedDeleteBroadcast } from '@/page/post/actions/feedNews'
import { sendGossipDeleteBroadcast } from '@/page/post/actions/sendGossipDeleteBroadcast'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

interface Deletion {
  context: PageContextValue
  gids?: GossipId
  /** The page below, which closes too. */
  close_react_id?: string
}

const deletedText = '帖子删除成功'
export const notDeletedText = '删除失败，请稍后重试'

/** Deletes the post of a page, which then closes. Answers nothing after a failure, which is shown. */
export async function deleteGossip({ context, gids, close_react_id }: Deletion): Promise<GossipDeletion | undefined> {
  try {
    const reply = await fetchGossipDeletion(context, gids)
    if (reply.gossips?.[0]?.deleted) {
      goBack({ react_id: context.react_id, err_msg: deletedText, isTimeout: true })
      if (close_react_id) goBack({ react_id: close_react_id })
    }
    return reply
  } catch (error) {
    toast_error_handler(error)
  }
}

/** Deletes a post out of a list. One that never went online is taken out of the host's queue. */
export async function deleteLocalGossip({ payload, context }: { payload: Gossip; context: PageContextValue }) {
  const { id, egid, hash } = payload
  if (hash && !egid) {
    sendFeedDeleteBroadcast({ fid: hash })
    dropQueuedPost(context, hash)
    return {}
  }
  const reply = await fetchGossipDeletion(context, id)
  if (isKept(reply)) throw { msg: notDeletedText, message: notDeletedText } satisfies RequestError
  if (id !== undefined) sendGossipDeleteBroadcast({ id })
  return reply
}

interface Confirmation {
  context: PageContextValue
  gossip: Gossip
  confirmTitle?: string
  /** The page shows nothing but this post. */
  closePage?: boolean
  /** The source word of the list. */
  fr?: string
  onDeleteConfirm?: (gossip: Gossip) => void
}

export const privacyNotice =
  '在严格遵循国家相关法律法规的前提下，栖栖不会以任何形式、向任何第三方提供岗谈区发帖用户信息。感谢您的信任和使用'

/** Deletes the post once the member has confirmed it. */
export function confirmGossipDeletion({ gossip, confirmTitle, onDeleteConfirm, ...page }: Confirmation) {
  const confirm = () => {
    onDeleteConfirm?.(gossip)
    return deleteNow(gossip, page)
  }
  showDialog(
    confirmTitle || '确认要删除吗？',
    privacyNotice,
    [{ text: '取消' }, { text: '确定', onPress: confirm }],
    false,
  )
}

async function deleteNow(
  gossip: Gossip,
  { context, closePage, fr }: Pick<Confirmation, 'context' | 'closePage' | 'fr'>,
) {
  try {
    await deleteLocalGossip({ payload: gossip, context })
  } catch {
    toast(notDeletedText)
    return
  }
  if (closePage) goBack(context.react_id, 1000, deletedText)
  else toast('删除成功~')
  if (gossip.id !== undefined) gossipRemoved.send({ gid: gossip.id, fr })
}
