import { Image, type ImageProps } from 'react-native'

// The platform stands a picture on the line; the letters' middle lies lower than its own.
const onLetters = { transform: [{ translateY: 1.5 }] }

/** A picture that stands in a run of text. */
export const InlineImage = ({ style, ...image }: ImageProps) => <Image {...image} style={[onLetters, style]} />
