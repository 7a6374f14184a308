import { Children, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'

interface Props {
  /** In the place of opening the schema. */
  onPress?: () => void
  schema?: string
  activeOpacity?: number
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Makes the whole of its parent a link: it lies over it. */
export function SchemaLink({ schema, onPress, activeOpacity = 1, accessibilityLabel, style, children }: Props) {
  const { react_id } = usePageContext()
  const only = Children.count(children) > 1 ? <View>{children}</View> : children
  const open = schema ? () => openSchemaThrottle(react_id, schema) : undefined
  return (
    <TapBox
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      activeOpacity={activeOpacity}
      onPress={onPress ?? open}
      style={[styles.over, style]}
    >
      {only}
    </TapBox>
  )
}

const styles = StyleSheet.create({ over: { ...StyleSheet.absoluteFill, zIndex: 10 } })
