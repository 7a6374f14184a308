import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import AvatarDecorator, { type Decorator } from '@/components/avatar/AvatarDecorator'
import { type AvatarSize, widthOf } from '@/components/avatar/avatarSizes'
import type { Contact } from '@/components/avatar/ContactAvatar'
import { cornerBadgeStyle, memberBadge } from '@/components/avatar/cornerBadge'
import type { MemberState } from '@/components/member/MemberState'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

interface Props {
  /** The record, or its picture and its membership alone. */
  contact?: Contact | null
  avatar?: string | null
  vipInfo?: MemberState | null
  avatarSize?: AvatarSize
  borderColor?: string
  decorator?: Decorator | null
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

/**
 * For callers who name it: an avatar of any size, with badge and headwear, that is tapped. `ContactAvatar` is the usual
 * one.
 */
export function PersonAvatar({
  contact,
  avatar = contact?.avatar,
  vipInfo = contact,
  avatarSize = 48,
  borderColor,
  decorator,
  style,
  onPress,
}: Props) {
  // What a small one lacks to an easy touch.
  const room = Math.max(0, (40 - widthOf(avatarSize)) / 2)
  const picture = (
    <Avatar
      uri={avatar}
      size={avatarSize}
      shape="round"
      border={borderColor ?? true}
      iconUri={memberBadge(vipInfo)}
      iconStyle={cornerBadgeStyle(avatarSize)}
    />
  )
  return (
    <AvatarDecorator decorator={decorator} avatarWidth={widthOf(avatarSize)} style={style}>
      {onPress ? (
        <KTTouchableOpacity accessibilityLabel={`${contact?.name ?? ''}头像`} hitSlop={room} onPress={onPress}>
          {picture}
        </KTTouchableOpacity>
      ) : (
        picture
      )}
    </AvatarDecorator>
  )
}
