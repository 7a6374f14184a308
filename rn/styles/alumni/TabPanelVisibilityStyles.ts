import { Dimensions, StyleSheet } from 'react-native'
import { color } from '@/components/theme/palette'

const ground = { backgroundColor: color.gray_100 }

/** Lists of tabs that all stay as they are: one in its place, the others out of sight. */
const TabPanelVisibilityStyles = StyleSheet.create({
  ListHideStyle: { ...ground, position: 'absolute', left: 10000, opacity: 0 },
  ListShowStyle: { ...ground, left: 0, opacity: 1, minHeight: Dimensions.get('screen').height },
})

export default TabPanelVisibilityStyles
