import { useState } from 'react'
import { Image, type ImageProps } from 'react-native'
import { KTImage } from '@/components/image/KTImage'
import { useTheme } from '@/components/theme/useTheme'

interface Props extends Omit<ImageProps, 'source'> {
  url?: string
  /** The kit's picture; else the platform's plain one. */
  useFastImage?: boolean
}

/** A picture of the network on a pale ground, until the first one is here. */
export function PlaceholderImage({ url = '', useFastImage = true, style, onLoad, ...image }: Props) {
  const { tokens } = useTheme()
  const [isEmpty, setEmpty] = useState(true)
  const bgColor = isEmpty ? tokens['tag-gray-bg'] : 'transparent'
  const Picture = useFastImage ? KTImage : Image
  return (
    <Picture
      {...image}
      // The platform complains of an empty address.
      source={url ? { uri: url } : undefined}
      style={[{ backgroundColor: bgColor }, style]}
      onLoad={event => {
        setEmpty(false)
        onLoad?.(event)
      }}
    />
  )
}
