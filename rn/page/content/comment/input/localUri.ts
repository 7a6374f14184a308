import { Platform } from 'react-native'

/** The address of a picture on this phone, from its path. Android's paths are addresses already. */
export const localUri = (path: string) => (path && Platform.OS === 'ios' ? `file://${path}` : path)
