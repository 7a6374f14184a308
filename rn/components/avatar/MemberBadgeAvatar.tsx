import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import type { AvatarSize } from '@/components/avatar/avatarSizes'
import type { Contact } from '@/components/avatar/ContactAvatar'
import { cornerBadgeStyle, memberBadge } from '@/components/avatar/cornerBadge'
import { activeMemberKind } from '@/components/member/MemberState'
import { getResourceUri } from '@/core/share/getResourceUri'
import goodRecommendation from '@/resource/kit/badge/goodRecommendation.png'

interface Props {
  contact?: Contact | null
  /** The person is a good recommendation: it shows where no membership does. */
  goodRec?: boolean | number
  size?: AvatarSize
  style?: StyleProp<ImageStyle>
}

const goodBadge = getResourceUri({ url: goodRecommendation })
const { apart } = StyleSheet.create({ apart: { marginRight: 8 } })

/**
 * For callers who name it: an avatar with the badge of a member or of a good recommendation. `ContactAvatar` is the
 * usual one.
 */
export const MemberBadgeAvatar = ({ contact, goodRec, size = 's', style }: Props) => (
  <Avatar
    uri={contact?.avatar}
    size={size}
    shape="round"
    iconUri={activeMemberKind(contact) ? memberBadge(contact) : goodRec ? goodBadge : ''}
    iconStyle={cornerBadgeStyle(size)}
    style={[apart, style]}
  />
)
