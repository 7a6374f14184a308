/*
 * Lays a menu's options where `placeMenu` puts them for the given `layouts`, and fades them in
 * once when they mount; the placement and the opacity stand last in the style list, so the
 * caller's `style` can change the box but neither of these.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { MenuBoxProps } from '@/components/menu/MenuBox'
import { placeMenu } from '@/components/menu/placeMenu'
import { useTheme } from '@/components/theme/useTheme'

/** Draws the options of a `PopupMenu` in a plain box that fades in. */
export function ContextMenuRenderer({ layouts, style, children, ...box }: MenuBoxProps) {
  const { tokens } = useTheme()
  // Kept in state so that later renders go on with the same value instead of starting again at
  // 0.8.
  const [opacity] = useState(() => new Animated.Value(0.8))

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration: 100, useNativeDriver: false })
    fade.start()
    return () => fade.stop()
  }, [opacity])

  // Covers the white of `styles.options` with the theme's colour, and gives way to `style`.
  const ground = { backgroundColor: tokens['bg-card'] }
  return (
    <Animated.View {...box} style={[styles.options, ground, style, placeMenu(layouts), { opacity }]}>
      {children}
    </Animated.View>
  )
}

export const styles = StyleSheet.create({
  options: {
    position: 'absolute',
    width: 200,
    borderRadius: 2,
    backgroundColor: 'white',
    shadowColor: 'black',
    shadowOpacity: 0.3,
    shadowOffset: { width: 3, height: 3 },
    shadowRadius: 4,
    elevation: 5,
  },
})
