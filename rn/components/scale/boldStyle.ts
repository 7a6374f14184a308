import type { TextStyle } from 'react-native'
import { isIOS } from '@/core/device/isIOS'

type Weight = TextStyle['fontWeight']

/** Half-bold weights exist on iOS only. */
export const boldStyle = (weight: Weight): Weight => (isIOS() ? weight : 'bold')
