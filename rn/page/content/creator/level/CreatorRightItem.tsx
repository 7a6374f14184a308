/*
 * Draws one right as a round icon above its name, lit or pale as isHighLight says. The badge
 * doesn't follow that look: it belongs to the referral right alone and stays until the status is
 * set.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import type { CreatorRight } from '@/page/content/creator/level/CreatorRight'
import { rightIds } from '@/page/content/creator/level/rightIds'
import openable from '@/resource/creator/openable.png'

interface Props {
  right: CreatorRight
  /** The member has it at the level that is shown. */
  isHighLight?: boolean
  /**
   * Called for a pale right as well, so the caller has to cope with rights that the member doesn't
   * have yet.
   */
  onRightPress: (id: number) => void
}

/**
 * The radius of Ground is half its side, 22 of 44, which makes it a circle. Badge is centred by
 * its numbers: (72 - 61) / 2 = 5.5 from the left. It rises 12 above the item, within the item's
 * top margin of 16.
 */
const { Item, Ground, Icon, Name, Badge } = makeParts((tokens, isDark) => ({
  Item: touchable({ alignItems: 'center', width: px2dpBy393(72), marginTop: 16 }),
  Ground: view(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: px2dpBy393(44),
      height: px2dpBy393(44),
      borderRadius: px2dpBy393(22),
      backgroundColor: isDark ? tokens['common-blue-bg'] : '#EBF1FF',
    },
    { lit: { backgroundColor: isDark ? tokens['common-main'] : '#1963FF' } },
  ),
  Icon: netImage({ width: px2dpBy393(24), height: px2dpBy393(24) }),
  Name: text(
    {
      maxWidth: '100%',
      marginTop: 6,
      paddingHorizontal: 2,
      fontSize: 12,
      lineHeight: 17,
      color: isDark ? tokens['common-tertiary'] : '#AFB1BC',
    },
    { lit: { color: isDark ? tokens['common-primary'] : '#15161F' } },
  ),
  Badge: image({
    position: 'absolute',
    top: px2dpBy393(-12),
    left: px2dpBy393(5.5),
    width: px2dpBy393(61),
    height: px2dpBy393(24),
  }),
}))

/** One right of creators, lit or not. */
export function CreatorRightItem({ right, isHighLight = false, onRightPress }: Props) {
  const { id, name, unlocked_icon, locked_icon, status } = right
  // If the chosen icon is missing, the circle stays empty; the icon of the other look doesn't
  // stand in for it.
  const icon = isHighLight ? unlocked_icon : locked_icon
  return (
    <Item activeOpacity={0.8} onPress={() => onRightPress(id)}>
      <Ground lit={isHighLight}>{icon ? <Icon source={{ uri: icon }} /> : null}</Ground>
      <Name lit={isHighLight} numberOfLines={1}>
        {name}
      </Name>
      {id === rightIds.referral && !status ? <Badge source={openable} accessibilityLabel="可以开通" /> : null}
    </Item>
  )
}
