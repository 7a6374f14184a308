/*
 * Draws the own picture, or a default one, in two forms: a circle of 36 alone, or one of 60 with a
 * sign in the corner that changes once there is a picture. It takes no taps itself, so the caller
 * has to wrap it.
 */
import { Image, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { squareOf } from '@/components/avatar/avatarSizes'
import { getResourceUri } from '@/core/share/getResourceUri'
import addPhoto from '@/resource/kit/badge/addPhoto.png'
import changePhoto from '@/resource/kit/badge/changePhoto.png'
import defaultAvatar from '@/resource/kit/people/avatar.png'
import photo from '@/resource/kit/people/photo.png'

interface Props {
  /**
   * Null and an empty text both count as no picture.
   */
  avatar?: string | null
  /** Smaller, and without the sign of what a tap does. */
  useNew?: boolean
}

/**
 * Fits the box of 60 only: 40 from the top and 20 high end at its lower edge.
 */
const sign = { position: 'absolute', top: 40, right: 0, width: 20, height: 20 } as const

/** The own picture, where it can be chosen. */
export const AvatarUploadImage = ({ avatar, useNew }: Props) =>
  useNew ? (
    <Avatar uri={avatar || getResourceUri({ url: defaultAvatar })} size={36} shape="round" />
  ) : (
    <View style={squareOf(60)}>
      <Avatar uri={avatar || getResourceUri({ url: photo })} size={60} shape="round" />
      <Image source={avatar ? changePhoto : addPhoto} style={sign} />
    </View>
  )
