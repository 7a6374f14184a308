import { Image } from 'react-native'
import header from '@/resource/job/piece/header.png'

const whole = { width: '100%', height: 280 } as const

/** Lies behind the top of a page. */
export const FixedHeaderImage = () => <Image source={header} resizeMode="cover" style={whole} />
