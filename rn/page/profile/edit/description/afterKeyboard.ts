import { Keyboard } from 'react-native'

const longest = 400

/** Hides the keyboard, and goes on once it is gone: it would push up what opens meanwhile. Answers how to call it off. */
export function afterKeyboard(goOn: () => void) {
  const stop = () => {
    clearTimeout(timer)
    listener.remove()
  }
  const end = () => {
    stop()
    goOn()
  }
  const timer = setTimeout(end, longest)
  const listener = Keyboard.addListener('keyboardDidHide', end)
  Keyboard.dismiss()
  return stop
}
