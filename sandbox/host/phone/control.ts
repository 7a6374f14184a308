/*
 * Gathers in one object what can be read from the running phone and done to it, mostly by handing
 * on to `host`.
 */
import { reaction } from 'mobx'
import { AppRegistry } from 'react-native-web'
import { targetOf } from '../native/targetOf'
import type { PhoneControl } from '../PhoneControl'
import { viewNames } from '../platform/nativeViews'
import { passTime } from './clock'
import { host, log } from './host'
import { switches } from './switches'

const front = () => (host.pages.front ? targetOf(host.pages.front) : '')

export const control: PhoneControl = {
  // A getter, so that screens registered after this module has loaded are listed too.
  get screens() {
    return [...AppRegistry.getAppKeys()].sort()
  },
  methods: [...host.methods, ...viewNames],
  log,
  countCalls: () => host.bridge.calls,
  open: host.open,
  back: host.back,
  takeScreenshot: host.sensors.takeScreenshot,
  shake: host.sensors.shake,
  // The clock must jump while the app is in the background, so that it finds the hour gone on its
  // return.
  leaveForAnHour() {
    host.pages.setInFront(false)
    passTime(3_600_000)
    host.pages.setInFront(true)
  },
  raise: host.raise,
  setBroadcasts(broadcasts) {
    switches.broadcasts = broadcasts
  },
  front,
  frontId: () => host.pages.front?.react_id ?? '',
  // Calls the listener when the front target changes, not on subscribing, and returns the function
  // that ends it.
  subscribeFront: listener => reaction(front, () => listener()),
}
