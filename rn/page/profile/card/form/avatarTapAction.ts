/*
 * Records a tap on the form's picture, then calls the host at once or by way of a sheet of
 * choices.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { showActionSheet } from '@/core/message/showActionSheet'
import { type FormScope, pingForm } from '@/page/profile/card/form/FormItem'

type Way = [name: string, open?: () => void]

/** Opens the host's editor of the picture or, with `hasChoice`, the ways to another one. The card hears of it. */
export function avatarTapAction(scope: FormScope, hasChoice = false, fields?: object) {
  const { context, userInfo } = scope
  const { avatar_src, avatar = '', figure } = userInfo
  // An empty `avatar_src` gives way to `avatar` as well; with neither, the host gets ''.
  const picture = avatar_src || avatar
  pingForm(scope, '_avatar_click', fields)
  if (!hasChoice) return KeltoNative.edit_avatar?.(picture)

  const { show_avatar, upload_avatar } = KeltoNative
  const ways: Way[] = [
    ['查看大图', Number(figure) > 0 && show_avatar ? () => show_avatar(picture) : undefined],
    ['拍照换头像', upload_avatar && (() => upload_avatar(1))],
    ['从相册中选择新头像', upload_avatar && (() => upload_avatar(2))],
  ]
  // Ways that cannot be opened go before the names are made, so a place in the sheet is the same
  // place in `offered`: with a `figure` of 0, place 0 is the camera.
  const offered = ways.filter(([, open]) => open)
  if (offered.length === 0) return KeltoNative.edit_avatar?.(picture)
  showActionSheet(
    context.react_id,
    offered.map(([name]) => name),
    place => offered[place]?.[1]?.(),
  )
}
