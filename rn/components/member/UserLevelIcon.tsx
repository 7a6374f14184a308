import { type LevelIconProps, levelPicture, MemberLevelIcon } from '@/components/member/MemberLevelIcon'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'

interface Props extends LevelIconProps {
  onPress?: () => void
}

/** The same as `MemberLevelIcon`, and records when it is seen and tapped. */
export const UserLevelIcon = ({ onPress, ...icon }: Props) =>
  levelPicture(icon.vipInfo) ? (
    <ExposureTracker
      wrap
      object="user_level_icon"
      onPress={onPress}
      extra={{ uid2: icon.u2, user_level: icon.vipInfo?.level }}
    >
      <MemberLevelIcon {...icon} fr="" />
    </ExposureTracker>
  ) : null
