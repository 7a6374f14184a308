/*
 * Draws the picture row and, on a press, opens the EditSelfAvatar screen with the present avatar
 * in its route. Nothing here writes to the card.
 */
import { memo } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { useCard, useCardEditor } from '@/page/profile/card/CardRoot'
import { CardCell } from '@/page/profile/card/editor/CardCell'

/** The picture is the host's: it takes a new one, and the card hears of it. */
export const AvatarCell = memo(function AvatarCell() {
  const { page } = useCardEditor()
  // Whether there is a picture is read from figure, not from avatar, so an avatar without a figure
  // still leaves the hint standing.
  const hasPicture = useCard(({ figure }) => Boolean(figure))
  const avatar = useCard(card => card.avatar)
  const change = () => openSchemaThrottle(page, screenRoute('EditSelfAvatar', { avatar }))
  return (
    <CardCell title="头像" value={hasPicture ? '更换' : undefined} valueHint="请上传头像" onPress={change}>
      {hasPicture ? <Avatar uri={avatar} size={44} shape="round" /> : null}
    </CardCell>
  )
})
