/*
 * Lays the title picture into a container that is fixed to the top of its parent and takes no room
 * in the layout.
 */
import { Image } from 'react-native'
import { getResourceUri } from '@/core/share/getResourceUri'
import { TitleBackgroundBannerContainer } from '@/page/job/piece/TitleBackgroundBannerContainer'
import { usePictureHeight } from '@/page/job/piece/usePictureHeight'
import title from '@/resource/job/piece/title.png'

const uri = getResourceUri({ url: title })

/** Behind the title of a page. */
export function TitleBanner() {
  // Gives the container and the picture the same height.
  const size = usePictureHeight(uri)
  return (
    <TitleBackgroundBannerContainer height={size.height}>
      <Image source={{ uri }} resizeMode="contain" style={size} />
    </TitleBackgroundBannerContainer>
  )
}
