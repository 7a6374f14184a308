/*
 * Stacks an optional header on a body of rows, and carries `Item` along as `List.Item`, so that
 * callers need a single import.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { type Content, drawContent } from '@/components/layout/drawContent'
import { Item } from '@/components/layout/Item'
import { listStyle } from '@/components/layout/listStyle'

interface Props {
  renderHeader?: Content
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const { header: Header, body: Body } = listStyle

function OptionList({ renderHeader, style, children }: Props) {
  // The drawn result decides `isFirst`, not the prop: a `renderHeader` that yields nothing also
  // makes the body the first.
  const header = drawContent(renderHeader, Header)
  return (
    <View style={[styles.column, style]}>
      {header}
      <Body isFirst={!header}>{children}</Body>
    </View>
  )
}

const styles = StyleSheet.create({ column: { flex: 1 } })

/** A titled list of options. */
export const List = Object.assign(OptionList, { Item })
