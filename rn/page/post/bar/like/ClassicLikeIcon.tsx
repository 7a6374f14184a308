import type { ComponentProps } from 'react'
import { Image } from 'react-native'
import { LikeIcon } from '@/page/post/bar/like/LikeIcon'
import type { LikeOffer } from '@/page/post/bar/like/LikeOffer'
import { LIKE_ICON_MAP, LIKED_ICON, UNLIKED_ICON } from '@/page/post/icons/feedActionIcons'

interface Props extends Pick<ComponentProps<typeof LikeIcon>, 'ground' | 'onLoad'> {
  isLiked: boolean
  isV6?: boolean
  /** The post's like style; 0 for the plain one. */
  iconType: number
  /** The kind of the member's like, where it is shown. */
  kind?: LikeOffer
}

/** The like of a post without a choice of kinds. Older apps draw it in the post's own style. */
export function ClassicLikeIcon({ isLiked, isV6, iconType, kind, ...image }: Props) {
  if (isLiked && kind?.name && kind.icon) return <LikeIcon {...image} uri={kind.icon} liked isV6={isV6} />
  const styled = iconType === 0 ? undefined : LIKE_ICON_MAP[iconType]
  if (!styled) return <LikeIcon {...image} uri={isLiked ? LIKED_ICON : UNLIKED_ICON} liked={isLiked} isV6={isV6} />
  const { like, actived_like, style } = styled
  return (
    <Image
      source={{ uri: isLiked ? actived_like : like }}
      fadeDuration={0}
      onLoad={image.onLoad}
      style={[style, { backgroundColor: image.ground }]}
    />
  )
}
