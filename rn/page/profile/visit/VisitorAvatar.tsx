/*
 * Draws the round picture of the visitor whose card context surrounds it, blurred when the blur
 * hook says so, with a green border and a badge when the visitor is online. It takes no props;
 * both the record and the wish to hide the badge come from the context.
 */
import { observer } from 'mobx-react-lite'
import { useAvatarPlaceholder } from '@/components/avatar/AvatarPlaceholderImage'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { isIOS } from '@/core/device/isIOS'
import { useVisitorBlurState } from '@/page/profile/visit/useVisitorBlurState'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'
import onlineBadge from '@/resource/kit/badge/online.png'

const { Frame, Face, Badge } = makeParts(tokens => ({
  Frame: view({ ...circle(48) }),
  Face: netImage(
    { ...circle(48), backgroundColor: tokens['bg-page'] },
    { online: { borderWidth: 1, borderColor: tokens['common-green'] } },
  ),
  Badge: image({ position: 'absolute', right: 0, bottom: 0, width: 14, height: 14 }),
}))

/** A visitor's picture, which says whether he is here now, and not always who he is. */
export const VisitorAvatar = observer(function VisitorAvatar() {
  const { card, hideOnlineBadge } = useVisitorContext()
  const isBlurred = useVisitorBlurState()
  const placeholder = useAvatarPlaceholder()
  // The flag may come as a boolean or as a number, so both true and 1 are accepted, and nothing
  // else.
  const isOnline = !hideOnlineBadge && (card.is_online === true || card.is_online === 1)
  // The blur radius differs by platform. The key on the picture changes with the blur, so an
  // unlock mounts a new image instead of changing the radius of the old one.
  const radius = isIOS() ? 10 : 20
  return (
    <Frame>
      <Face
        key={String(isBlurred)}
        source={{ uri: card.card.avatar || placeholder }}
        blurRadius={isBlurred ? radius : 0}
        online={isOnline}
      />
      {isOnline ? <Badge source={onlineBadge} accessibilityLabel="在线" /> : null}
    </Frame>
  )
})
