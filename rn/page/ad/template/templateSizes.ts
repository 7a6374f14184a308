import { Dimensions } from 'react-native'
import { scaleSize } from '@/components/scale/design750'

/** Of an ad between the paddings of its page. */
export const contentWidth = () => Dimensions.get('window').width - scaleSize(80)

/** How high a picture is at this width. One that does not tell its size is a banner. */
export function heightAt(width: number, picture: { width?: number; height?: number } = {}) {
  const height = (width * (picture.height ?? 0)) / (picture.width ?? 0)
  return height > 0 && Number.isFinite(height) ? height : (width * 50) / 320
}
