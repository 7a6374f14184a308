import { View } from 'react-native'
import { useKeyboardHeight } from '@/components/hook/useKeyboardHeight'
import { calcPaddingBottom } from '@/components/scale/design750'

/** Keeps what stands above it clear of the keyboard. */
export function KeyboardSpacer() {
  const { keyboard_height } = useKeyboardHeight(true)
  const height = keyboard_height > 0 ? keyboard_height - (calcPaddingBottom() + 16) : 0
  return <View style={{ height }} />
}
