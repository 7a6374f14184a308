import { Avatar } from '@/components/avatar/Avatar'
import type { AvatarSize } from '@/components/avatar/avatarSizes'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'

interface Props {
  /** The member's own picture. */
  uri?: string
  size?: AvatarSize
}

const { Face, Words } = makeParts(tokens => ({
  Face: part(Avatar, { marginRight: 8 }),
  Words: text({ marginRight: 8, fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** Says before ready-made comments that a tap sends one under the real name. */
export const RealNameFace = ({ uri, size = 'xs' }: Props) =>
  uri ? (
    <Face uri={uri} size={size} shape="round" resizeMode="contain" accessibilityLabel="评论身份：实名" />
  ) : (
    <Words>实名</Words>
  )
