import { useState } from 'react'
import { Image, type ImageProps } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { getResourceUri } from '@/core/share/getResourceUri'
import ground from '@/resource/kit/people/ground.png'

export const DEAULT_IMG = getResourceUri({ url: ground })

/**
 * A picture with a default in its stead. Once it has failed it stays with the default: where the picture can change, its
 * address is the key.
 */
export function FallbackImage({ source, style, onError, onLoadEnd, ...image }: ImageProps) {
  const { tokens } = useTheme()
  const [failed, setFailed] = useState(false)
  const [ended, setEnded] = useState(false)
  // The platform neither loads a missing address nor says that it failed.
  const isMissing = !source || (typeof source === 'object' && 'uri' in source && !source.uri)
  return (
    <Image
      {...image}
      source={failed || isMissing ? { uri: DEAULT_IMG } : source}
      onError={event => {
        setFailed(true)
        onError?.(event)
      }}
      onLoadEnd={() => {
        setEnded(true)
        onLoadEnd?.()
      }}
      style={[{ backgroundColor: ended ? 'transparent' : tokens['tag-gray-bg'] }, style]}
    />
  )
}
