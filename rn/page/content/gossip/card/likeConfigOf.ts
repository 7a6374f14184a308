/*
 * Picks the pictures of the like button: like_style_2 first, then the map entry for like_style.
 */
import type { LikeButtonConfig } from '@/components/motion/ConfigAnimationButtonCore'
import { LIKE_ICON_MAP } from '@/page/post/icons/feedActionIcons'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** Some posts are liked with pictures of their own. */
export function likeConfigOf({ like_style = 0, like_style_2 }: Gossip): LikeButtonConfig | undefined {
  if (like_style_2) return like_style_2
  // A like_style of 0 skips the map and, like an unlisted style, gives undefined.
  const icon = like_style ? LIKE_ICON_MAP[like_style] : undefined
  return icon && { pre_icon: { uri: icon.like, ...icon.style }, post_icon: { uri: icon.actived_like }, icons: [] }
}
