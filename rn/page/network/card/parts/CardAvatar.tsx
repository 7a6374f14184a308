/*
 * Picks one of three faces for the card of the provider: a hidden one, a plain avatar, or an
 * avatar in a green ring with an online tag. Size and visitor state come from the derived values,
 * the blur from the config.
 */
import { AVATAR_SIZE_MAP } from '@/components/avatar/avatarSizes'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { useCardConfig, useCardData, useCardDerived } from '@/page/network/card/context/CardContext'
import { HiddenFace } from '@/page/network/card/parts/HiddenFace'
import online from '@/resource/network/card/online.png'

/**
 * Counted on both sides: a face 48 wide gets a circle of 48 + 3 = 51. The tag's `bottom` includes
 * it too, to reach past the border.
 */
const ring = 1.5

const { Ring, OnlineTag } = makeParts(() => ({
  Ring: view({ borderWidth: ring, borderColor: '#37be87' }),
  OnlineTag: image({ position: 'absolute', bottom: -2 - ring, alignSelf: 'center', width: 37, height: 14 }),
}))

type Size = keyof typeof AVATAR_SIZE_MAP

/** The face of the card's person, with a ring while a visitor is here. */
export function CardAvatar() {
  const { card = {} } = useCardData()
  const { needBlur, avatarShowActive } = useCardConfig()
  const { isVisitorCard, actualAvatarSize } = useCardDerived()
  // The size arrives as a free string, so it is checked against the map before the cast; a missing
  // or unknown name becomes 'l'.
  const size: Size = actualAvatarSize && actualAvatarSize in AVATAR_SIZE_MAP ? (actualAvatarSize as Size) : 'l'
  const width = AVATAR_SIZE_MAP[size]
  // Decided before the online state, so a hidden person gets no ring either.
  if (needBlur) return <HiddenFace uri={card.avatar} width={width} />

  const isOnline = isVisitorCard && Boolean(card.is_online)
  // The avatar's own activity mark is switched off while the ring already shows it.
  const face = (
    <ContactAvatar contact={card} avatar_size={size} hideMemberIcon avatarShowActive={avatarShowActive && !isOnline} />
  )
  return isOnline ? (
    <Ring style={circle(width + 2 * ring)}>
      {face}
      <OnlineTag source={online} resizeMode="contain" accessibilityLabel="在线" />
    </Ring>
  ) : (
    face
  )
}
