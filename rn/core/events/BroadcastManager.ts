import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { BroadcastEvent_ToWebview } from '@/core/events/eventNames'
import { readRecord } from '@/core/events/formatData'
import { listenKeltoNativeEmitter } from '@/core/events/listenKeltoNativeEmitter'

/** The listeners of a page that cares for what a broadcast carries, not for its action. */
export const BroadcastManager = {
  addListener: <Data extends object = Record<string, unknown>>(
    handler: (data: Data) => void,
    name: string = BroadcastEvent_ToWebview,
  ) =>
    listenKeltoNativeEmitter(name, payload =>
      handler((name === BroadcastEvent_ToWebview ? readRecord(payload.data) : payload) as Data),
    ),

  addLifeCycleListener,

  /** Ends any listener, and takes that there was none. */
  removeListener: (listener?: { remove: () => void } | null) => listener?.remove(),
}
