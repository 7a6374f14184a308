import { useEffect, useState } from 'react'
import { Image, useWindowDimensions } from 'react-native'

/** How wide the window is, and how high a picture of that width. 0 until its size is known. */
export function usePictureHeight(uri: string) {
  const { width } = useWindowDimensions()
  const [height, setHeight] = useState(0)
  useEffect(() => {
    let isCurrent = true
    Image.getSize(
      uri,
      (pixelWidth, pixelHeight) => isCurrent && setHeight((width * pixelHeight) / pixelWidth),
      () => {},
    )
    return () => {
      isCurrent = false
    }
  }, [uri, width])
  return { width, height }
}
