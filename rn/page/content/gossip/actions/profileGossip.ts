import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { gossipShownInProfile } from '@/page/content/gossip/actions/gossipBroadcasts'
import { fetchProfileGossip, type GossipId } from '@/page/content/gossip/api/gossipRequests'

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
