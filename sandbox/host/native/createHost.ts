import type { KeltoNativeFeedModule, KeltoNativeModule } from '@/core/host/KeltoNativeModule'
import type { HostLog } from '../HostLog'
import { asyncStorage } from './asyncStorage'
import { broadcastMethods } from './broadcasts'
import { describeCall } from './describeCall'
import { deviceMethods, feedDeviceMethods } from './device'
import type { HostParts, Surroundings } from './HostParts'
import { messageMethods } from './messages'
import { navigationMethods } from './navigation'
import { Overlays } from './Overlays'
import { openTarget } from './openTarget'
import { PageStack } from './PageStack'
import { platformModules } from './platformModules'
import { appFetch, requestMethods } from './requests'
import { feedShareMethods, shareMethods } from './sharing'
import { signedInMember } from './signedInMember'
import { storageMethods } from './storage'
import { trackingMethods } from './tracking'

/** The native application without a picture: its modules, and what they have opened and shown. */
export function createHost(surroundings: Surroundings) {
  const { switches, log, emit } = surroundings
  const pages = new PageStack(emit, switches.theme === 'light')
  const overlays = new Overlays()
  const host: HostParts = { ...surroundings, pages, overlays, member: signedInMember(switches) }

  const { sendRequest, ...requests } = requestMethods(host)
  const KeltoNative: KeltoNativeModule = {
    sendRequest,
    ...overBridge(log, {
      ...broadcastMethods(host),
      ...deviceMethods(host),
      ...messageMethods(host),
      ...navigationMethods(host),
      ...requests,
      ...shareMethods(host),
      ...storageMethods(host),
      ...trackingMethods(),
    }),
  }
  const KeltoNativeFeed: KeltoNativeFeedModule = overBridge(log, {
    ...feedDeviceMethods(host),
    ...feedShareMethods(host),
  })

  return {
    pages,
    overlays,
    member: host.member,
    /** What the app finds as its native modules. */
    modules: {
      KeltoNative: withoutNamed(KeltoNative, switches.without),
      KeltoNativeFeed: withoutNamed(KeltoNativeFeed, switches.without),
      ...platformModules(host),
      RNCAsyncStorage: asyncStorage(host),
    },
    /** The names of all methods, those taken away included. */
    methods: [...new Set([...Object.keys(KeltoNative), ...Object.keys(KeltoNativeFeed)])].sort(),
    open: (target: string) => openTarget(host, target),
    fetch: appFetch(host),
    /** The back button. What lies over the pages goes first, then the app has its say. */
    back() {
      if (!overlays.cancel()) emit('hardwareBackPress', {})
    },
  }
}

export type Host = ReturnType<typeof createHost>

// biome-ignore lint/suspicious/noExplicitAny: each method has its own arguments
type Methods = Record<string, (...args: any[]) => unknown>

/** As on the device, a call returns at once, and is worked off after the current task, in its turn. */
function overBridge<T extends object>(log: HostLog, methods: T) {
  const entries = Object.entries(methods as unknown as Methods).map(([name, method]) => [
    name,
    (...args: unknown[]) => {
      log.add(describeCall(name, args))
      setTimeout(() => method(...args))
    },
  ])
  return Object.fromEntries(entries) as T
}

function withoutNamed<T extends object>(methods: T, names: string[]) {
  return Object.fromEntries(Object.entries(methods).filter(([name]) => !names.includes(name))) as Partial<T>
}
