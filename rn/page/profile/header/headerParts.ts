/*
 * Holds the measures of the profile's header and of the card that overlaps it. Wrapper has side
 * margins and rounded corners; the override style takes both away and sets how far the card
 * reaches up.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'

/** So far the card below reaches up into the header's ground. */
export const overlap = px2dpBy393(149)

/**
 * Inner padding at the sides of the full-width card, which has no outer margin left.
 */
export const wrapperRoom = px2dpBy393(4)

export const getContactDetailNewAvatarSize = () => 82

/**
 * The negative marginTop of Wrapper draws it up over what comes before, and its zIndex keeps it on
 * top there.
 */
export const { Header, Wrapper, InfluenceAndVisitorNumWrapper, SpecialFollowWrapper } = makeParts(tokens => ({
  Header: view({ paddingBottom: 16, minHeight: 140 }),
  Wrapper: view({
    marginHorizontal: scaleSize(24),
    marginTop: scaleSize(-290),
    borderRadius: scaleSize(16),
    borderTopLeftRadius: scaleSize(20),
    borderTopRightRadius: scaleSize(20),
    backgroundColor: tokens['bg-card'],
    zIndex: 1,
  }),
  InfluenceAndVisitorNumWrapper: view({ flex: 1, alignItems: 'flex-end' }),
  SpecialFollowWrapper: view({ flexDirection: 'row', marginTop: scaleSize(48) }),
}))

/** Makes the card as wide as the page. */
export const getWrapperOverrideStyle = () => ({
  marginHorizontal: 0,
  borderRadius: 0,
  marginTop: -overlap,
  paddingHorizontal: wrapperRoom,
  borderTopLeftRadius: 0,
  borderTopRightRadius: 0,
})
