/*
 * Listens for the keyboard while mounted and turns its height into padding at the bottom of the
 * view. Where the keyboard does not lie over pages it adds no listeners, so the height stays 0.
 */
import { useEffect, useState } from 'react'
import type { KeyboardAvoidingViewProps } from 'react-native'
import { View } from 'react-native-web'
import { Keyboard } from './Keyboard'
import { Platform } from './Platform'

/** Keeps free what the keyboard covers, where it lies over the page. These views reach down to its end. */
export function KeyboardAvoidingView({
  behavior,
  style,
  keyboardVerticalOffset = 0,
  ...view
}: KeyboardAvoidingViewProps) {
  const [covered, setCovered] = useState(0)
  useEffect(() => {
    if (!Platform.isKeyboardOverPages) return
    // Android sends no `Will` events, so there the padding follows once the keyboard is up.
    const time = Platform.OS === 'ios' ? 'Will' : 'Did'
    const listeners = [
      Keyboard.addListener(`keyboard${time}Show`, ({ endCoordinates }) => setCovered(endCoordinates.height)),
      Keyboard.addListener(`keyboard${time}Hide`, () => setCovered(0)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])

  // Any `behavior` leads to padding, and none to nothing. A height of 280 with an offset of 20
  // gives 300, which overrides the bottom padding in `style`.
  const free = behavior && covered > 0 && { paddingBottom: covered + keyboardVerticalOffset }
  return <View {...view} style={[style, free]} />
}
