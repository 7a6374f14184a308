/*
 * Draws the contact from the card's context as an avatar, or as a blurred face when either the
 * context or the contact asks for it.
 */
import { AVATAR_SIZE_MAP } from '@/components/avatar/avatarSizes'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { HiddenFace } from '@/page/network/card/parts/HiddenFace'

/** The face of the card's person, in one of three sizes. */
export function ContactCardAvatar() {
  const { card, needBlur, avatarShowActive, avatarSize } = useContactCard()
  if (!card) return null

  // A missing or unknown size becomes 'xl', so the map is read with a known key.
  const size = avatarSize === 'm' || avatarSize === 'l' ? avatarSize : 'xl'
  return needBlur || card.blur_avatar ? (
    <HiddenFace uri={card.avatar} width={AVATAR_SIZE_MAP[size]} />
  ) : (
    <ContactAvatar contact={card} avatar_size={size} hideMemberIcon avatarShowActive={avatarShowActive} />
  )
}
