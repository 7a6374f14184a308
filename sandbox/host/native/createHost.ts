import type { KeltoNativeFeedModule, KeltoNativeModule } from '@/core/host/KeltoNativeModule'
import { raiseEvent } from '../events/raiseEvent'
import { pressButton } from '../webPages/pressButton'
import type { WebButton } from '../webPages/WebButton'
import { asyncStorage } from './asyncStorage'
import { Badges } from './Badges'
import { Bridge } from './Bridge'
import type { HostParts, Surroundings } from './HostParts'
import { refreshTypeOf } from './homeTabs'
import { JobTabSigns } from './JobTabSigns'
import { accountMethods } from './methods/account'
import { adMethods } from './methods/ads'
import { broadcastMethods } from './methods/broadcasts'
import { contactMethods } from './methods/contacts'
import { deviceMethods, feedDeviceMethods } from './methods/device'
import { messageMethods } from './methods/messages'
import { navigationMethods } from './methods/navigation'
import { panelMethods } from './methods/panels'
import { paymentMethods } from './methods/payment'
import { feedPickerMethods, pickerMethods } from './methods/pickers'
import { pictureMethods, uploadMethods } from './methods/pictures'
import { profileMethods } from './methods/profile'
import { feedPublishMethods, postSender, publishMethods } from './methods/publishing'
import { pushMethods } from './methods/push'
import { appFetch, networkOf, requestMethods } from './methods/requests'
import { feedShareMethods, shareMethods } from './methods/sharing'
import { storageMethods } from './methods/storage'
import { trackingMethods } from './methods/tracking'
import { videoMethods } from './methods/videos'
import { NativeSearch } from './NativeSearch'
import { networkState } from './networkState'
import { Overlays } from './Overlays'
import { openNative, openTarget } from './openTarget'
import { type OpenPage, PageStack } from './PageStack'
import { PublishQueue } from './PublishQueue'
import { platformModules } from './platformModules'
import { SearchSign } from './SearchSign'
import { Sensors } from './Sensors'
import { signedInMember } from './signedInMember'
import { TabRefresh } from './TabRefresh'
import { troubledEmit } from './troubledEmit'
import { Workflows } from './Workflows'

/** The tab in which circles stand, as their pages know it. */
const circleTab = 700

/** The native application without a picture: its modules, and what they have opened and shown. */
export function createHost(surroundings: Surroundings) {
  const { switches, log } = surroundings
  const { without } = switches
  const emit = troubledEmit(surroundings.emit, switches)
  const bridge = new Bridge(log, switches)
  const pages = new PageStack(emit, switches.theme === 'light')
  const overlays = new Overlays()
  const member = signedInMember(switches)
  const posts = new PublishQueue(emit, surroundings.storage, postSender(networkOf({ ...surroundings, member })))
  const badges = new Badges(emit, Number(member.u))
  const sensors = new Sensors(emit)
  const refresh = new TabRefresh(pages, emit)
  const search = new SearchSign()
  const nativeSearch = new NativeSearch(pages, emit)
  const jobTab = new JobTabSigns()
  const workflows = new Workflows(pages, emit, target => openTarget(host, target))
  const host: HostParts = {
    ...surroundings,
    emit,
    pages,
    overlays,
    member,
    posts,
    badges,
    sensors,
    refresh,
    search,
    nativeSearch,
    jobTab,
    workflows,
  }

  const { sendRequest, ...requests } = requestMethods(host)
  const KeltoNative: KeltoNativeModule = {
    sendRequest: sendRequest && bridge.lendRequest(sendRequest),
    ...bridge.lend({
      ...accountMethods(host),
      ...adMethods(host),
      ...broadcastMethods(host),
      ...contactMethods(host),
      ...deviceMethods(host),
      ...messageMethods(host),
      ...navigationMethods(host),
      ...panelMethods(host),
      ...paymentMethods(host),
      ...pickerMethods(host),
      ...pictureMethods(host),
      ...profileMethods(host),
      ...publishMethods(host),
      ...pushMethods(host),
      ...requests,
      ...shareMethods(host),
      ...storageMethods(host),
      ...trackingMethods(),
      ...videoMethods(),
    }),
  }
  const KeltoNativeFeed: KeltoNativeFeedModule = bridge.lend({
    ...feedDeviceMethods(host),
    ...feedPickerMethods(host),
    ...feedPublishMethods(host),
    ...feedShareMethods(host),
    ...uploadMethods(host),
  })

  const webMethods = bridge.lend({ native_open_schema: (target: string) => openTarget(host, target) })

  return {
    pages,
    overlays,
    member,
    /** How its web views name themselves. Each page learns it. */
    webviewUserAgent: `KeltoWebView/development/${switches.version}`,
    bridge,
    sensors,
    refresh,
    search,
    nativeSearch,
    jobTab,
    workflows,
    /** What the app finds as its native modules. */
    modules: {
      // By this method the app knows that it was installed from that store.
      KeltoNative: withoutNamed(KeltoNative, member.channel === 'googlePlay' ? without : [...without, 'googlePay']),
      KeltoNativeFeed: withoutNamed(KeltoNativeFeed, without),
      ...platformModules(host),
      RNCAsyncStorage: asyncStorage(host),
      RNCNetInfo: networkState(switches.network),
    },
    /** What the app finds on the global object. */
    globals: {
      KeltoUserAgent: `KeltoScreens/development/${switches.version}`,
      Kelto_Native: withoutNamed(webMethods, without),
    },
    /** The names of all methods, those taken away included. */
    methods: [...new Set([KeltoNative, KeltoNativeFeed, webMethods].flatMap(Object.keys))].sort(),
    open: (target: string) => openTarget(host, target),
    /** A button of a web page that only the network has. */
    press: (page: OpenPage, button: WebButton) => pressButton(host, page, button),
    /** The publish button of the home. In the tab of a circle its page knows what to open. */
    publish() {
      const { tab } = pages.front ?? {}
      if (tab && refreshTypeOf(tab) === circleTab) raiseEvent(emit, 'rn_launch_circle_pub', {})
      else openNative(host, 'postpub', posts.entrance)
    },
    fetch: appFetch(host),
    /** Raises any event as the device would: `raise('refresh_page', { hosttype: 701, react_id })`. */
    raise(name: string, payload: object) {
      log.add({ kind: 'broadcast', title: name, detail: payload })
      raiseEvent(emit, name, payload)
    },
    /** The back button. The keyboard goes first, then what lies over the pages, then the app has its say. */
    back() {
      if (overlays.keyboard) overlays.set({ keyboard: 0 })
      else if (!overlays.cancel()) emit('hardwareBackPress', {})
    },
  }
}

export type Host = ReturnType<typeof createHost>

function withoutNamed<T extends object>(methods: T, names: string[]) {
  return Object.fromEntries(Object.entries(methods).filter(([name]) => !names.includes(name))) as Partial<T>
}
