import type { Switches } from '../Switches'

/** In the browser the platform's network module asks this. It looks once: one record stands for every host's network. */
const connection = Object.assign(new EventTarget(), { type: 'wifi' as Switches['network'], saveData: false })

/** The platform's network module, as the device has it. */
export function networkState(type: Switches['network']) {
  // Not there where the bundles are tried, and another one for each file of tests.
  if (globalThis.navigator) Object.defineProperty(navigator, 'connection', { value: connection, configurable: true })
  connection.type = type
  // The app may know of an earlier host's.
  connection.dispatchEvent(new Event('change'))
  return {
    configure() {},
    addListener() {},
    removeListeners() {},
    getCurrentState: async () => ({
      type,
      isConnected: true,
      isInternetReachable: true,
      isWifiEnabled: type === 'wifi',
      details: { isConnectionExpensive: type !== 'wifi' },
    }),
  }
}
