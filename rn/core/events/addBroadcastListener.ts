import { type HostEvent, KeltoNativeEmitter } from '@/core/host/KeltoNativeEmitter'

/** Hears the raw event; `formatData` decodes its `data`. */
export const addBroadcastListener = <Name extends string = 'action.to.webview'>(
  handler: (event: HostEvent<Name>) => void,
  name = 'action.to.webview' as Name,
) => KeltoNativeEmitter.addListener(name, handler)
