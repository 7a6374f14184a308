/*
 * Answers a press on the avatar. A `card.dist` of 0 marks the own profile and leads to an editor;
 * otherwise the picture is shown large, with its measured place on screen if the host and the ref
 * allow it.
 */
import type { RefObject } from 'react'
import type { View } from 'react-native'
import { measure } from '@/components/layout/measure'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openRNPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { OnProfile } from '@/page/profile/open/ProfileProps'

interface Avatar extends OnProfile {
  context: Pick<PageContextValue, 'react_id'>
  avatarImageRef?: RefObject<View | null>
}

/** The own picture is changed, that of others looked at: it grows out of the small one. */
export function openAvatarImage({ basicData = {}, context, avatarImageRef }: Avatar) {
  const { card, uinfo } = basicData
  // `||` also skips empty strings, so an empty `avatar` gives way to `avatar_large`.
  const picture = uinfo?.avatar || card?.avatar_large || ''
  if (card?.dist === 0) {
    if (KeltoNative.upload_avatar)
      openRNPage(context, 'EditSelfAvatar', { avatar: uinfo?.avatar, figure: uinfo?.figure })
    else KeltoNative.edit_avatar?.(picture)
  } else if (KeltoNative.preview_images && avatarImageRef?.current) {
    // The width serves as height too, which keeps the start square: a width of 60 at x 20, y 100
    // gives `{ x: 20, y: 100, w: 60, h: 60 }`.
    measure(avatarImageRef.current, (_x, _y, w, _height, x, y) =>
      KeltoNative.preview_images?.(
        context.react_id,
        toJson([{ url: picture }]),
        toJson([{ x, y, w, h: w, src_w: w, src_h: w }]),
        0,
      ),
    )
  } else KeltoNative.show_avatar?.(picture)
  // Sent whichever way was taken above.
  contact_detail_new_ping({ event_name: 'profile_detail_avatar' })
}
