import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { useTheme } from '@/components/theme/useTheme'

function Sky() {
  const { isDark } = useTheme()
  const colors = isDark ? ['#16264D', '#2B3F73'] : ['#A9C2FF', '#E6EEFF']
  return <AngleGradient degree={180} colors={colors} style={StyleSheet.absoluteFill} />
}

/** For samples: a bar as it lies over the head of a page. */
export const overPicture = (bar: ReactNode) => (
  <View style={{ flexGrow: 1, height: 96 }}>
    <Sky />
    {bar}
  </View>
)
