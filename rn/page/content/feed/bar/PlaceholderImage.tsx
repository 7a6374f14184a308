import { useState } from 'react'
import { Image, type ImageProps } from 'react-native'

interface Props extends Omit<ImageProps, 'source'> {
  url?: string
}

/** A picture of the network on a pale ground, until the first one is here. */
export function PlaceholderImage({ url = '', style, onLoad, ...image }: Props) {
  const [bgColor, setBgColor] = useState('#F4F5FA')
  return (
    <Image
      {...image}
      // The platform complains of an empty address.
      source={url ? { uri: url } : undefined}
      style={[{ backgroundColor: bgColor }, style]}
      onLoad={event => {
        setBgColor('transparent')
        onLoad?.(event)
      }}
    />
  )
}
