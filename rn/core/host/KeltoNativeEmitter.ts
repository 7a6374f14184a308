import { DeviceEventEmitter, type EmitterSubscription, NativeEventEmitter, NativeModules } from 'react-native'
import { isIOS } from '@/core/device/isIOS'
import type { Json } from '@/core/host/Json'

/** The events whose payload is known. As a rule an event carries `data`, a JSON text; some are flat. */
interface HostEvents {
  'action.to.webview': { data: Json<unknown> }
  'action.to.rn.lifecircle': { data: Json<unknown> }
  Workflow_StatusChanged: { reactId: string | number; status: string }
}

export type HostEvent<Name extends string> = Name extends keyof HostEvents ? HostEvents[Name] : { data?: string }

interface HostEmitter {
  addListener<Name extends string>(name: Name, handler: (event: HostEvent<Name>) => void): EmitterSubscription
}

/** iOS wants to know which module is listened to. */
const emitter = () => (isIOS() ? new NativeEventEmitter(NativeModules.KeltoNative) : DeviceEventEmitter)

export const KeltoNativeEmitter: HostEmitter = {
  addListener: (name, handler) => emitter().addListener(name, handler),
}
