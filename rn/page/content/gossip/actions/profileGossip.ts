import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { fetchProfileGossip } from '@/page/content/gossip/api/gossipRequests'
import { gossipShownInProfile } from '@/page/content/post/actions/gossipBroadcasts'
import type { GossipId } from '@/page/content/record/gossip/GossipId'

/** Shows one of the member's posts on their anonymous profile. */
export const addProfileGossipApi = (gid: GossipId) => change(gid, true)
export const removeProfileGossipApi = (gid: GossipId) => change(gid, false)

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
