import { Image, type ImageStyle, type StyleProp } from 'react-native'
import medal from '@/resource/kit/member/medal.png'

/** The medal that a member wears. */
export interface MedalInfo {
  medal_id?: number | string
  medal_name?: string
  medal_base_image?: string
}

interface Props {
  data?: MedalInfo | null
  height?: number
  style?: StyleProp<ImageStyle>
  /** Where it stands: for who records it. */
  fr?: string
}

const afterName = { marginLeft: 4 }

export function UserMedalTag({ data, height = 16, style }: Props) {
  const { medal_id, medal_name = '徽章', medal_base_image } = data ?? {}
  if (!medal_id && !medal_base_image) return null
  return (
    <Image
      source={medal_base_image ? { uri: medal_base_image } : medal}
      resizeMode="contain"
      accessibilityLabel={medal_name}
      style={[{ width: height, height }, afterName, style]}
    />
  )
}
