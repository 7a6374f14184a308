import { StyleSheet } from 'react-native'
import { color } from '@/components/theme/palette'

/** The frame of pages that are swiped. */
const SwiperFrameStyles = StyleSheet.create({
  swpier: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: color.gray_100,
  },
})

export default SwiperFrameStyles
