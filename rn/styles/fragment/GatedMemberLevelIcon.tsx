import { isMemberLevelIconShown } from '@/components/member/isMemberLevelIconShown'
import { type LevelIconProps, MemberLevelIcon } from '@/components/member/MemberLevelIcon'
import { useHasUserHierarchy } from '@/core/variables/useHasUserHierarchy'

/** A member's level, while the app shows levels at all. */
export function GatedMemberLevelIcon(props: LevelIconProps) {
  // The first one of a run is drawn before the answer is here, and again with it.
  useHasUserHierarchy()
  return isMemberLevelIconShown() ? <MemberLevelIcon {...props} /> : null
}

export default GatedMemberLevelIcon
