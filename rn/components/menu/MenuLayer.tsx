/*
 * Draws an open menu in two passes. The box is first laid out unseen, with a size of 0 by 0
 * standing in for its own; its `onLayout` then gives the real size, and the next render places and
 * shows it. Beneath it lies a pressable ground that reports taps outside and also measures the
 * layer.
 */
import { type ComponentType, type ReactNode, useState } from 'react'
import { type LayoutChangeEvent, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import type { MenuBoxProps } from '@/components/menu/MenuBox'
import type { Frame, Size } from '@/components/menu/placeMenu'
import { getStatusBarHeight } from '@/core/device/screen'

interface Props {
  trigger: Frame
  /** All below the status bar when not given. */
  area?: Frame
  /**
   * Must pass `onLayout` on to a view. Without that call the size stays unknown and the menu stays
   * invisible.
   */
  Box: ComponentType<MenuBoxProps>
  onTouchOutside: () => void
  children: ReactNode
}

/** Covers the screen while a menu is open. The menu shows once its size is known, and with it its place. */
export function MenuLayer({ trigger, area, Box, onTouchOutside, children }: Props) {
  // The window's size serves only the first render. From then on the ground's own layout decides,
  // so a turned screen is followed too.
  const [layer, setLayer] = useState<Size>(useWindowDimensions())
  const [options, setOptions] = useState<Size>()
  const top = getStatusBarHeight()
  // With a layer of 800 and a status bar of 24 this starts at 24 and is 776 high.
  const screen = { x: 0, y: top, width: layer.width, height: layer.height - top }
  return (
    <>
      <Pressable
        accessibilityLabel="关闭菜单"
        style={StyleSheet.absoluteFill}
        onLayout={event => setLayer(sizeIn(event))}
        onPress={onTouchOutside}
      />
      <View style={[styles.options, !options && styles.unseen]}>
        <Box
          accessibilityRole="menu"
          layouts={{ area: area ?? screen, trigger, options: options ?? { width: 0, height: 0 } }}
          onLayout={event => setOptions(sizeIn(event))}
        >
          {children}
        </Box>
      </View>
    </>
  )
}

const sizeIn = ({ nativeEvent: { layout } }: LayoutChangeEvent) => ({ width: layout.width, height: layout.height })

/**
 * The wrapper covers the whole screen above the ground. `box-none` lets taps beside the box fall
 * through to the ground; otherwise they would never close the menu.
 */
const styles = StyleSheet.create({
  options: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  unseen: { opacity: 0 },
})
