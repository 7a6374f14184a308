/** A native view as the script describes it. */
export interface NativeView {
  name: string
  props: Record<string, unknown>
  /** What the script finds the view's component by. */
  handle: unknown
  children: NativeView[]
}

export type Emit = (name: string, event: object) => void
export type SendEvent = (handle: unknown, type: string, event: object) => void

type CallableModule = Record<string, (...args: unknown[]) => unknown>

/** What the engine and the platform lend to the script. Nothing is drawn: the views are plain records. */
export function nativeSide(scriptURL: string, hostModules: (emit: Emit) => object) {
  const surfaces = new Map<number, NativeView[]>()
  const errors: unknown[] = []
  const callable: Record<string, () => CallableModule> = {}
  const emit: Emit = (name, event) => callable.RCTDeviceEventEmitter?.().emit?.(name, event)
  let handler: SendEvent = () => {}

  const copy = (view: NativeView, props = {}, children: NativeView[] = []) => ({
    ...view,
    props: { ...view.props, ...props },
    children,
  })

  /** By the numbers of their timers. */
  const intervals = new Set<unknown>()
  const globals = {
    ...{ console, performance, setTimeout, clearTimeout, setImmediate, clearImmediate },
    setInterval(...given: Parameters<typeof setInterval>) {
      const timer = setInterval(...given)
      intervals.add(timer)
      return timer
    },
    clearInterval(timer?: NodeJS.Timeout) {
      intervals.delete(timer)
      clearInterval(timer)
    },
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now())),
    cancelAnimationFrame: clearTimeout,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule(name: string, module: () => CallableModule) {
      callable[name] = module
    },
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$handleException: (error: unknown) => errors.push(error),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    // Those of libraries come with the app. The host's own are drawn in the browser only, save the player: a page that
    // shows a video has nothing else.
    __nativeComponentRegistry__hasComponent: (name: string) =>
      ['LottieAnimationView', 'RNCWebView', 'KTVideoView'].includes(name),
    nativeModuleProxy: {
      ...platformModules,
      // Pictures are looked for beside the script.
      SourceCode: { getConstants: () => ({ scriptURL }) },
      ...hostModules(emit),
    },
    nativeFabricUIManager: {
      createNode: (_tag: number, name: string, _root: number, props: object | null, handle: unknown) => ({
        name,
        props: props ?? {},
        handle,
        children: [],
      }),
      cloneNodeWithNewChildren: (view: NativeView) => copy(view),
      cloneNodeWithNewProps: (view: NativeView, props: object) => copy(view, props, view.children),
      cloneNodeWithNewChildrenAndProps: (view: NativeView, props: object) => copy(view, props),
      appendChild: (parent: NativeView, child: NativeView) => void parent.children.push(child),
      createChildSet: () => [],
      appendChildToSet: (set: NativeView[], child: NativeView) => void set.push(child),
      completeRoot: (rootTag: number, views: NativeView[]) => void surfaces.set(rootTag, views),
      registerEventHandler(given: SendEvent) {
        handler = given
      },
      dispatchCommand() {},
      sendAccessibilityEvent() {},
      setIsJSResponder() {},
    },
  }

  const sendEvent: SendEvent = (...event) => handler(...event)

  const heard = new Set<string>()
  /** From now on it is known which events the script hears. */
  const noteListeners = () => {
    const emitter = callable.RCTDeviceEventEmitter?.()
    const add = emitter?.addListener
    if (!add) throw new Error('The script hears no events')
    emitter.addListener = (name, ...given) => {
      heard.add(String(name))
      return add.call(emitter, name, ...given)
    }
  }
  /** What the script goes on with until it ends it: how many listen to each event, and how much is done at intervals. */
  const goingOn = () => {
    const emitter = callable.RCTDeviceEventEmitter?.()
    const listeners = [...heard].map(name => {
      const own = heardByLibraries.includes(name) ? 1 : 0
      return [name, Number(emitter?.listenerCount?.(name)) - own] as const
    })
    return Object.fromEntries([...listeners, ['intervals', intervals.size] as const].filter(([, count]) => count > 0))
  }
  return { globals, surfaces, errors, sendEvent, noteListeners, goingOn }
}

/** Libraries begin to hear them once, for good. */
const heardByLibraries = [
  'hardwareBackPress',
  'didUpdateDimensions',
  'keyboardDidShow',
  'keyboardDidHide',
  'netInfo.networkStatusDidChange',
]

const screen = { width: 1080, height: 2340, scale: 3, fontScale: 1, densityDpi: 480 }
const nothing = () => {}

interface AnimationConfig {
  /** Of springs there are none. */
  frames?: number[]
  iterations: number
}

/** Nothing moves, but each animation takes its time. */
const animations: Record<string, unknown> = {
  queueAndExecuteBatchedOperations: undefined,
  startAnimatingNode(_id: number, _node: number, { frames = [], iterations }: AnimationConfig, done: Done) {
    if (iterations !== -1) setTimeout(() => done({ finished: true }), (frames.length * 1000) / 60)
  },
}

type Done = (result: { finished: boolean }) => void

const platformModules = {
  PlatformConstants: {
    getConstants: () => ({ Version: 33, Release: '13', reactNativeVersion: { major: 0, minor: 86, patch: 3 } }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { windowPhysicalPixels: screen, screenPhysicalPixels: screen } }) },
  RNCWebViewModule: {},
  ImageLoader: { getSize: async () => ({ width: 300, height: 200 }), prefetchImage: async () => true },
  StatusBarManager: { getConstants: () => ({ HEIGHT: 24 }), setColor: nothing, setStyle: nothing },
  NativeAnimatedModule: new Proxy(animations, {
    get: (known, name: string) => (name in known ? known[name] : nothing),
  }),
  NativeDOMCxx: {
    linkRootNode: nothing,
    getParentNode: () => null,
    getChildNodes: () => [],
    setNativeProps: nothing,
    measure: (_view: unknown, answer: (...frame: number[]) => void) => answer(0, 0, 0, 0, 0, 0),
    measureInWindow: (_view: unknown, answer: (...frame: number[]) => void) => answer(0, 0, 0, 0),
  },
  NativeMicrotasksCxx: { queueMicrotask },
  NativeReactNativeFeatureFlagsCxx: {},
}
