import { type ComponentType, lazy, Suspense } from 'react'
import { BlurView } from './BlurView'
import { LikePopupView } from './LikePopupView'
import LottieView from './LottieView'
import { PopupMenu } from './PopupMenu'
import { VideoView } from './VideoView'

// biome-ignore lint/suspicious/noExplicitAny: each view has its own properties
type NativeView = ComponentType<any>

/** It is drawn by the kit, which stands on this platform: so the phone brings it, or it is loaded when it is first shown. */
let LoadedRichText: NativeView = lazy(() => import('./RichTextView'))
const RichTextView: NativeView = props => (
  <Suspense>
    <LoadedRichText {...props} />
  </Suspense>
)

export function bringRichText(View: NativeView) {
  LoadedRichText = View
}

/** The host's own views, drawn for the browser, by the name under which the host registers them. */
const allViews = {
  RNPopupMenu: PopupMenu,
  BlurView,
  LottieAnimationView: LottieView,
  LikePopupView,
  KTRNRichTextView: RichTextView,
  KTVideoView: VideoView,
}

export const viewNames = Object.keys(allViews)

/** Those that the running host lends. */
export let nativeViews: Record<string, NativeView | undefined> = allViews

/** Lends all views but the named ones. */
export function lendViews({ without }: { without: string[] }) {
  nativeViews = Object.fromEntries(Object.entries(allViews).filter(([name]) => !without.includes(name)))
}

/** The view is looked for when it is drawn, not before: a screen may ask for one that it never shows. */
export const requireNativeComponent = (name: string): NativeView =>
  // biome-ignore lint/correctness/noComponentHookFactories: a module asks once for each view
  function NativeView(props) {
    const View = nativeViews[name]
    if (!View) throw new Error(`The host has no view ${name}`)
    return <View {...props} />
  }
