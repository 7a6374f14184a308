/*
 * Creates the phone's one host and puts its modules, globals and `fetch` where the app will look
 * for them. This has to happen before the app's own modules load.
 */
import { Appearance, DeviceEventEmitter } from 'react-native-web'
import { uniqueId } from '@/core/util/uniqueId'
import { worldHeader } from '../../api/worldHeader'
import { HostLog } from '../HostLog'
import { createHost } from '../native/createHost'
import { NativeModules } from '../platform/NativeModules'
import { lendViews } from '../platform/nativeViews'
import { switches } from './switches'

export const log = new HostLog()

/**
 * Taken before `window.fetch` is replaced below, and bound because the browser's `fetch` needs the
 * window as its receiver.
 */
const browserFetch = window.fetch.bind(window)

/**
 * Drawn once per page load and sent with each of the host's requests.
 */
const world = uniqueId()

export const host = createHost({
  request: (path, init) =>
    browserFetch(`/api${path}`, { ...init, headers: { ...init?.headers, [worldHeader]: world } }),
  storage: localStorage,
  switches,
  log,
  emit: (name, event) => DeviceEventEmitter.emit(name, event),
})

// On hosts that send no requests for the app it asks the network itself, which is not there either.
window.fetch = (input, init) => (/^https?:/.test(String(input)) ? host.fetch : browserFetch)(input, init)

lendViews(switches)
Object.assign(NativeModules, host.modules)
Object.assign(globalThis, host.globals)
Appearance.setColorScheme(switches.theme)
