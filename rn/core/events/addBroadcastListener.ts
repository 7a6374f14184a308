import { BroadcastEvent_ToWebview } from '@/core/events/eventNames'
import { tellAll } from '@/core/events/tellAll'
import { type HostEvent, KeltoNativeEmitter } from '@/core/host/KeltoNativeEmitter'

/** Hears the raw event, an empty one when the host sends none; `formatData` decodes its `data`. */
export const addBroadcastListener = <Name extends string = typeof BroadcastEvent_ToWebview>(
  handler: (event: HostEvent<Name>) => void,
  name = BroadcastEvent_ToWebview as Name,
) => KeltoNativeEmitter.addListener(name, event => tellAll(name, [handler], event ?? ({} as HostEvent<Name>)))
