import type { ComponentProps } from 'react'
import { scaleSize } from '@/components/scale/design750'
import { BarIcon } from '@/page/post/bar/BarIcon'
import { LIKED_ICON, UNLIKED_ICON } from '@/page/post/icons/feedActionIcons'

interface Props extends Pick<ComponentProps<typeof BarIcon>, 'ground' | 'onLoad'> {
  uri: string
  liked: boolean
  isV6?: boolean
}

/** The like of an action bar. The pictures of like kinds have finer lines, and are drawn larger. */
export function LikeIcon({ uri, liked, isV6, ...image }: Props) {
  const isOwn = uri === UNLIKED_ICON || uri === LIKED_ICON
  const [own, kind] = isV6 ? [scaleSize(32), scaleSize(36)] : [18, 20]
  if (!isOwn) return <BarIcon {...image} uri={uri} size={kind} />
  return <BarIcon {...image} uri={uri} size={own} tint={liked ? 'common-blue' : 'common-secondary'} />
}
