import { Image, type ImageStyle, type StyleProp } from 'react-native'
import { useOwnMedal } from '@/core/member/useOwnMedal'
import { currentPage } from '@/core/page/currentPage'
import { isSameId } from '@/core/util/isSameId'
import medal from '@/resource/kit/member/medal.png'

/** The medal that a member wears. */
export interface MedalInfo {
  medal_id?: number | string
  medal_name?: string
  medal_base_image?: string
}

interface Props {
  data?: MedalInfo | null
  /** Whose it is: the member's own follows what is put on or taken off. Missing where nobody may know. */
  owner?: number | string
  height?: number
  style?: StyleProp<ImageStyle>
  /** Where it stands: for who records it. */
  fr?: string
}

const afterName = { marginLeft: 4 }

/** The medal beside a name. */
export const UserMedalTag = ({ owner, ...tag }: Props) =>
  owner !== undefined && isSameId(owner, currentPage.auth_info.u) ? <OwnMedalTag {...tag} /> : <MedalTag {...tag} />

const OwnMedalTag = (tag: Props) => <MedalTag {...tag} data={useOwnMedal(tag.data)} />

function MedalTag({ data, height = 16, style }: Props) {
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
