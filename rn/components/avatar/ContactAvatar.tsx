/*
 * Turns a person record into the props of `Avatar` and decides what goes in the corner. The
 * activity mark comes first, then `hideMemberIcon` clears the corner, and only after that the
 * membership counts. A missing record still draws an avatar, with no address, so `Avatar` falls
 * back by its shape.
 */
import type { ImageStyle, StyleProp } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import type { AvatarSize } from '@/components/avatar/avatarSizes'
import { cornerBadgeStyle, memberBadge } from '@/components/avatar/cornerBadge'
import type { MemberState } from '@/components/member/MemberState'
import { getResourceUri } from '@/core/share/getResourceUri'
import online from '@/resource/kit/badge/online.png'

export interface Contact extends MemberState {
  avatar?: string | null
  name?: string
}

interface Props {
  contact?: Contact | null
  avatar_size?: AvatarSize
  avatar_shape?: string
  border?: boolean
  /**
   * Has no effect while `avatarShowActive` is set.
   */
  hideMemberIcon?: boolean
  /** Marks who was here lately, in the place of the member badge. */
  avatarShowActive?: boolean
  style?: StyleProp<ImageStyle>
}

const activeMark = getResourceUri({ url: online })
/**
 * The activity mark stays 12 wide on an avatar of any size, while the style of the member badge is
 * worked out from the size.
 */
const small = { right: 0, bottom: 0, width: 12, height: 12 }

/** The avatar of a person record. */
export const ContactAvatar = ({
  contact,
  avatar_size = 'm',
  avatar_shape = 'round',
  border,
  hideMemberIcon,
  avatarShowActive,
  style,
}: Props) => (
  <Avatar
    uri={contact?.avatar}
    size={avatar_size}
    shape={avatar_shape}
    border={border}
    iconUri={avatarShowActive ? activeMark : hideMemberIcon ? '' : memberBadge(contact)}
    iconStyle={avatarShowActive ? small : cornerBadgeStyle(avatar_size)}
    style={style}
  />
)
