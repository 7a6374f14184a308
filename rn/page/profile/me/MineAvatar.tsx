/*
 * Draws the member's picture in a circle, with an optional decoration around it and up to two
 * small icons on top. `figure` decides whether there is a photo at all, and `avatar` only says
 * where it is. What a tap does is left to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import AvatarDecorator, { type Decorator } from '@/components/avatar/AvatarDecorator'
import { memberBadge } from '@/components/avatar/cornerBadge'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, touchable, view } from '@/components/parts/Part'
import type { UserV3 } from '@/core/member/UserV3'
import addPhoto from '@/resource/kit/badge/addPhoto.png'
import placeholder from '@/resource/kit/people/avatar.png'

interface Props {
  info?: UserV3
  width?: number
  headwear?: Decorator
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

/**
 * A circle of any size: 64 gives a width and height of 64 and a radius of 32. It serves as the
 * `width` variant of Ground and Avatar, so both always match.
 */
const round = (width: number) => ({ width, height: width, borderRadius: width / 2 })

const { Wrapper, Ground, Avatar, AddAvatar, MemIcon } = makeParts(tokens => ({
  Wrapper: touchable({ position: 'relative' }),
  Ground: view({ overflow: 'hidden', backgroundColor: tokens['tag-gray-bg'] }, { width: round }),
  Avatar: netImage(round(64), { width: round }),
  AddAvatar: image({ position: 'absolute', right: 0, bottom: 0, width: 18, height: 18 }),
  MemIcon: image({ position: 'absolute', right: -1, bottom: 0, zIndex: 40, width: 22, height: 22 }),
}))

/** The own picture. Without a photo it shows that one can be added. */
export function MineAvatar({ info = {}, width = 64, headwear, style, onPress }: Props) {
  // A missing figure becomes NaN, and NaN > 0 is false, so the placeholder is shown. The icon for
  // adding a photo also requires a known figure, which keeps it from flashing up before the record
  // is there.
  const { avatar, figure } = info
  const hasPhoto = Number(figure) > 0
  const badge = memberBadge(info as object)
  return (
    <Wrapper accessibilityLabel="我的头像" activeOpacity={1} pressThrottle={500} style={style} onPress={onPress}>
      <AvatarDecorator avatarWidth={width} decorator={headwear} click={false}>
        <Ground width={width}>
          <Avatar width={width} resizeMode="contain" source={hasPhoto && avatar ? { uri: avatar } : placeholder} />
        </Ground>
      </AvatarDecorator>
      {figure !== undefined && !hasPhoto ? <AddAvatar source={addPhoto} /> : null}
      {badge ? <MemIcon source={{ uri: badge }} /> : null}
    </Wrapper>
  )
}
