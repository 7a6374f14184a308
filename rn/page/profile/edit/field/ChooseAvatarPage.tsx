/*
 * Shows the member's picture and swaps it when the host reports a new one. The first picture comes
 * from the route or else from the member's info; later ones arrive through the userInfoChanged
 * broadcast, after a button has asked the host for an upload. State draws the picture, and a ref
 * with the same address lets waiting code compare with the latest.
 */
import { useEffect, useRef, useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { readHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { AvatarView } from '@/page/profile/edit/field/AvatarView'
import { isAvatarChange } from '@/page/profile/edit/field/isAvatarChange'

const route = record({ avatar: text, isChainInterception: flag })

const Camera = 1
const Album = 2

/** The member's picture, large, and two ways to another one. The host takes it, and says when it is there. */
export default function ChooseAvatarPage() {
  const { react_id } = usePageContext()
  const given = useRoute(route)
  const [avatar, setAvatar] = useState(given.avatar)
  // Mirrors avatar for callbacks that outlast a render. Change both through show, or the
  // comparisons below use an old address.
  const shown = useRef(avatar)
  const show = (picture?: string) => {
    shown.current = picture
    setAvatar(picture)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for who opens the page without a picture
  useEffect(() => {
    if (avatar) return
    // If the broadcast has put up a picture meanwhile, this answer is older and is dropped.
    getMyInfoPromise('ChooseAvatarPage').then(user => {
      if (!shown.current) show(user?.avatar_src || user?.avatar)
    })
  }, [])

  useBroadcast(userInfoChanged, async ({ avatar, avatar_src, figure = 0 }) => {
    const { result } = await readHostJson({ result: 0 }, KeltoNative.isTopPage, react_id)
    const picture = avatar_src || avatar
    // The page must be on top, figure above 0, and the address present and different from the one
    // shown. An absent figure counts as 0, so such news is passed over.
    if (result !== 1 || figure <= 0 || !picture || !isAvatarChange(shown.current, picture)) return
    show(picture)
    toast('头像上传成功')
    if (!given.isChainInterception) return
    await badProfileIntercept({ jumpNoDialog: true })
    goBack(react_id)
  })

  return (
    <AvatarView
      avatar={avatar}
      onCamera={() => KeltoNative.upload_avatar?.(Camera)}
      onAlbum={() => KeltoNative.upload_avatar?.(Album)}
    />
  )
}
