import { Children, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  rowSpacing?: number
  columnSpacing?: number
  /** Stands in the middle of the space between two columns. */
  columnSeparator?: ReactNode
  direction?: 'row' | 'column'
  style?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Items that wrap, with space between them and none around. */
export function SpacingGrid({
  rowSpacing = 0,
  columnSpacing = 0,
  columnSeparator,
  direction = 'row',
  style,
  itemStyle,
  children,
}: Props) {
  // The space before the first column and below the last row is cut off.
  const flow: ViewStyle = {
    flexDirection: direction,
    alignItems: direction === 'row' ? 'center' : 'flex-start',
    marginBottom: -rowSpacing,
    marginLeft: -columnSpacing,
  }
  const item = [itemStyle, styles.item, { paddingBottom: rowSpacing }]
  return (
    <View style={[style, styles.frame]}>
      <View style={[styles.flow, flow]}>
        {Children.map(Children.toArray(children).filter(Boolean), child => (
          <View style={item}>
            <View style={[styles.separator, { width: columnSpacing }]}>{columnSeparator}</View>
            {child}
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  flow: { flexWrap: 'wrap', justifyContent: 'flex-start' },
  item: { flexDirection: 'row', alignItems: 'center' },
  separator: { alignItems: 'center', justifyContent: 'center' },
})
