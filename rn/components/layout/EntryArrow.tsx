import { StyleSheet, View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { useTheme } from '@/components/theme/useTheme'

/** The small arrow at the end of an entry card. Only the arrow counts, not the room that its picture has around it. */
export const EntryArrow = () => (
  <View style={styles.arrow}>
    <IconPicture kind="right" size={10} color={useTheme().tokens['common-tertiary']} />
  </View>
)

const styles = StyleSheet.create({ arrow: { alignItems: 'center', width: 5, marginLeft: 6 } })
