/*
 * Shows every icon of the table with its name beneath, four to a row, and one more at 12 points in
 * blue.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icon/Icon'
import { type IconKind, iconPictures } from '@/components/icon/iconPictures'
import { Grey } from '@/components/sample/Grey'
import type { Samples } from '@/components/sample/Samples'

/**
 * Read from the table, so a new icon appears here by itself. `Object.keys` is typed as plain
 * strings, hence the cast.
 */
const kinds = Object.keys(iconPictures) as IconKind[]

const styles = StyleSheet.create({
  set: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  icon: { alignItems: 'center', justifyContent: 'flex-end', width: '25%' },
  name: { marginTop: 4, fontSize: 11 },
})

/**
 * The pointer is drawn 24 by 14, the others as squares of 24.
 */
const samples: Samples = {
  name: 'Icon',
  states: {
    全部: (
      <View style={styles.set}>
        {kinds.map(kind => (
          <View key={kind} style={styles.icon}>
            <Icon kind={kind} width={24} height={kind === 'pointer' ? 14 : 24} color="#8A8D99" />
            <Grey style={styles.name}>{kind}</Grey>
          </View>
        ))}
      </View>
    ),
    '12 点': <Icon kind="entry" size={12} color="#0052FF" />,
  },
}
export default samples
