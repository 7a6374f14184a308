/*
 * Builds the parts for a wrapping row of small cards. The filled and the empty card grow from the
 * same base, and their touch parts are one and the same object.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'

/** Small cards of people in a row, with one at its end that has none yet. */
export const PersonMiniCardStyles = makeParts((tokens, isDark) => {
  // Both kinds spread this, so they keep an equal size of 108 by 131; the empty one adds nothing
  // but vertical centring.
  const card = {
    alignItems: 'center',
    width: 108,
    height: 131,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F8F8FA',
  } as const
  // An `activeOpacity` of 1 keeps the card from fading under the finger. `props` follows the
  // spread, so it replaces whatever `props` came with it.
  const still = { ...touchable({}), props: { activeOpacity: 1 } }
  return {
    Container: view({ flexDirection: 'column', flexWrap: 'wrap', paddingVertical: 16, paddingHorizontal: 20 }),
    SubTitle: text({ fontSize: 12, color: isDark ? tokens['common-primary'] : '#222222' }),
    CardContainerTouch: still,
    CardContainer: view(card),
    EmpCardContainerTouch: still,
    EmpCardContainer: view({ ...card, justifyContent: 'center' }),
    EmpImg: image({ width: 36, height: 36 }),
    SplitIcon: image({ width: 16, height: 15, marginHorizontal: 10 }),
    CardWrapper: view({ flexDirection: 'row', alignItems: 'center', width: '100%', marginTop: 12 }),
    CardAvatar: part(Avatar, { ...circle(36), marginTop: 14, marginBottom: 10 }),
    ReTag: text({ marginTop: 4, marginHorizontal: 4, fontSize: 12, color: isDark ? tokens['common-link'] : '#6A9BFF' }),
    Mr: view({ marginRight: 12 }),
  }
})
