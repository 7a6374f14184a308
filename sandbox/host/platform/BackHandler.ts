import { DeviceEventEmitter } from 'react-native-web'
import { askPlatform } from './askPlatform'

type Listener = () => boolean | null | undefined

let listeners: Listener[] = []

export const BackHandler = {
  exitApp: () => askPlatform('DeviceEventManager')?.invokeDefaultBackPressHandler(),

  addEventListener(_name: 'hardwareBackPress', listener: Listener) {
    const remove = () => {
      listeners = listeners.filter(other => other !== listener)
    }
    remove()
    listeners.push(listener)
    return { remove }
  },
}

/** The last that listens is asked first; a true answer ends the round. */
DeviceEventEmitter.addListener('hardwareBackPress', () => {
  if (!listeners.toReversed().some(listener => listener())) BackHandler.exitApp()
})
