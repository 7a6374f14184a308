/*
 * Replaces the web's keyboard listeners with ones on the device's event emitter, and keeps the
 * last show event until the hide event, so that visibility and size can be asked for in between.
 */
import type { KeyboardEvent, KeyboardEventListener, KeyboardEventName } from 'react-native'
import { DeviceEventEmitter, Keyboard as WebKeyboard } from 'react-native-web'

let shown: KeyboardEvent | undefined

DeviceEventEmitter.addListener('keyboardDidShow', (event: KeyboardEvent) => {
  shown = event
})
DeviceEventEmitter.addListener('keyboardDidHide', () => {
  shown = undefined
})

/** The phone tells of the one that it draws. */
export const Keyboard = {
  ...WebKeyboard,
  addListener: (name: KeyboardEventName, listener: KeyboardEventListener) =>
    DeviceEventEmitter.addListener(name, listener),
  isVisible: () => shown !== undefined,
  metrics: () => shown?.endCoordinates,
}
