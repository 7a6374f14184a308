import { Platform } from 'react-native'

/** Asked when something is drawn or called, never while a module loads: tests play both phones in one run. */
export const isIOS = () => Platform.OS === 'ios'
