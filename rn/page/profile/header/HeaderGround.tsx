import { StyleSheet } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { useTheme } from '@/components/theme/useTheme'
import { skinOf } from '@/page/person/skins'
import { overlap } from '@/page/profile/header/headerParts'

/** What lies under the bar and above the card, in the colours of the skin. */
export function HeaderGround({ skinName }: { skinName?: string }) {
  const { isDark } = useTheme()
  const { head, darkHead } = skinOf(skinName)
  return <AngleGradient colors={isDark ? darkHead : head} style={styles.ground} />
}

const styles = StyleSheet.create({ ground: { width: '100%', height: BAR_HEIGHT + 52 + overlap } })
