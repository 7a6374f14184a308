// The browser's stand-in for the platform: the web version, and over it what that lacks.
import './platform/gradients'
import './platform/setNativeProps'
import { Dimensions as WebDimensions } from 'react-native-web'

export * from 'react-native-web'
export { AccessibilityInfo } from './platform/AccessibilityInfo'
export { Alert } from './platform/Alert'
export { BackHandler } from './platform/BackHandler'
export { findNodeHandle } from './platform/findNodeHandle'
export { Image } from './platform/Image'
export { InteractionManager } from './platform/InteractionManager'
export { Keyboard } from './platform/Keyboard'
export { KeyboardAvoidingView } from './platform/KeyboardAvoidingView'
export { Linking } from './platform/Linking'
export { Animated, FlatList, SectionList } from './platform/lists'
export { Modal } from './platform/Modal'
export { NativeModules, TurboModuleRegistry } from './platform/NativeModules'
export { requireNativeComponent } from './platform/nativeViews'
export { PermissionsAndroid } from './platform/PermissionsAndroid'
export { Platform } from './platform/Platform'
export { RefreshControl } from './platform/RefreshControl'
export { ScrollView } from './platform/ScrollView'
export { StatusBar } from './platform/StatusBar'
export { StyleSheet } from './platform/StyleSheet'
export { Text } from './platform/Text'
export { TextInput } from './platform/TextInput'
export { ToastAndroid } from './platform/ToastAndroid'
export { TouchableOpacity, TouchableWithoutFeedback } from './platform/touchables'
export { UIManager } from './platform/UIManager'

/** The phone's screen is the window that it is drawn in, not the desk's. */
export const Dimensions: typeof WebDimensions = Object.assign(Object.create(WebDimensions), {
  // Takes no argument, so a caller that asks for `screen` gets the measures of `window` too, and a
  // layout reckoned from either fits the drawn phone. It is set on a new object that has the
  // library's `Dimensions` as its prototype: everything else is inherited from there, and the
  // library's own `get` stays as it was for code that imports it directly. An export declared in
  // this module also wins over the same name from `export *`, so the two do not clash.
  get: () => WebDimensions.get('window'),
})
