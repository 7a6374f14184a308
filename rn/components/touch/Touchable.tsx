import type { ComponentProps } from 'react'
import {
  type StyleProp,
  StyleSheet,
  type TouchableOpacity,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native'
import { useDimming } from '@/components/touch/useDimming'

const opacityOf = (style: StyleProp<ViewStyle>) => Number(StyleSheet.flatten(style)?.opacity ?? 1)

/**
 * Stands in the place of the platform's `TouchableOpacity`, which is an animated view from the start: a page has dozens,
 * and few are ever pressed.
 */
export function Touchable({
  ref,
  activeOpacity = 0.2,
  style,
  children,
  onPressIn,
  onPressOut,
  ...props
}: ComponentProps<typeof TouchableOpacity>) {
  const { opacity, dim, undim } = useDimming()
  return (
    <TouchableWithoutFeedback
      {...props}
      onPressIn={event => {
        // What is fainter already would light up.
        if (activeOpacity < opacityOf(style)) dim(activeOpacity)
        onPressIn?.(event)
      }}
      onPressOut={event => {
        undim(opacityOf(style))
        onPressOut?.(event)
      }}
    >
      <View ref={ref} style={opacity === undefined ? style : [style, { opacity }]}>
        {children}
      </View>
    </TouchableWithoutFeedback>
  )
}
