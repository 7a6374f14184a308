import { Image, type ImageProps } from 'react-native'
import mark from '@/resource/member/guide/mark.png'

const size = { width: 2, height: 11 }

/** Stands before the title of a section. */
export const SectionMarkImage = (props: Partial<ImageProps>) => <Image source={mark} style={size} {...props} />
