import { NativeModules } from 'react-native'
import { guardHost } from '@/core/host/guardHost'
import { hostDid } from '@/core/host/hostDid'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import type { KeltoNativeModule } from '@/core/host/KeltoNativeModule'

const host = guardHost<Partial<KeltoNativeModule>>(NativeModules.KeltoNative ?? {})

interface CallOptions {
  supported?: boolean
  isFeedNative?: boolean
}

const additions = {
  /** Tells the host which scroll view is the page's main one. */
  main_scroll_view_tag(react_id?: string, node?: number | null) {
    if (react_id && node) host.main_scroll_view_tag?.(react_id, node)
  },

  /** Closes the page, by the newest way that the host knows. */
  close2({ react_id, animation_disabled }: { react_id?: string; animation_disabled?: boolean } = {}) {
    const isClosed =
      react_id &&
      ((animation_disabled && hostDid(host.closePage, react_id, false)) || hostDid(host.close_self, react_id))
    if (!isClosed) host.close?.()
  },

  /** A caller of the named method, which hands records over as JSON text and skips what the host lacks. */
  CallNative(name: string, { supported = true, isFeedNative = false }: CallOptions = {}) {
    return (...args: unknown[]) => {
      const methods = (isFeedNative ? KeltoNativeFeed : KeltoNative) as Record<
        string,
        ((...args: unknown[]) => void) | undefined
      >
      if (supported) methods[name]?.(...args.map(arg => (typeof arg === 'object' ? JSON.stringify(arg) : arg)))
    }
  },

  CallFeedNative: (name: string, { supported = true }: Pick<CallOptions, 'supported'> = {}) =>
    additions.CallNative(name, { supported, isFeedNative: true }),
}

/**
 * The host's module with our additions over it; `KeltoNative.name?.(…)` never fails. It is extended, not copied: a device
 * finds its methods by name only, and cannot list them.
 */
export const KeltoNative: Partial<Omit<KeltoNativeModule, keyof typeof additions>> & typeof additions = Object.assign(
  Object.create(host),
  additions,
)
