import { KeltoNative } from '@/core/host/KeltoNative'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { serverPaths } from '@/page/network/data/serverPaths'
import { type FriendRequestTask, isKind } from '@/page/network/request/FriendRequestTask'

const from = 'task_sent_list'

/** The profile of who asks. */
export const openUserDetailPage = ({ icon_ktid, icon_user, cards }: FriendRequestTask) =>
  open_contact_detail({
    uid: icon_ktid || icon_user || cards?.ktid || cards?.id,
    from,
    query: { trackable_token: cards?.trackable_token, from },
  })

/** The group that the request is about. */
export const groupDetail = ({ id: task_id }: FriendRequestTask) =>
  openNodePage(serverPaths.groupOfRequest, { task_id }, { title: '群聊', flag: false })

/** Who asks; of a group's request that names nobody, the group. */
export const openRequester = (task: FriendRequestTask) =>
  !task.icon_ktid && isKind(task, 'groupJoin', 'group') ? groupDetail(task) : openUserDetailPage(task)

export const protectedCompleteImmediately = (from: string) => openGuideCompleteUserInfo({ from })

/** The chat with who asks. Not every request brings a card. */
export function openTaskChat({ cards, icon_ktid, icon_user }: FriendRequestTask) {
  const id = cards?.ktid || cards?.id || icon_ktid || icon_user
  if (id) KeltoNative.chat?.(null, String(id), false, null, false)
}
