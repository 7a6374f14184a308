import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import AvatarDecorator, { type Decorator } from '@/components/avatar/AvatarDecorator'
import { type AvatarSize, widthOf } from '@/components/avatar/avatarSizes'
import { type Contact, ContactAvatar } from '@/components/avatar/ContactAvatar'

interface Props {
  decorator?: Decorator | null
  contact?: Contact | null
  avatarSize?: AvatarSize
  /** What the decoration is sized by, where the avatar is not drawn in the width of its size. */
  avatarWidth?: number
  avatarShape?: string
  border?: boolean
  style?: StyleProp<ViewStyle>
  avatarStyle?: StyleProp<ImageStyle>
}

/** A person's avatar with what the person wears. */
export const DecoratedAvatar = ({
  decorator,
  contact,
  avatarSize = 's',
  avatarWidth = widthOf(avatarSize),
  avatarShape,
  border = true,
  style,
  avatarStyle,
}: Props) => (
  <AvatarDecorator decorator={decorator} avatarWidth={avatarWidth} click={false} style={style}>
    <ContactAvatar
      contact={contact}
      avatar_size={avatarSize}
      avatar_shape={avatarShape}
      border={border}
      style={avatarStyle}
    />
  </AvatarDecorator>
)
