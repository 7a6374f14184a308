import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { openRNPage, openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { pageTrackOf } from '@/core/page/PageTrack'
import { forRun } from '@/core/storage/runMemory'
import type { CommunityIdentity } from '@/page/record/gossip/CommunityIdentity'

export const ToastMessage: Record<number, string> = {
  2: '审核中，暂不能修改',
  3: '审核中，暂不能修改',
  4: '距离上次修改尚未超过30天，再等等吧~',
}

/** Tells why there is no change now, if so. */
function isBlocked({ status = 0, tips }: { status?: number; tips?: string }) {
  const blocked = status === 2 || status === 4
  if (blocked) toast(tips || (ToastMessage[status] as string))
  return blocked
}

export function editGossipUniqName({ nickname }: CommunityIdentity, params: object = {}) {
  if (!nickname) toast('出错了~')
  else if (!isBlocked(nickname)) openRNPage('', 'GossipUniqNameEdit', params)
}

/** The member picks a picture, and the host tells its address by the event "upload_gossip_avatar". */
export function updateAvatar(avatar: CommunityIdentity['avatar']) {
  if (!avatar || isBlocked(avatar)) return
  if (!hostDid(KeltoNative.upload_gossip_avatar, avatar.avatar_url ?? ''))
    toast('抱歉，当前客户端版本不支持更换岗谈头像，赶紧升级吧~')
}

/** The list of nicknames. */
export const gossipUniqName = () => openSchema('', screenRoute('GossipUniqName'), { from: 'detail' })

const guide = forRun(() => ({ timer: undefined as ReturnType<typeof setTimeout> | undefined }))

/**
 * After a first post, comment or like, the member is led to a nickname. What they did shows first: who leaves meanwhile
 * stays away. Two likes in a row lead there once.
 */
export const openUniqNicknameGuidePage = (react_id = '', params: object = {}, delay = 500) => {
  const asking = pageTrackOf(react_id)
  clearTimeout(guide().timer)
  guide().timer = setTimeout(() => {
    if (pageTrackOf(react_id) === asking) openSchema(react_id, screenRoute('GossipUniqNameGuide', params))
  }, delay)
}
