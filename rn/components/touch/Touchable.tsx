import type { ComponentProps } from 'react'
import { StyleSheet, type TouchableOpacity, TouchableWithoutFeedback, View } from 'react-native'
import { useDimming } from '@/components/touch/useDimming'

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
        // Without feedback what is faint stays so.
        if (activeOpacity < 1) dim(activeOpacity)
        onPressIn?.(event)
      }}
      onPressOut={event => {
        undim(StyleSheet.flatten(style)?.opacity)
        onPressOut?.(event)
      }}
    >
      <View ref={ref} style={opacity === undefined ? style : [style, { opacity }]}>
        {children}
      </View>
    </TouchableWithoutFeedback>
  )
}
