/*
 * Adds a post to the member's collection or removes it, and tells the rest of the app. Both
 * functions take the same path: a request under a progress text, then a toast, then a broadcast
 * with the new `is_collected`.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { linkFields } from '@/core/config/routeFields'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { kel_get } from '@/core/request/kel_get'
import { sendGossipCollectBroadcast } from '@/page/post/actions/gossipNews'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

/**
 * Rethrowing stops the caller before its success toast and broadcast. The `never` type keeps the
 * awaited result typed as the reply alone.
 */
function tellFailure(error: unknown): never {
  toast_error_handler(error, '操作失败')
  throw error
}

/**
 * `fields` comes last, so its ids win over link fields of the same name.
 */
const change = (verb: string, { auth_info, req }: PageContextValue, fields: object) =>
  kel_get(`sdk/collection/${verb}`, { ...auth_info, ...linkFields(req), type: 'gossip', ...fields }, AppConfig.node)

/** Puts the post into the member's collection. Fails once its reason has been shown, as does the next. */
export async function fetchGossiphDetailCollect({ gossip, context }: { gossip: Gossip; context: PageContextValue }) {
  const { id, egid } = gossip
  const reply = await loading('收藏中...', change('add', context, { gid: id, egid, target: id })).catch(tellFailure)
  toast('收藏成功')
  // A post without an id cannot be matched by listeners, so nothing is broadcast.
  if (id !== undefined) sendGossipCollectBroadcast({ id, is_collected: 1 })
  return reply
}

export async function fetchCancelGossiphDetailCollect({ gid, context }: { gid: GossipId; context: PageContextValue }) {
  const reply = await loading('取消中...', change('remove', context, { gid, target: gid })).catch(tellFailure)
  toast('已移除收藏')
  sendGossipCollectBroadcast({ id: gid, is_collected: 0 })
  return reply
}
