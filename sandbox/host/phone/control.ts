import { reaction } from 'mobx'
import { AppRegistry } from 'react-native-web'
import { targetOf } from '../native/targetOf'
import type { PhoneControl } from '../PhoneControl'
import { host, log, viewNames } from './host'

const front = () => (host.pages.front ? targetOf(host.pages.front) : '')

export const control: PhoneControl = {
  get screens() {
    return [...AppRegistry.getAppKeys()].sort()
  },
  methods: [...host.methods, ...viewNames],
  log,
  open: host.open,
  back: host.back,
  takeScreenshot: host.sensors.takeScreenshot,
  shake: host.sensors.shake,
  front,
  subscribeFront: listener => reaction(front, () => listener()),
}
