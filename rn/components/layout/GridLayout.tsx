import { chunk } from 'es-toolkit'
import { Children, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  column: number
  rowSpacing?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Cells of one size in rows of so many. The first and the last of a row touch the edges. */
export function GridLayout({ column, rowSpacing, style, children }: Props) {
  const cells = Children.toArray(children)
  return (
    <View style={[{ gap: rowSpacing }, style]}>
      {chunk(cells, column).map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is only its place
        <View key={index} style={styles.row}>
          {row.map((cell, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: so is a column
            <View key={place} style={styles.cell}>
              <View style={{ flex: place }} />
              {cell}
              <View style={{ flex: column - 1 - place }} />
            </View>
          ))}
          {row.length < column ? <View style={{ flex: column - row.length }} /> : null}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, flexDirection: 'row' },
})
