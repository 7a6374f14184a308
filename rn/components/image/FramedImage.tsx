import { Image, type ImageProps } from 'react-native'
import { useComing } from '@/components/image/ComingPictures'

interface Props extends Omit<ImageProps, 'source' | 'src'> {
  uri?: string
}

/** A picture within a `CaptureFrame`, which is not taken without it. */
export function FramedImage({ uri, onLoadEnd, ...image }: Props) {
  const arrived = useComing(Boolean(uri))
  const end = () => {
    arrived()
    onLoadEnd?.()
  }
  // One that fades in would be taken half seen.
  return <Image fadeDuration={0} {...image} source={uri ? { uri } : undefined} onLoadEnd={end} />
}
