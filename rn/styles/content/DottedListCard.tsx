/*
 * Renders a tappable row with a dotted list, a thin line and a total. The list has `flex: 1` and
 * takes the width that the line and the total leave over, so a long fact is cut and the total is
 * not squeezed by it. It keeps no state: all it shows comes from its props.
 */
import { StyleSheet, View } from 'react-native'
import { color } from '@/components/theme/palette'
import { TapBox } from '@/components/touch/TapBox'
import { Text } from '@/core/theme/Text'

interface Props {
  /** What it comes to, such as "128 人". */
  total: string
  /**
   * Each text is also its React key, so two equal facts would clash. An empty array leaves the
   * left side blank but still keeps its width.
   */
  items: string[]
  onPress?: () => void
}

/** A few facts as a list, and beside them what they come to. */
export default function DottedListCard({ total, items, onPress }: Props) {
  return (
    <TapBox style={styles.cardBodyRow} onPress={onPress}>
      <View style={styles.list}>
        {items.map(item => (
          <View key={item} style={styles.listItem}>
            <View style={styles.listItemDot} />
            <Text numberOfLines={1} style={styles.listItemText}>
              {item}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.splitLine} />
      <Text style={styles.viewTotalCnt}>{total}</Text>
    </TapBox>
  )
}

/**
 * Declared below the component, which is fine because it is read on render, after the module has
 * loaded.
 */
const styles = StyleSheet.create({
  cardBodyRow: { flexDirection: 'row', alignItems: 'center' },
  splitLine: { width: 0.5, height: 56, backgroundColor: '#DDDEE2', opacity: 0.5 },
  list: { flex: 1, gap: 6, marginVertical: 16, paddingHorizontal: 12 },
  listItem: { flexDirection: 'row', alignItems: 'center' },
  listItemDot: { width: 4, height: 4, marginRight: 5, backgroundColor: color.gray_900 },
  listItemText: {
    flexShrink: 1,
    fontFamily: 'PingFangSC-Regular',
    fontSize: 12,
    lineHeight: 17,
    fontWeight: '400',
    color: color.gray_900,
  },
  viewTotalCnt: {
    paddingHorizontal: 16,
    fontFamily: 'PingFangSC-Medium',
    fontSize: 17,
    fontWeight: '500',
    color: '#222222',
  },
})
