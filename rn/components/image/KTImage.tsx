import { useState } from 'react'
import { Image, type ImageLoadEvent, type ImageProps } from 'react-native'
import { makeStyles } from '@/core/theme/makeStyles'

const useStyles = makeStyles(tokens => ({ coming: { backgroundColor: tokens['common-border'] } }))

/** A picture of the network. Its place is grey until it is here. */
export const KTImage = (props: ImageProps) => <Image {...useComingImage(props)} />

export function useComingImage(image: ImageProps): ImageProps {
  const { source, style, onLoad } = image
  const { coming } = useStyles()
  const [shown, setShown] = useState<string>()
  // Shipped pictures have none: they are here at once.
  const { uri } = (source ?? {}) as { uri?: string }

  const load = (event: ImageLoadEvent) => {
    setShown(uri)
    onLoad?.(event)
  }
  const isComing = uri !== undefined && uri !== shown
  return {
    // A picture that fades in would do so over the page: the grey is gone by then.
    fadeDuration: 0,
    ...image,
    // The platform complains of an empty address.
    source: uri === '' ? undefined : source,
    onLoad: load,
    style: isComing ? [coming, style] : style,
  }
}
