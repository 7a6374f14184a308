/*
 * Draws a banner with a gap of 12 above it and at both sides.
 */
import { Image } from 'react-native'
import { getResourceUri } from '@/core/share/getResourceUri'
import { usePictureHeight } from '@/page/job/piece/usePictureHeight'
import banner from '@/resource/job/piece/banner.png'

const uri = getResourceUri({ url: banner })
const gap = 12

/** As high as if it reached from side to side. */
export function StretchedBanner() {
  const { width, height } = usePictureHeight(uri)
  // A `width` of 375 gives 351 here, while the height still belongs to 375; `stretch` fills that
  // box.
  const place = { width: width - 2 * gap, height, marginTop: gap, marginHorizontal: gap }
  return <Image source={{ uri }} resizeMode="stretch" style={place} />
}
