import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import type { Decorator } from '@/components/avatar/AvatarDecorator'
import type { AvatarSize } from '@/components/avatar/avatarSizes'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import type { MemberState } from '@/components/member/MemberState'
import { TapBox } from '@/components/touch/TapBox'

interface Props {
  data?: { avatar?: { icon_url?: string } | null; decorator?: Decorator | null } | null
  mem_info?: MemberState | null
  avatarSize?: AvatarSize
  /** Goes before the size. */
  avatarWidth?: number
  /** The circle that the post is shown in stands in the author's place, unless the post links to it below. */
  circleInfo?: { title?: string; icon?: string } | null
  linkCard?: { name?: string } | null
  hideMjorCircle?: boolean
  onClickCard?: () => void
  style?: StyleProp<ViewStyle>
}

/** Who a post comes from: its author or its circle. */
export function HeaderAvatar({
  data,
  mem_info,
  avatarSize = 'm',
  avatarWidth,
  circleInfo,
  linkCard,
  hideMjorCircle,
  onClickCard,
  style,
}: Props) {
  const size = avatarWidth ?? avatarSize
  if (circleInfo?.title && !linkCard?.name && !hideMjorCircle) {
    return (
      <TapBox accessibilityLabel={circleInfo.title} onPress={onClickCard} style={style}>
        <Avatar uri={circleInfo.icon} size={size} border />
      </TapBox>
    )
  }
  return (
    <PersonAvatar
      avatar={data?.avatar?.icon_url}
      decorator={data?.decorator}
      vipInfo={mem_info}
      avatarSize={size}
      onPress={onClickCard}
      style={style}
    />
  )
}
