import { createContext, type ReactNode, type RefObject, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

export const MenuArea = createContext<RefObject<View | null> | undefined>(undefined)

/** Menus of what stands in it stay in it. Those outside of any have the whole screen. */
export function MenuContext({ children, style }: Props) {
  const area = useRef<View>(null)
  return (
    <View ref={area} collapsable={false} style={[styles.area, style]}>
      <MenuArea value={area}>{children}</MenuArea>
    </View>
  )
}

const styles = StyleSheet.create({ area: { flex: 1 } })
