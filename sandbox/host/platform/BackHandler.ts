import { DeviceEventEmitter } from 'react-native-web'
import { askPlatform } from './askPlatform'

type Listener = () => boolean | null | undefined

/** The last that listens is asked first; a true answer ends the round. */
function makeRound() {
  let listeners: Listener[] = []
  return {
    add(listener: Listener) {
      const remove = () => {
        listeners = listeners.filter(other => other !== listener)
      }
      remove()
      listeners.push(listener)
      return { remove }
    },
    ask: () => listeners.toReversed().some(listener => listener()),
  }
}

const app = makeRound()
/** Each is a window of its own on the phone: the button reaches it before the app, whoever has listened last. */
export const modals = makeRound()

export const BackHandler = {
  exitApp: () => askPlatform('DeviceEventManager')?.invokeDefaultBackPressHandler(),
  addEventListener: (_name: 'hardwareBackPress', listener: Listener) => app.add(listener),
}

DeviceEventEmitter.addListener('hardwareBackPress', () => {
  if (!modals.ask() && !app.ask()) BackHandler.exitApp()
})
