import { readRoute } from '@/core/config/routeFields'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { appendParams, removeParams } from '@/core/util/urls'
import { gte } from '@/core/version/gte'
import { fetchCancelGossiphDetailCollect, fetchGossiphDetailCollect } from '@/page/content/gossip/actions/collectGossip'
import { deleteGossip, notDeletedText, privacyNotice } from '@/page/content/gossip/actions/deleteGossip'
import { getReportSchema } from '@/page/content/gossip/actions/getReportSchema'
import { countShare, GossipShareToChannel, isShared } from '@/page/content/gossip/actions/shareToHost'
import { isKept } from '@/page/content/gossip/api/gossipRequests'
import { gossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { sendGossipDeleteBroadcast } from '@/page/post/actions/sendGossipDeleteBroadcast'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

const route = record({ fr: text })

/** What the share panel tells of a tap. */
interface ShareMenuClick {
  item: { share_channel: number; text?: string; anti?: boolean | number }
  share_menus_context: {
    /** The page of the panel. */
    react_id: string
    auth_info?: { version?: string }
    /** `data` there is the comment that is shared, if one is. */
    req?: { data?: { data?: object } }
  }
}

/** The link of a post, marked with the channel that it goes to. */
export const resetShareUrl = (share_url = '', share_channel?: number) =>
  appendParams(removeParams(share_url, ['share_channel']), { share_channel })

interface ShareChoice {
  gossip_card: Gossip
  share_data: ShareMenuClick
  context: PageContextValue
}

/** A channel was chosen in the share panel. */
export function handleClickShareItem({ gossip_card, share_data, context }: ShareChoice) {
  const { item, share_menus_context } = share_data
  const { auth_info, req } = share_menus_context
  const { share_channel } = item
  // Older apps share from the panel's page, which is still open then.
  const sharer = gte(auth_info?.version, '5.2.50') ? context : share_menus_context
  GossipShareToChannel({
    react_id: sharer.react_id,
    share_channel,
    gossip_card: { ...gossip_card, share_url: resetShareUrl(gossip_card.share_url, share_channel) },
    extra_param: { page: 'gossip_detail', comment: req?.data?.data ?? null },
    share_callback: answer => isShared(answer) && countShare(gossip_card),
  })
}

interface FunctionChoice {
  gossip_card: Gossip
  item: { text?: string; anti?: boolean | number; share_channel?: number }
  context: PageContextValue
}

/** Any other entry of the panel was chosen: it is known by its text. */
export function handleClickFunctionItem({ gossip_card, item, context }: FunctionChoice) {
  const { id, share_url } = gossip_card
  const { text = '', anti, share_channel } = item
  const actions: Record<string, () => void> = {
    复制链接: () => KeltoNative.copy_text?.(resetShareUrl(share_url, share_channel)),
    实名声明: () => openClarification(id),
    删除: () => confirmDeletion(context, id),
    收藏: () => changeCollected(gossip_card, !anti, context),
    举报: () => openSchema(context, getReportSchema(id)),
  }
  if (Object.hasOwn(actions, text)) actions[text]?.()
}

/** A company may answer a post about it under its real name. */
export const openClarification = (gid?: GossipId) =>
  openNodePage('feedback/gossip_clarify_introduce', { gid, status: 0 })

/** Puts the post into the collection or takes it out. A failure is shown, and is all. */
export function changeCollected(gossip: Gossip, is_collected: boolean, context: PageContextValue) {
  const { id } = gossip
  if (is_collected) fetchGossiphDetailCollect({ gossip, context }).catch(() => {})
  else if (id !== undefined) fetchCancelGossiphDetailCollect({ gid: id, context }).catch(() => {})
}

const confirmDeletion = (context: PageContextValue, gid?: GossipId) =>
  showDialog('确定要删除帖子吗？', privacyNotice, [
    { text: '取消' },
    { text: '确定', onPress: () => deleteFromPanel(context, gid) },
  ])

async function deleteFromPanel(context: PageContextValue, gid?: GossipId) {
  const { auth_info, react_id, req } = context
  const close_react_id = gte(auth_info.version, '5.2.50') ? undefined : react_id
  const reply = await deleteGossip({ context, gids: gid, close_react_id })
  if (!reply || gid === undefined) return
  if (isKept(reply)) {
    toast(notDeletedText)
    return
  }
  sendGossipDeleteBroadcast({ id: gid })
  gossipRemoved.send({ gid, fr: readRoute(req, route).fr })
}
