import { useEffect, useState } from 'react'
import type { KeyboardAvoidingViewProps } from 'react-native'
import { View } from 'react-native-web'
import { Keyboard } from './Keyboard'
import { Platform } from './Platform'

/** Android makes the window smaller; on iOS the keyboard lies over the page. These views reach down to its end. */
export function KeyboardAvoidingView({
  behavior,
  style,
  keyboardVerticalOffset = 0,
  ...view
}: KeyboardAvoidingViewProps) {
  const [covered, setCovered] = useState(0)
  useEffect(() => {
    if (Platform.OS === 'android') return
    const listeners = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) => setCovered(endCoordinates.height)),
      Keyboard.addListener('keyboardWillHide', () => setCovered(0)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])

  const free = behavior && covered > 0 && { paddingBottom: covered + keyboardVerticalOffset }
  return <View {...view} style={[style, free]} />
}
