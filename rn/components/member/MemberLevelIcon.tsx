import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native'
import type { Numeric } from '@/components/member/MemberState'
import { number } from '@/core/record/values'
import level0 from '@/resource/kit/member/level0.png'
import level1 from '@/resource/kit/member/level1.png'
import level2 from '@/resource/kit/member/level2.png'
import level3 from '@/resource/kit/member/level3.png'
import level4 from '@/resource/kit/member/level4.png'
import level5 from '@/resource/kit/member/level5.png'
import level6 from '@/resource/kit/member/level6.png'
import level7 from '@/resource/kit/member/level7.png'
import level8 from '@/resource/kit/member/level8.png'

const levels: ImageSourcePropType[] = [level0, level1, level2, level3, level4, level5, level6, level7, level8]

export interface LevelIconProps {
  /** The level shows while its `status` is 1. */
  vipInfo?: { level?: Numeric; status?: Numeric } | null
  height?: number
  style?: StyleProp<ImageStyle>
  /** Whose level it is, and where it stands: for who records it. */
  u2?: number | string
  fr?: string
}

/** The picture of a member's level; none while it does not count. */
export const levelPicture = (vipInfo: LevelIconProps['vipInfo']) =>
  number(vipInfo?.status) === 1 ? levels[number(vipInfo?.level) ?? -1] : undefined

/** A member's level, from V0 on. */
export function MemberLevelIcon({ vipInfo, height = 14, style }: LevelIconProps) {
  const picture = levelPicture(vipInfo)
  if (!picture) return null
  const name = `V${Number(vipInfo?.level)}`
  return <Image source={picture} accessibilityLabel={name} style={[{ width: height * 2, height }, style]} />
}
