import { Image } from 'react-native'

interface Props {
  uri?: string
  /** Both sides, or the width and the height. */
  size: number | readonly [width: number, height: number]
  leftSpace?: number
  rightSpace?: number
}

/** A picture in a row, of a size that the row does not change. */
export function SpacedImage({ uri, size, leftSpace, rightSpace }: Props) {
  if (!uri) return null
  const [width, height] = typeof size === 'number' ? [size, size] : size
  const space = { marginLeft: leftSpace, marginRight: rightSpace }
  return <Image source={{ uri }} style={{ flexGrow: 0, flexShrink: 0, width, height, ...space }} />
}
