/*
 * Draws a round avatar of one fixed width with a member's badge on its lower right corner, and
 * hands taps to the caller. The membership fields arrive as plain props and go on together to
 * `memberBadge`.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { squareOf } from '@/components/avatar/avatarSizes'
import { memberBadge } from '@/components/avatar/cornerBadge'
import type { MemberState } from '@/components/member/MemberState'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { pt } from '@/components/scale/base375'

interface Props extends MemberState {
  source?: string
  onPress?: () => void
}

const width = pt(56)
/**
 * The negative offsets let the badge stand out a little past the avatar's box.
 */
const badge = { right: pt(-1), bottom: pt(-1), width: pt(18), height: pt(18) }

/**
 * A number passes through `widthOf` as it is, so `squareOf` takes `width` itself, the same value
 * that the picture gets.
 */
const { Column } = makeParts(() => ({ Column: touchable(squareOf(width)) }))

/** For callers who name it: an avatar that is tapped. `ContactAvatar` is the usual one. */
export const PressableMemberAvatar = ({ source, onPress, ...person }: Props) => (
  <Column accessibilityLabel="头像" onPress={onPress}>
    <Avatar uri={source} size={width} shape="round" iconUri={memberBadge(person)} iconStyle={badge} />
  </Column>
)
