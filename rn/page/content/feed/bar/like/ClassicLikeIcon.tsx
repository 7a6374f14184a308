/*
 * Picks the like icon from three sources, in order: the picture of the member's own kind of like,
 * the tinted V6 pair, then the picture set of the post's like style.
 */
import { Image } from 'react-native'
import { scaleSize } from '@/components/scale/design750'
import { BarIcon } from '@/page/content/feed/bar/BarIcon'
import type { LikeOffer } from '@/page/content/feed/bar/like/LikeOffer'
import { LIKE_ICON_MAP, LIKED_ICON, UNLIKED_ICON } from '@/page/content/feed/icons/feedActionIcons'

interface Props {
  isLiked: boolean
  isV6?: boolean
  /** The post's like style. */
  iconType: number
  /** The kind of the member's like, where it is shown. */
  kind?: LikeOffer
}

export function ClassicLikeIcon({ isLiked, isV6, iconType, kind }: Props) {
  // Needs both a name and an icon; a kind that lacks either falls through to the ordinary liked
  // icon.
  if (isLiked && kind?.name && kind.icon) return <BarIcon uri={kind.icon} size={18} />
  if (isV6) {
    const uri = isLiked ? LIKED_ICON : UNLIKED_ICON
    return <BarIcon uri={uri} size={scaleSize(32)} tint={isLiked ? 'common-blue' : 'common-secondary'} />
  }
  // A style that the map does not know gets the pictures of style 0.
  const { like, actived_like, style } = LIKE_ICON_MAP[iconType] ?? LIKE_ICON_MAP[0]
  return <Image source={{ uri: isLiked ? actived_like : like }} fadeDuration={0} style={style} />
}
