import type { ImageStyle, StyleProp } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { getResourceUri } from '@/core/share/getResourceUri'
import ground from '@/resource/company/ground.png'

/** Stands in for the picture of a company that has none. */
export const freeImg = getResourceUri({ url: ground })

interface Props {
  uri?: string
  style?: StyleProp<ImageStyle>
}

/** How a company shows itself. */
export const CompanyPicture = ({ uri, style }: Props) => (
  <Avatar uri={uri} errorUrl={freeImg} shape="square" resizeMode="cover" style={style} />
)
