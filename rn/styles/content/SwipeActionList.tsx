import { type ReactNode, useCallback } from 'react'
import { type ListRenderItem, StyleSheet, View } from 'react-native'
import type { KTFlatListProps } from '@/components/list/KTFlatList'
import { SwipeRow } from '@/components/list/SwipeRow'
import { SwipeRowList } from '@/components/list/SwipeRowList'
import { color } from '@/components/theme/palette'
import { getBottomSpace } from '@/core/device/screen'
import { Text } from '@/core/theme/Text'
import { listTip } from '@/styles/content/listTip'

interface Props<Item> extends Omit<KTFlatListProps<Item>, 'renderItem' | 'style' | 'contentContainerStyle'> {
  renderItem: ListRenderItem<Item>
  tip?: string
  /** Between the tip and the list. */
  header?: ReactNode
  /** Of the red button that a swipe shows. */
  actionLabel: string
  onAction: (item: Item) => void
}

/** A white list under a tip. A swipe shows what can be done with a row. */
export default function SwipeActionList<Item>({
  tip,
  header,
  actionLabel,
  onAction,
  renderItem,
  ...props
}: Props<Item>) {
  const renderRow: ListRenderItem<Item> = useCallback(
    row => (
      <SwipeRow label={actionLabel} onAction={() => onAction(row.item)}>
        {renderItem(row)}
      </SwipeRow>
    ),
    [renderItem, actionLabel, onAction],
  )
  return (
    <>
      <View style={styles.head}>
        {tip ? <Text style={styles.tip}>{tip}</Text> : null}
        {header}
      </View>
      <SwipeRowList
        {...props}
        renderItem={renderRow}
        style={styles.listContainer}
        contentContainerStyle={styles.listContent}
      />
    </>
  )
}

const styles = StyleSheet.create({
  // The list's round corners show it too.
  head: { marginBottom: -8, paddingBottom: 8, backgroundColor: color.gray_100 },
  tip: listTip,
  listContainer: { borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: color.gray_000 },
  listContent: { paddingTop: 8, paddingBottom: getBottomSpace() },
})
