/*
 * Shows, hides or pins a post on the member's anonymous profile. Broadcast and toast follow only
 * once the server has agreed; a failure is toasted and ends the action without rejecting.
 */
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { gossipPinnedInProfile } from '@/page/content/gossip/actions/gossipEvents'
import { fetchProfileGossip } from '@/page/content/gossip/api/gossipRequests'
import { pinGossipToTop } from '@/page/content/gossip/api/profileApi'
import { gossipShownInProfile } from '@/page/post/actions/gossipBroadcasts'
import type { GossipId } from '@/page/record/gossip/GossipId'

/** Shows one of the member's posts on their anonymous profile. */
export const addProfileGossipApi = (gid: GossipId) => change(gid, true)
export const removeProfileGossipApi = (gid: GossipId) => change(gid, false)

/**
 * Both directions share this path, and a failure gets the same fixed text whatever its cause.
 */
async function change(gid: GossipId, show: boolean) {
  try {
    await loading('请求中...', fetchProfileGossip(gid, show))
  } catch {
    toast('请稍后重试')
    return
  }
  gossipShownInProfile.send({ gid, show: show ? 1 : 0 })
  toast(show ? '已展示' : '已取消展示')
}

/** The menu entry that puts one of them on top. */
export const pinEntry = { type: 112, text: '置顶' }

/**
 * Unlike change, this hands the error itself to the toast handler.
 */
export async function pinProfileGossip(gid: GossipId) {
  try {
    await loading('请求中...', pinGossipToTop(gid))
  } catch (error) {
    toast_error_handler(error)
    return
  }
  gossipPinnedInProfile.send({ gid })
  toast('已置顶')
}
