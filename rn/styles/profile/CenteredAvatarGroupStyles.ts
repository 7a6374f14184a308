import { scaleSize } from '@/components/scale/design750'
import { makeAvatarGroup } from '@/styles/profile/makeAvatarGroup'

/** Everything stands in the middle. */
export const CenteredAvatarGroupStyles = makeAvatarGroup({ alignItems: 'center', paddingHorizontal: scaleSize(64) })
