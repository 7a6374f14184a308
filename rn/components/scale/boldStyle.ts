import { Platform, type TextStyle } from 'react-native'

type Weight = TextStyle['fontWeight']

/** Half-bold weights exist on iOS only. */
export const boldStyle = (weight: Weight): Weight => (Platform.OS === 'ios' ? weight : 'bold')
