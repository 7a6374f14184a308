import { scaleSize } from '@/components/scale/design750'
import { makeAvatarGroup } from '@/styles/profile/makeAvatarGroup'

/** The avatars stand at the right edge. */
export const AvatarGroupStyles = makeAvatarGroup({ paddingHorizontal: scaleSize(32) })
