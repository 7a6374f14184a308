import { StyleSheet } from 'react-native'
import { AVATAR_SIZE_MAP, type AvatarSize, widthOf } from '@/components/avatar/avatarSizes'
import { getMemberIconUri } from '@/components/member/getMemberIconUri'
import { activeMemberKind, type MemberState } from '@/components/member/MemberState'

/** The address of the badge on a member's avatar; empty for who is none now. */
export const memberBadge = (person?: MemberState | null) => getMemberIconUri(activeMemberKind(person))

const badge = (side: number) => ({ right: -1, bottom: -1, width: side, height: side })
const { small, large } = StyleSheet.create({ small: badge(14), large: badge(18) })

/** The badge's size and place on an avatar. */
export const cornerBadgeStyle = (size: AvatarSize) => (widthOf(size) > AVATAR_SIZE_MAP.m ? large : small)
