import { View, type ViewProps } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'

interface Props extends ViewProps {
  avatars?: { source?: string | null; id: number | string }[]
  avatarSize?: number
  avatarBorder?: number
  overlapWidth?: number
}

const { Circle } = makeParts(tokens => ({
  Circle: view({
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: -4,
    backgroundColor: tokens['bg-card'],
  }),
}))

/** For callers who name it: faces in a row, each half under the one before it. `AvatarStack` is the usual one. */
export function OverlapAvatarGroup({
  avatars = [],
  avatarSize = 20,
  avatarBorder = 1,
  overlapWidth = 4,
  ...frame
}: Props) {
  if (avatars.length === 0) return null
  const width = avatarSize + 2 * avatarBorder
  const step = width - overlapWidth
  const last = avatars.length - 1

  const faces = avatars.map(({ source, id }, index) => {
    // The last one alone takes room, for all.
    const place =
      index === last ? { marginLeft: last * step } : { position: 'absolute' as const, top: 0, left: index * step }
    return (
      <Circle key={id} style={[circle(width), place]}>
        <Avatar uri={source} size={avatarSize} shape="round" />
      </Circle>
    )
  })
  return <View {...frame}>{faces.reverse()}</View>
}
